import { type Coordinate, distance, distanceInMetres, type Point, toPoint } from '../geography/plane';
import { isBarrier, type Way } from '../ground/way';
import { SegmentFinder } from './SegmentFinder';
import { Surroundings } from './Surroundings';

/** A place on a street: between two crossings, or some way off in a garden or a square. */
export interface Doorstep {
  at: Point;
  /** The ends of its piece of street, and how far they are. */
  ends: [node: number, metres: number][];
}

/** The streets as one walks or cycles them. */
export class WalkingMap {
  readonly nodes: Point[] = [];
  /** The neighbours of node n, from `firstEdge[n]` on. */
  readonly firstEdge: Int32Array;
  readonly edgeTo: Int32Array;
  readonly edgeMetres: Float32Array;

  private readonly segments: SegmentFinder;
  private readonly doorsteps = new WeakMap<Coordinate, Doorstep>();
  private readonly recent = new Map<string, Surroundings>();

  constructor(ways: readonly Way[]) {
    const indexOf = new Map<Point, number>();
    const nodeAt = (point: Point) => {
      let index = indexOf.get(point);
      if (index === undefined) {
        index = this.nodes.push(point) - 1;
        indexOf.set(point, index);
      }
      return index;
    };
    const pieces = ways
      .filter((way) => !isBarrier(way))
      .flatMap(({ points }) =>
        points.slice(1).map((point, i): [number, number] => [nodeAt(points[i]!), nodeAt(point)]),
      );

    this.firstEdge = new Int32Array(this.nodes.length + 1);
    for (const [a, b] of pieces) {
      this.firstEdge[a + 1]!++;
      this.firstEdge[b + 1]!++;
    }
    for (let node = 0; node < this.nodes.length; node++) this.firstEdge[node + 1]! += this.firstEdge[node]!;
    this.edgeTo = new Int32Array(pieces.length * 2);
    this.edgeMetres = new Float32Array(pieces.length * 2);
    const next = this.firstEdge.slice();
    for (const [a, b] of pieces) {
      const metres = distance(this.nodes[a]!, this.nodes[b]!);
      for (const [from, to] of [
        [a, b],
        [b, a],
      ] as const) {
        const edge = next[from]!++;
        this.edgeTo[edge] = to;
        this.edgeMetres[edge] = metres;
      }
    }
    this.segments = new SegmentFinder(this.nodes, pieces);
  }

  /** Everything within so many metres by street. */
  around(coordinate: Coordinate, metres: number): Surroundings {
    const key = keyOf(coordinate);
    let found = this.recent.get(key);
    if (!found || found.radius < metres) found = new Surroundings(this, this.doorstepOf(coordinate), metres);
    // The places asked for last stay at hand: one answer tells the same walk several times.
    this.recent.delete(key);
    this.recent.set(key, found);
    if (this.recent.size > 40) this.recent.delete(this.recent.keys().next().value!);
    return found;
  }

  /** Metres by street; infinite where the way is longer than the limit. */
  between(from: Coordinate, to: Coordinate, limit = limitFor(from, to)): number {
    const known = this.recent.get(keyOf(from))?.metresTo(to) ?? Infinity;
    return known < Infinity ? known : this.around(from, limit).metresTo(to);
  }

  path(from: Coordinate, to: Coordinate): Coordinate[] {
    const back = this.recent.get(keyOf(to));
    if (back && back.metresTo(from) < Infinity) return back.pathTo(from).reverse();
    return this.around(from, limitFor(from, to)).pathTo(to);
  }

  doorstepOf(coordinate: Coordinate): Doorstep {
    let doorstep = this.doorsteps.get(coordinate);
    if (!doorstep) {
      const at = toPoint(coordinate);
      const ends = this.segments.nearest(at);
      doorstep = { at, ends };
      this.doorsteps.set(coordinate, doorstep);
    }
    return doorstep;
  }
}

/** Nobody goes farther round than this. */
function limitFor(from: Coordinate, to: Coordinate): number {
  return 2 * distanceInMetres(from, to) + 300;
}

function keyOf({ latitude, longitude }: Coordinate): string {
  return `${latitude},${longitude}`;
}
