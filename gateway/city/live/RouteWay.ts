import { MeasuredLine } from '../geography/MeasuredLine';
import { type Coordinate, toCoordinate, toPoint } from '../geography/plane';
import type { Route } from '../network/line';

const ways = new WeakMap<Route, RouteWay>();

/** The way of a route's vehicles, by metres from its first point. */
export class RouteWay {
  private readonly line: MeasuredLine;

  static of(route: Route): RouteWay {
    let way = ways.get(route);
    if (!way) {
      way = new RouteWay(route);
      ways.set(route, way);
    }
    return way;
  }

  private constructor(private readonly route: Route) {
    this.line = new MeasuredLine(route.shape.map(toPoint));
  }

  coordinateAt(metres: number): Coordinate {
    return toCoordinate(this.line.at(metres));
  }

  /** The way between two calls of the route. */
  between(board: number, alight: number): Coordinate[] {
    const [from, until] = [this.route.distances[board]!, this.route.distances[alight]!];
    const corners = this.route.shape.slice(this.line.indexAfter(from), this.line.indexAfter(until - 0.01));
    return [this.coordinateAt(from), ...corners, this.coordinateAt(until)];
  }
}
