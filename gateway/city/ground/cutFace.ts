import { distance, type Point } from '../geography/plane';
import { contains } from '../geography/polygon';
import { type Edge, type Face, isBarrier, type WayKind } from './way';

/** A new street ends on a street that already comes out within this distance, so that crossings form. */
const reach = 24;
/** Streets end this far before a motorway or a railway. */
const gapToBarrier = 20;

interface End {
  side: number;
  point: Point;
  isJunction: boolean;
}

export interface Cut {
  ends: [End, End];
  /** Lower is better; below 0 it makes a crossing and has no fault. */
  cost: number;
}

/** A straight cut through `through` in the direction (dx, dy); nothing when it would make a bad street. */
export function planCut(face: Face, through: Point, dx: number, dy: number): Cut | undefined {
  const hits = crossSides(face.corners, through, dx, dy);
  let best = -1;
  let shortest = Infinity;
  for (let i = 0; i + 1 < hits.length; i += 2) {
    const away = Math.max(0, hits[i]!.along, -hits[i + 1]!.along);
    if (away >= shortest) continue;
    shortest = away;
    best = i;
  }
  if (best < 0) return undefined;

  const one = settle(face, hits[best]!.side, pointOn(through, dx, dy, hits[best]!.along));
  const other = settle(face, hits[best + 1]!.side, pointOn(through, dx, dy, hits[best + 1]!.along));
  if (one.point === other.point || one.side === other.side) return undefined;
  if (distance(one.point, other.point) < 12) return undefined;
  // Between two neighbouring hits the cut lies inside; only a shifted end can lead it astray.
  const isShifted = one.isJunction || other.isJunction;
  if (isShifted && !staysInside(face.corners, one.point, other.point)) return undefined;
  if (isBarrier(face.sides[one.side]!.way) && isBarrier(face.sides[other.side]!.way)) return undefined;
  return { ends: [one, other], cost: costOf(face, one) + costOf(face, other) };
}

/** Where the line of the cut enters and leaves the face, in order along it. */
function crossSides(corners: readonly Point[], through: Point, dx: number, dy: number) {
  const hits: { along: number; side: number }[] = [];
  let a = corners[0]!;
  let before = (a.x - through.x) * dy - (a.y - through.y) * dx;
  for (let side = 0; side < corners.length; side++) {
    const b = corners[side + 1 < corners.length ? side + 1 : 0]!;
    const after = (b.x - through.x) * dy - (b.y - through.y) * dx;
    if (before > 0 !== after > 0) {
      const share = before / (before - after);
      const x = a.x + (b.x - a.x) * share - through.x;
      const y = a.y + (b.y - a.y) * share - through.y;
      hits.push({ along: x * dx + y * dy, side });
    }
    a = b;
    before = after;
  }
  return hits.sort((one, other) => one.along - other.along);
}

function pointOn(through: Point, dx: number, dy: number, along: number): Point {
  return { x: through.x + dx * along, y: through.y + dy * along };
}

/** Takes the nearest existing junction on that side of the face, if there is one. */
function settle({ corners, sides }: Face, side: number, point: Point): End {
  const a = corners[side]!;
  const b = corners[(side + 1) % corners.length]!;
  const length = distance(a, b);
  let near: Point | undefined;
  let shortest = reach;
  for (const junction of sides[side]!.junctions) {
    const away = distance(junction, point);
    if (away >= shortest || distance(junction, a) >= length || distance(junction, b) >= length) continue;
    shortest = away;
    near = junction;
  }
  return { side, point: near ?? point, isJunction: near !== undefined };
}

/** Crossings are welcome; a street that comes out right beside a corner is not. */
function costOf({ corners, sides }: Face, { side, point, isJunction }: End): number {
  if (isJunction) return -60;
  const count = corners.length;
  let cost = isBarrier(sides[side]!.way) ? 60 : 0;
  for (const corner of [side, (side + 1) % count]) {
    const turn = turnAt(corners[(corner + count - 1) % count]!, corners[corner]!, corners[(corner + 1) % count]!);
    const gap = distance(corners[corner]!, point);
    if (turn > 0.5 && gap < 30) cost += (30 - gap) * 6;
  }
  return cost;
}

function turnAt(a: Point, b: Point, c: Point): number {
  const turn = Math.abs(Math.atan2(c.y - b.y, c.x - b.x) - Math.atan2(b.y - a.y, b.x - a.x));
  return Math.min(turn, 2 * Math.PI - turn);
}

function staysInside(corners: readonly Point[], a: Point, b: Point): boolean {
  return [0.04, 0.3, 0.7, 0.96].every((share) =>
    contains(corners, { x: a.x + (b.x - a.x) * share, y: a.y + (b.y - a.y) * share }),
  );
}

/** Lays a street along the cut and gives the ground on either side of it. */
export function cutFace(face: Face, { ends }: Cut, kind: WayKind): { street: Edge; faces: [Face, Face] } {
  const [first, second] = ends[0].side < ends[1].side ? ends : [ends[1], ends[0]];
  const street: Edge = {
    way: { kind, name: '', points: [] },
    from: join(face, first, second.point),
    to: join(face, second, first.point),
    junctions: [],
  };
  const { corners, sides } = face;
  const one = tidy({
    corners: [first.point, ...corners.slice(first.side + 1, second.side + 1), second.point],
    sides: [...sides.slice(first.side, second.side + 1), street],
  });
  const other = tidy({
    corners: [second.point, ...corners.slice(second.side + 1), ...corners.slice(0, first.side + 1), first.point],
    sides: [...sides.slice(second.side), ...sides.slice(0, first.side + 1), street],
  });
  return { street, faces: [one, other] };
}

/** Where the street itself ends: on the way beside the face, or just before it when that is a barrier. */
function join({ sides, corners }: Face, { side, point, isJunction }: End, other: Point): Point {
  const edge = sides[side]!;
  if (isBarrier(edge.way)) {
    const share = Math.min(0.5, gapToBarrier / distance(point, other));
    return { x: point.x + (other.x - point.x) * share, y: point.y + (other.y - point.y) * share };
  }
  if (!isJunction && point !== corners[side]) edge.junctions.push(point);
  return point;
}

/** Drops the sides without length that remain when a cut ends on a corner. */
function tidy({ corners, sides }: Face): Face {
  const keep = corners.map((corner, i) => corner !== corners[(i + 1) % corners.length]);
  return { corners: corners.filter((_, i) => keep[i]), sides: sides.filter((_, i) => keep[i]) };
}
