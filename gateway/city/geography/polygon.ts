import type { Point } from './plane';

/** Square metres; negative where the corners run clockwise. */
export function signedArea(corners: readonly Point[]): number {
  let twice = 0;
  for (let i = 0, j = corners.length - 1; i < corners.length; j = i++) {
    twice += corners[j]!.x * corners[i]!.y - corners[i]!.x * corners[j]!.y;
  }
  return twice / 2;
}

export function centroid(corners: readonly Point[]): Point {
  let twice = 0;
  let x = 0;
  let y = 0;
  const origin = corners[0]!;
  for (let i = 0, j = corners.length - 1; i < corners.length; j = i++) {
    const a = { x: corners[j]!.x - origin.x, y: corners[j]!.y - origin.y };
    const b = { x: corners[i]!.x - origin.x, y: corners[i]!.y - origin.y };
    const cross = a.x * b.y - b.x * a.y;
    twice += cross;
    x += (a.x + b.x) * cross;
    y += (a.y + b.y) * cross;
  }
  return twice === 0 ? origin : { x: origin.x + x / (3 * twice), y: origin.y + y / (3 * twice) };
}

export function contains(corners: readonly Point[], { x, y }: Point): boolean {
  let isInside = false;
  for (let i = 0, j = corners.length - 1; i < corners.length; j = i++) {
    const a = corners[i]!;
    const b = corners[j]!;
    if (a.y > y !== b.y > y && x < ((b.x - a.x) * (y - a.y)) / (b.y - a.y) + a.x) isInside = !isInside;
  }
  return isInside;
}

export interface Box {
  west: number;
  south: number;
  east: number;
  north: number;
}

export function boxOf(points: readonly Point[]): Box {
  const box = { west: Infinity, south: Infinity, east: -Infinity, north: -Infinity };
  for (const { x, y } of points) {
    if (x < box.west) box.west = x;
    if (x > box.east) box.east = x;
    if (y < box.south) box.south = y;
    if (y > box.north) box.north = y;
  }
  return box;
}

/** Finds the first of many areas that a point lies in. */
export function createAreaFinder<Area>(
  areas: readonly Area[],
  cornersOf: (area: Area) => readonly Point[],
): (point: Point) => Area | undefined {
  const boxes = areas.map((area) => ({ area, corners: cornersOf(area), box: boxOf(cornersOf(area)) }));
  return (point) => {
    const { x, y } = point;
    return boxes.find(
      ({ corners, box }) => x > box.west && x < box.east && y > box.south && y < box.north && contains(corners, point),
    )?.area;
  };
}

/** 0 within the box. */
export function distanceToBox({ x, y }: Point, { west, south, east, north }: Box): number {
  return Math.hypot(Math.max(0, west - x, x - east), Math.max(0, south - y, y - north));
}

/**
 * The polygon (counter-clockwise) with every side moved inwards by its own distance.
 * Nothing when it is too narrow for that.
 */
export function inset(corners: readonly Point[], distances: readonly number[]): Point[] | undefined {
  const count = corners.length;
  const inner: Point[] = [];
  for (let i = 0; i < count; i++) {
    const before = side(corners, (i + count - 1) % count, distances);
    const after = side(corners, i, distances);
    const cross = before.dx * after.dy - before.dy * after.dx;
    if (Math.abs(cross) < 0.12) {
      inner.push({ x: corners[i]!.x + after.nx, y: corners[i]!.y + after.ny });
      continue;
    }
    const share = ((after.x - before.x) * after.dy - (after.y - before.y) * after.dx) / cross;
    inner.push({ x: before.x + before.dx * share, y: before.y + before.dy * share });
  }
  for (let i = 0; i < count; i++) {
    const a = inner[i]!;
    const b = inner[(i + 1) % count]!;
    const { dx, dy } = side(corners, i, distances);
    if ((b.x - a.x) * dx + (b.y - a.y) * dy <= 0.5) return undefined;
  }
  return inner;
}

/** A side after its move: a point on it, its direction, and the move itself. */
function side(corners: readonly Point[], i: number, distances: readonly number[]) {
  const a = corners[i]!;
  const b = corners[(i + 1) % corners.length]!;
  const length = Math.hypot(b.x - a.x, b.y - a.y) || 1;
  const dx = (b.x - a.x) / length;
  const dy = (b.y - a.y) / length;
  const nx = -dy * distances[i]!;
  const ny = dx * distances[i]!;
  return { x: a.x + nx, y: a.y + ny, dx, dy, nx, ny };
}

/** Without the corners that hardly turn. */
export function simplify<T extends Point>(corners: readonly T[], tolerance: number): T[] {
  const kept = [...corners];
  for (let i = 0; i < kept.length && kept.length > 3; ) {
    const a = kept[(i + kept.length - 1) % kept.length]!;
    const b = kept[i]!;
    const c = kept[(i + 1) % kept.length]!;
    const length = Math.hypot(c.x - a.x, c.y - a.y) || 1;
    const aside = Math.abs((c.x - a.x) * (b.y - a.y) - (c.y - a.y) * (b.x - a.x)) / length;
    if (aside < tolerance) kept.splice(i, 1);
    else i++;
  }
  return kept;
}
