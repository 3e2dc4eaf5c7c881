import { Heap } from '../geography/Heap';
import { distance, type Point } from '../geography/plane';
import type { Way, WayKind } from './way';

/** Finds the way for a vehicle along ways of the given kinds. A kind's number says how much longer it feels. */
export class WayMap {
  private readonly neighbours = new Map<Point, { to: Point; cost: number }[]>();
  private readonly points: Point[];

  constructor(ways: readonly Way[], kinds: Partial<Record<WayKind, number>>) {
    for (const { kind, points } of ways) {
      const weight = kinds[kind];
      if (!weight) continue;
      for (let i = 1; i < points.length; i++) this.link(points[i - 1]!, points[i]!, weight);
    }
    this.points = [...this.neighbours.keys()];
  }

  private link(a: Point, b: Point, weight: number) {
    const cost = distance(a, b) * weight;
    for (const [from, to] of [
      [a, b],
      [b, a],
    ] as const) {
      const around = this.neighbours.get(from);
      if (around) around.push({ to, cost });
      else this.neighbours.set(from, [{ to, cost }]);
    }
  }

  /** The shortest way past the given places, each taken to the nearest point of a way. */
  route(places: readonly Point[]): Point[] {
    const stops = places.map((place) => this.nearest(place));
    const way = [stops[0]!];
    for (let i = 1; i < stops.length; i++) way.push(...this.shortest(stops[i - 1]!, stops[i]!).slice(1));
    return withoutSpurs(way);
  }

  private nearest(place: Point): Point {
    let best = place;
    let shortest = Infinity;
    for (const point of this.points) {
      if (Math.abs(point.x - place.x) >= shortest) continue;
      const metres = distance(point, place);
      if (metres >= shortest) continue;
      shortest = metres;
      best = point;
    }
    return best;
  }

  private shortest(from: Point, to: Point): Point[] {
    const cameFrom = new Map<Point, Point>();
    const costs = new Map<Point, number>([[from, 0]]);
    const open = new Heap<Point>();
    open.push(0, from);
    for (let point = open.pop(); point && point !== to; point = open.pop()) {
      const sofar = costs.get(point)!;
      for (const next of this.neighbours.get(point)!) {
        const cost = sofar + next.cost;
        if (cost >= (costs.get(next.to) ?? Infinity)) continue;
        costs.set(next.to, cost);
        cameFrom.set(next.to, point);
        open.push(cost + distance(next.to, to), next.to);
      }
    }
    const way = [to];
    for (let point = to; point !== from; way.push(point)) {
      const before = cameFrom.get(point);
      if (!before) throw new Error(`No way from ${from.x},${from.y} to ${to.x},${to.y}`);
      point = before;
    }
    return way.reverse();
  }
}

/** Takes out the places where a way goes up a street and straight back. */
function withoutSpurs(way: readonly Point[]): Point[] {
  const kept: Point[] = [];
  for (const point of way) {
    if (kept.at(-2) === point) kept.pop();
    else if (kept.at(-1) !== point) kept.push(point);
  }
  return kept;
}
