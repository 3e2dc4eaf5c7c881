import type { Coordinate } from '@/app/travel-information/location';

export type { Coordinate };

/** A point of the city's own plane: metres east (x) and north (y) of its centre. */
export interface Point {
  x: number;
  y: number;
}

export const cityCentre: Coordinate = { latitude: 52.378, longitude: 4.8997 };

const metresPerDegree = 111_319;
const metresPerDegreeEast = metresPerDegree * Math.cos((cityCentre.latitude * Math.PI) / 180);

/** Six decimals (about 10 cm), so that a place reads the same in every answer. */
export function toCoordinate({ x, y }: Point): Coordinate {
  return {
    latitude: round6(cityCentre.latitude + y / metresPerDegree),
    longitude: round6(cityCentre.longitude + x / metresPerDegreeEast),
  };
}

export function toPoint({ latitude, longitude }: Coordinate): Point {
  return {
    x: (longitude - cityCentre.longitude) * metresPerDegreeEast,
    y: (latitude - cityCentre.latitude) * metresPerDegree,
  };
}

export function distance(a: Point, b: Point): number {
  const dx = a.x - b.x;
  const dy = a.y - b.y;
  return Math.sqrt(dx * dx + dy * dy);
}

/** The step of length 1 from `a` towards `b`. */
export function direction(a: Point, b: Point): Point {
  const length = distance(a, b) || 1;
  return { x: (b.x - a.x) / length, y: (b.y - a.y) / length };
}

export function distanceInMetres(a: Coordinate, b: Coordinate): number {
  return distance(toPoint(a), toPoint(b));
}

function round6(degrees: number): number {
  return Math.round(degrees * 1e6) / 1e6;
}
