import type { Area } from '@/design-system/map/geo/Area';

/** Two neighbouring grid lines, in hundredths of a degree: whole numbers keep a tile's key the same. */
type Band = [from: number, to: number];

const tileSize = 3;

/** The rows and columns of the fixed grid that cover the area. */
export function gridOf({ south, north, west, east }: Area): { rows: Band[]; columns: Band[] } {
  return { rows: bandsBetween(south, north), columns: bandsBetween(west, east) };
}

function bandsBetween(lowDegrees: number, highDegrees: number): Band[] {
  const first = groundFloor(Math.floor(lowDegrees * 100), tileSize);
  const last = groundCeil(Math.ceil(highDegrees * 100), tileSize);
  return groupVales(range(first, last, tileSize));
}

function range(first: number, last: number, step: number): number[] {
  return Array.from({ length: Math.ceil((last - first) / step) + 1 }, (_, index) => first + index * step);
}

function groupVales(values: number[]): Band[] {
  return values.slice(1).map((value, index) => [values[index]!, value]);
}

function groundFloor(value: number, step: number): number {
  return step * Math.floor(value / step);
}

function groundCeil(value: number, step: number): number {
  return step * Math.ceil(value / step);
}
