import { distance, type Point } from '../geography/plane';
import { MinQueue } from '../walking/MinQueue';
import type { Way, WayKind } from './way';

interface Neighbour {
  node: number;
  cost: number;
}

/** Finds the way for a vehicle along ways of the given kinds. A kind's number says how much longer it feels. */
export class WayMap {
  private readonly nodes: Point[] = [];
  private readonly neighbours: Neighbour[][] = [];

  constructor(ways: readonly Way[], kinds: Partial<Record<WayKind, number>>) {
    const known = new Map<Point, number>();
    const nodeAt = (point: Point) => {
      let node = known.get(point);
      if (node === undefined) {
        node = this.nodes.push(point) - 1;
        this.neighbours.push([]);
        known.set(point, node);
      }
      return node;
    };
    for (const { kind, points } of ways) {
      const weight = kinds[kind];
      if (!weight) continue;
      for (let i = 1; i < points.length; i++) {
        const [a, b] = [nodeAt(points[i - 1]!), nodeAt(points[i]!)];
        const cost = distance(points[i - 1]!, points[i]!) * weight;
        this.neighbours[a]!.push({ node: b, cost });
        this.neighbours[b]!.push({ node: a, cost });
      }
    }
  }

  /** The shortest way past the given places, each taken to the nearest point of a way. */
  route(places: readonly Point[]): Point[] {
    const stops = places.map((place) => this.nearest(place));
    const way = [stops[0]!];
    for (let i = 1; i < stops.length; i++) way.push(...this.shortest(stops[i - 1]!, stops[i]!).slice(1));
    return withoutSpurs(way).map((node) => this.nodes[node]!);
  }

  private nearest(place: Point): number {
    let best = 0;
    let shortest = Infinity;
    for (let node = 0; node < this.nodes.length; node++) {
      const metres = distance(this.nodes[node]!, place);
      if (metres >= shortest) continue;
      shortest = metres;
      best = node;
    }
    return best;
  }

  private shortest(from: number, to: number): number[] {
    const cameFrom = new Map<number, number>();
    const costs = new Map([[from, 0]]);
    const open = new MinQueue();
    open.push(from, 0);
    for (let node = open.pop(); node !== undefined && node !== to; node = open.pop()) {
      const sofar = costs.get(node)!;
      for (const next of this.neighbours[node]!) {
        const cost = sofar + next.cost;
        if (cost >= (costs.get(next.node) ?? Infinity)) continue;
        costs.set(next.node, cost);
        cameFrom.set(next.node, node);
        open.push(next.node, cost + distance(this.nodes[next.node]!, this.nodes[to]!));
      }
    }
    const way = [to];
    for (let node = to; node !== from; way.push(node)) {
      const before = cameFrom.get(node);
      if (before === undefined) throw new Error('These places are not joined by a way');
      node = before;
    }
    return way.reverse();
  }
}

/** Takes out the places where a way goes up a street and straight back. */
function withoutSpurs(way: readonly number[]): number[] {
  const kept: number[] = [];
  for (const node of way) {
    if (kept.at(-2) === node) kept.pop();
    else if (kept.at(-1) !== node) kept.push(node);
  }
  return kept;
}
