import { distance, type Point } from '../geography/plane';
import { nearestOn } from '../geography/polyline';

const cell = 150;
/** Beyond this many cells there is only countryside. */
const farthest = 12;

/** Finds the piece of street nearest to a point, by squares of the map. */
export class SegmentFinder {
  private readonly squares = new Map<string, [number, number][]>();

  constructor(
    private readonly nodes: readonly Point[],
    pieces: readonly [number, number][],
  ) {
    for (const piece of pieces) {
      const [a, b] = piece.map((node) => nodes[node]!) as [Point, Point];
      const steps = Math.ceil(distance(a, b) / cell) + 1;
      const keys = new Set<string>();
      for (let step = 0; step <= steps; step++) {
        keys.add(keyOf(a.x + ((b.x - a.x) * step) / steps, a.y + ((b.y - a.y) * step) / steps));
      }
      for (const key of keys) {
        const square = this.squares.get(key);
        if (square) square.push(piece);
        else this.squares.set(key, [piece]);
      }
    }
  }

  /** Both ends of the nearest piece with the metres to them, by way of the street; none far from all streets. */
  nearest(point: Point): [node: number, metres: number][] {
    let best: [number, number][] = [];
    let shortest = Infinity;
    for (let ring = 0; ring <= farthest && shortest > (ring - 1) * cell; ring++) {
      for (const [a, b] of this.ringAround(point, ring)) {
        const [from, to] = [this.nodes[a]!, this.nodes[b]!];
        const { metres, offset } = nearestOn([from, to], point);
        if (offset >= shortest) continue;
        shortest = offset;
        best = [
          [a, offset + metres],
          [b, offset + distance(from, to) - metres],
        ];
      }
    }
    return best;
  }

  private ringAround({ x, y }: Point, ring: number): [number, number][] {
    const found: [number, number][] = [];
    for (let i = -ring; i <= ring; i++) {
      for (let j = -ring; j <= ring; j++) {
        if (Math.max(Math.abs(i), Math.abs(j)) < ring) continue;
        found.push(...(this.squares.get(keyOf(x + i * cell, y + j * cell)) ?? []));
      }
    }
    return found;
  }
}

function keyOf(x: number, y: number): string {
  return `${Math.floor(x / cell)}/${Math.floor(y / cell)}`;
}
