import type { Route } from '../network/line';
import type { ServiceDay } from '../timetable/Calendar';
import type { Timetable } from '../timetable/Timetable';
import type { Trip } from '../timetable/Trip';
import { tripKey } from './Raptor';
import { daysAround, layTripTimes, mirrorTimes, type TripTimes } from './TripTimes';

interface Times {
  forward: TripTimes;
  mirrored: TripTimes;
}

/** The trips in which a search looks: those of one service day and of its neighbours. */
export class SearchDay {
  readonly times: Times;
  private readonly days: ServiceDay[];

  constructor(
    private readonly timetable: Timetable,
    private readonly routes: readonly Route[],
    private readonly day: ServiceDay,
    known: Map<string, Times>,
  ) {
    this.days = daysAround(timetable, day);
    // Dates with the same kinds of days around them share their times.
    const key = this.days.map(({ kind, start }) => `${kind}${start - day.start}`).join();
    let times = known.get(key);
    if (!times) {
      const forward = layTripTimes(timetable, routes, day);
      times = { forward, mirrored: mirrorTimes(forward) };
      known.set(key, times);
    }
    this.times = times;
  }

  toMinute(moment: number): number {
    return Math.floor((moment - this.day.start) / 60_000);
  }

  toMoment(minute: number): number {
    return this.day.start + minute * 60_000;
  }

  tripOf(route: number, trip: number): Trip {
    let index = trip;
    for (const day of this.days) {
      const { tripCount } = this.timetable.tableOf(this.routes[route]!, day.kind);
      if (index < tripCount) return this.timetable.trip(this.routes[route]!, day, index)!;
      index -= tripCount;
    }
    throw new Error(`Route ${route} has no trip ${trip}`);
  }

  /** The trip among those of the forward and of the mirrored times. */
  keysOf(trip: Trip): { forward: number; mirrored: number } {
    const route = this.routes.indexOf(trip.route);
    let index = trip.index;
    for (const day of this.days) {
      if (day.date === trip.day.date) break;
      index += this.timetable.tableOf(trip.route, day.kind).tripCount;
    }
    const last = this.times.forward.tripCount[route]! - 1;
    return { forward: tripKey(route, index), mirrored: tripKey(route, last - index) };
  }
}
