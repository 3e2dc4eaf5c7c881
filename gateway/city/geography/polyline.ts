import { distance, type Point } from './plane';

/** Distance from the first point to each point, along the line. */
export function measure(line: readonly Point[]): number[] {
  const distances = [0];
  for (let i = 1; i < line.length; i++) distances.push(distances[i - 1]! + distance(line[i - 1]!, line[i]!));
  return distances;
}

export function lengthOf(line: readonly Point[]): number {
  return measure(line).at(-1)!;
}

/** The point that lies so many metres along the line, and the direction of travel there (a unit vector). */
export function pointAlong(line: readonly Point[], metres: number): { point: Point; heading: Point } {
  let left = Math.max(0, metres);
  for (let i = 1; i < line.length; i++) {
    const [a, b] = [line[i - 1]!, line[i]!];
    const length = distance(a, b);
    if (left <= length || i === line.length - 1) {
      const share = length === 0 ? 0 : Math.min(1, left / length);
      const heading = length === 0 ? { x: 1, y: 0 } : { x: (b.x - a.x) / length, y: (b.y - a.y) / length };
      return { point: { x: a.x + (b.x - a.x) * share, y: a.y + (b.y - a.y) * share }, heading };
    }
    left -= length;
  }
  return { point: line[0]!, heading: { x: 1, y: 0 } };
}

/** Where on the line the nearest place to a point lies, and how far the point is from it. */
export function nearestOn(line: readonly Point[], point: Point): { metres: number; offset: number } {
  let best = { metres: 0, offset: Number.POSITIVE_INFINITY };
  let walked = 0;
  for (let i = 1; i < line.length; i++) {
    const [a, b] = [line[i - 1]!, line[i]!];
    const length = distance(a, b);
    const share =
      length === 0 ? 0 : clamp01(((point.x - a.x) * (b.x - a.x) + (point.y - a.y) * (b.y - a.y)) / length ** 2);
    const offset = Math.hypot(a.x + (b.x - a.x) * share - point.x, a.y + (b.y - a.y) * share - point.y);
    if (offset < best.offset) best = { metres: walked + length * share, offset };
    walked += length;
  }
  return best;
}

function clamp01(value: number): number {
  return Math.min(1, Math.max(0, value));
}
