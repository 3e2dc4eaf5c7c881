import type { City } from '../city';
import type { Route } from '../network/line';
import type { Timetable } from '../timetable/Timetable';
import { Raptor } from './Raptor';
import { buildRouteGraph } from './RouteGraph';
import type { Raptors } from './Search';
import { SearchDay } from './SearchDay';
import type { TripTimes } from './TripTimes';

/** What all searches share: the graph of the routes and the times of their trips. */
export class Engine {
  readonly routes: Route[];
  readonly raptors: Raptors;
  private readonly times = new Map<string, { forward: TripTimes; mirrored: TripTimes }>();

  constructor(
    city: City,
    private readonly timetable: Timetable,
  ) {
    this.routes = city.lines.flatMap((line) => line.routes);
    this.raptors = {
      forward: new Raptor(buildRouteGraph(city, this.routes, false)),
      mirrored: new Raptor(buildRouteGraph(city, this.routes, true)),
    };
  }

  dayAt(moment: number): SearchDay {
    return new SearchDay(this.timetable, this.routes, this.timetable.calendar.dayAt(moment), this.times);
  }
}
