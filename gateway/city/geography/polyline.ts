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
export function nearestOn(line: readonly Point[], { x, y }: Point): { metres: number; offset: number } {
  let metres = 0;
  let nearest = Infinity;
  let walked = 0;
  for (let i = 1; i < line.length; i++) {
    const a = line[i - 1]!;
    const b = line[i]!;
    const dx = b.x - a.x;
    const dy = b.y - a.y;
    const length = Math.sqrt(dx * dx + dy * dy);
    const along = length === 0 ? 0 : Math.min(length, Math.max(0, ((x - a.x) * dx + (y - a.y) * dy) / length));
    const share = length === 0 ? 0 : along / length;
    const offX = a.x + dx * share - x;
    const offY = a.y + dy * share - y;
    const squared = offX * offX + offY * offY;
    if (squared < nearest) {
      nearest = squared;
      metres = walked + along;
    }
    walked += length;
  }
  return { metres, offset: Math.sqrt(nearest) };
}

/** The part of the line between two distances along it. */
export function partOf(line: readonly Point[], from: number, to: number): Point[] {
  const metres = measure(line);
  const between = line.filter((_, i) => metres[i]! > from + 0.1 && metres[i]! < to - 0.1);
  return [pointAlong(line, from).point, ...between, pointAlong(line, to).point];
}

/** Without the points that hardly turn. */
export function straighten<T extends Point>(line: readonly T[], tolerance: number): T[] {
  const kept: T[] = [line[0]!];
  for (let i = 1; i + 1 < line.length; i++) {
    const a = kept.at(-1)!;
    const b = line[i]!;
    const c = line[i + 1]!;
    const length = distance(a, c) || 1;
    const aside = Math.abs((c.x - a.x) * (b.y - a.y) - (c.y - a.y) * (b.x - a.x)) / length;
    if (aside > tolerance) kept.push(b);
  }
  return [...kept, line.at(-1)!];
}
