import { distance, type Point } from '../geography/plane';
import { boxOf } from '../geography/polygon';
import type { Way } from './way';

/** Shorter ends beyond a way's last crossing are cut off. */
const shortestEnd = 400;
const cellSize = 250;

interface Segment {
  way: number;
  index: number;
  a: Point;
  b: Point;
}

/** Gives ways that cross the point of the crossing, and cuts the ends that stick out beyond their last one. */
export function crossWays(ways: readonly Way[]): Way[] {
  const shared = shareEqualPoints(ways);
  const crossings = findCrossings(shared);
  const crossed = shared.map((way, i) => ({ ...way, points: insertPoints(way.points, crossings[i]!) }));
  return trimEnds(crossed);
}

function shareEqualPoints(ways: readonly Way[]): Way[] {
  const known = new Map<string, Point>();
  return ways.map((way) => ({
    ...way,
    points: way.points.map((point) => {
      const key = `${Math.round(point.x * 10)}/${Math.round(point.y * 10)}`;
      const same = known.get(key) ?? point;
      known.set(key, same);
      return same;
    }),
  }));
}

interface Crossing {
  index: number;
  share: number;
  point: Point;
}

function findCrossings(ways: readonly Way[]): Crossing[][] {
  const crossings: Crossing[][] = ways.map(() => []);
  const cells = new Map<number, Segment[]>();
  ways.forEach((way, wayIndex) => {
    for (let index = 0; index + 1 < way.points.length; index++) {
      const segment: Segment = { way: wayIndex, index, a: way.points[index]!, b: way.points[index + 1]! };
      const met = new Set<Segment>();
      for (const key of cellsOf(segment)) {
        const others = cells.get(key) ?? [];
        for (const other of others) {
          if (met.has(other) || (other.way === wayIndex && Math.abs(other.index - index) < 2)) continue;
          met.add(other);
          addCrossing(segment, other, crossings);
        }
        others.push(segment);
        cells.set(key, others);
      }
    }
  });
  return crossings;
}

function cellsOf({ a, b }: Segment): number[] {
  const box = boxOf([a, b]);
  const keys: number[] = [];
  for (let x = Math.floor(box.west / cellSize); x <= Math.floor(box.east / cellSize); x++) {
    for (let y = Math.floor(box.south / cellSize); y <= Math.floor(box.north / cellSize); y++)
      keys.push(x * 10_000 + y);
  }
  return keys;
}

function addCrossing(one: Segment, other: Segment, crossings: Crossing[][]) {
  if (one.a === other.a || one.a === other.b || one.b === other.a || one.b === other.b) return;
  const [dx, dy] = [one.b.x - one.a.x, one.b.y - one.a.y];
  const [ex, ey] = [other.b.x - other.a.x, other.b.y - other.a.y];
  const cross = dx * ey - dy * ex;
  if (Math.abs(cross) < 1e-9) return;
  const share = ((other.a.x - one.a.x) * ey - (other.a.y - one.a.y) * ex) / cross;
  const otherShare = ((other.a.x - one.a.x) * dy - (other.a.y - one.a.y) * dx) / cross;
  if (share < 0 || share > 1 || otherShare < 0 || otherShare > 1) return;
  const point = { x: one.a.x + dx * share, y: one.a.y + dy * share };
  crossings[one.way]!.push({ index: one.index, share, point });
  crossings[other.way]!.push({ index: other.index, share: otherShare, point });
}

function insertPoints(points: readonly Point[], crossings: readonly Crossing[]): Point[] {
  const sorted = crossings.toSorted((a, b) => a.index - b.index || a.share - b.share);
  const all: Point[] = [];
  let next = 0;
  points.forEach((point, index) => {
    all.push(point);
    for (; next < sorted.length && sorted[next]!.index === index; next++) all.push(sorted[next]!.point);
  });
  return all;
}

function trimEnds(ways: readonly Way[]): Way[] {
  const uses = new Map<Point, number>();
  for (const way of ways) for (const point of new Set(way.points)) uses.set(point, (uses.get(point) ?? 0) + 1);
  const isShared = (point: Point) => uses.get(point)! > 1;
  return ways
    .map((way) => {
      if (way.points[0] === way.points.at(-1)) return way;
      const fromStart = cutEnd(way.points, isShared);
      return { ...way, points: cutEnd(fromStart.toReversed(), isShared).toReversed() };
    })
    .filter((way) => way.points.length > 1);
}

function cutEnd(points: readonly Point[], isShared: (point: Point) => boolean): readonly Point[] {
  const first = points.findIndex(isShared);
  if (first < 1) return points;
  let length = 0;
  for (let i = 0; i < first; i++) length += distance(points[i]!, points[i + 1]!);
  return length < shortestEnd ? points.slice(first) : points;
}
