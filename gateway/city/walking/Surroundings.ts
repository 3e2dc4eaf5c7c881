import { type Coordinate, distance, toCoordinate } from '../geography/plane';
import { MinQueue } from './MinQueue';
import type { Doorstep, WalkingMap } from './WalkingMap';

/** The shortest ways by street from one place to everything around it. */
export class Surroundings {
  private readonly metres: Float32Array;
  private readonly cameFrom: Int32Array;

  constructor(
    private readonly map: WalkingMap,
    private readonly start: Doorstep,
    readonly radius: number,
  ) {
    this.metres = new Float32Array(map.nodes.length).fill(Infinity);
    this.cameFrom = new Int32Array(map.nodes.length).fill(-1);
    this.explore();
  }

  /** Infinite beyond the radius. */
  metresTo(coordinate: Coordinate): number {
    const end = this.map.doorstepOf(coordinate);
    return Math.min(this.directTo(end), this.lastNodeTo(end).metres);
  }

  pathTo(coordinate: Coordinate): Coordinate[] {
    const end = this.map.doorstepOf(coordinate);
    const path = [end.at];
    const last = this.lastNodeTo(end);
    if (last.metres < this.directTo(end)) {
      for (let node = last.node; node >= 0; node = this.cameFrom[node]!) path.push(this.map.nodes[node]!);
    }
    path.push(this.start.at);
    return path.reverse().map(toCoordinate);
  }

  private explore() {
    const { firstEdge, edgeTo, edgeMetres } = this.map;
    const queue = new MinQueue();
    for (const [node, metres] of this.start.ends) {
      this.metres[node] = metres;
      queue.push(node, metres);
    }
    for (let node = queue.pop(); node !== undefined; node = queue.pop()) {
      const walked = this.metres[node]!;
      for (let edge = firstEdge[node]!; edge < firstEdge[node + 1]!; edge++) {
        const to = edgeTo[edge]!;
        const metres = Math.fround(walked + edgeMetres[edge]!);
        if (metres >= this.metres[to]! || metres > this.radius) continue;
        this.metres[to] = metres;
        this.cameFrom[to] = node;
        queue.push(to, metres);
      }
    }
  }

  /** Between two doors of the same piece of street nobody goes round by a crossing. */
  private directTo(end: Doorstep): number {
    const metres = distance(this.start.at, end.at);
    const isSamePiece = end.ends.length > 0 && end.ends.every(([node], i) => node === this.start.ends[i]?.[0]);
    return isSamePiece || metres < 1 ? metres : Infinity;
  }

  private lastNodeTo({ ends }: Doorstep): { node: number; metres: number } {
    let best = { node: -1, metres: Infinity };
    for (const [node, beyond] of ends) {
      const metres = this.metres[node]! + beyond;
      if (metres < best.metres) best = { node, metres };
    }
    return best;
  }
}
