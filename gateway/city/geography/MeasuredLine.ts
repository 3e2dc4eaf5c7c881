import type { Point } from './plane';
import { measure } from './polyline';

/** A line that is asked often for the points along it. */
export class MeasuredLine {
  private readonly metres: number[];

  constructor(private readonly points: readonly Point[]) {
    this.metres = measure(points);
  }

  get length(): number {
    return this.metres.at(-1)!;
  }

  at(metres: number): Point {
    const i = Math.min(this.points.length - 1, Math.max(1, this.indexAfter(metres)));
    const [a, b] = [this.points[i - 1]!, this.points[i]!];
    const length = this.metres[i]! - this.metres[i - 1]!;
    const share = length === 0 ? 0 : Math.min(1, Math.max(0, (metres - this.metres[i - 1]!) / length));
    return { x: a.x + (b.x - a.x) * share, y: a.y + (b.y - a.y) * share };
  }

  /** How far the line strays from the straight one between two distances along it. */
  bendBetween(from: number, to: number): number {
    const [a, b] = [this.at(from), this.at(to)];
    const length = Math.hypot(b.x - a.x, b.y - a.y) || 1;
    let bend = 0;
    for (let i = this.indexAfter(from); this.metres[i]! < to; i++) {
      const { x, y } = this.points[i]!;
      bend = Math.max(bend, Math.abs((b.x - a.x) * (y - a.y) - (b.y - a.y) * (x - a.x)) / length);
    }
    return bend;
  }

  /** Index of the first point that lies further along. */
  indexAfter(metres: number): number {
    let [low, high] = [0, this.metres.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.metres[middle]! <= metres) low = middle + 1;
      else high = middle;
    }
    return low;
  }
}
