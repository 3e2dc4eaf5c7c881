import type { City } from '../city/city';
import { JourneyPlanner } from '../city/journeys/JourneyPlanner';
import { LiveDay } from '../city/live/LiveDay';
import { Calendar } from '../city/timetable/Calendar';
import { Timetable } from '../city/timetable/Timetable';
import type { Clock } from '../office';

/** What the answers of this office are made from. */
export class Desk {
  readonly timetable: Timetable;
  readonly live: LiveDay;
  readonly planner: JourneyPlanner;
  private readonly calendar: Calendar;

  constructor(
    readonly city: City,
    private readonly clock: Clock,
  ) {
    this.calendar = new Calendar(clock.now().zone);
    this.timetable = new Timetable(this.calendar);
    this.live = new LiveDay(city, this.calendar);
    this.planner = new JourneyPlanner(city, this.timetable, this.live);
  }

  /** Milliseconds since the epoch, like all moments of the city. */
  now(): number {
    return this.clock.now().toMillis();
  }

  readonly textOf = (moment: number): string => this.calendar.toText(moment);
}
