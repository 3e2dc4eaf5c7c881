import { type Coordinate, type Point, toCoordinate, toPoint } from '../geography/plane';
import { measure } from '../geography/polyline';
import type { Route } from '../network/line';

const ways = new WeakMap<Route, RouteWay>();

/** The way of a route's vehicles, by metres from its first point. */
export class RouteWay {
  private readonly points: Point[];
  private readonly metres: number[];

  static of(route: Route): RouteWay {
    let way = ways.get(route);
    if (!way) {
      way = new RouteWay(route);
      ways.set(route, way);
    }
    return way;
  }

  private constructor(private readonly route: Route) {
    this.points = route.shape.map(toPoint);
    this.metres = measure(this.points);
  }

  coordinateAt(metres: number): Coordinate {
    const next = Math.max(1, this.indexAfter(metres));
    if (next >= this.points.length) return this.route.shape.at(-1)!;
    const [a, b] = [this.points[next - 1]!, this.points[next]!];
    const share = (metres - this.metres[next - 1]!) / (this.metres[next]! - this.metres[next - 1]! || 1);
    return toCoordinate({ x: a.x + (b.x - a.x) * share, y: a.y + (b.y - a.y) * share });
  }

  /** The way between two calls of the route. */
  between(board: number, alight: number): Coordinate[] {
    const [from, until] = [this.route.distances[board]!, this.route.distances[alight]!];
    const corners = this.route.shape.slice(this.indexAfter(from), this.indexAfter(until - 0.01));
    return [this.coordinateAt(from), ...corners, this.coordinateAt(until)];
  }

  /** Index of the first point that lies farther along than the metres. */
  private indexAfter(metres: number): number {
    let low = 0;
    let high = this.metres.length;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.metres[middle]! <= metres) low = middle + 1;
      else high = middle;
    }
    return low;
  }
}
