/*
 * Does geometry on coordinates: a point between two others, the compass bearing from one to
 * another, and the recognition of one special place.
 */
import { degToRad } from '@/app/formatting/numbers';
import type { Coordinate } from '@/app/travel-information/location';
import { interpolate } from './interpolation';

export function interpolateCoordinates(a: Coordinate, b: Coordinate, t: number): Coordinate {
  return { latitude: interpolate(a.latitude, b.latitude, t), longitude: interpolate(a.longitude, b.longitude, t) };
}

/** In degrees clockwise from north. */
export function initialBearing(a: Coordinate, b: Coordinate): number | undefined {
  // Equal points have no direction; atan2(0, 0) would give 0, which reads as north.
  if (a.latitude === b.latitude && a.longitude === b.longitude) return undefined;
  const [from, to, across] = [degToRad(a.latitude), degToRad(b.latitude), degToRad(b.longitude - a.longitude)];
  const east = Math.sin(across) * Math.cos(to);
  const north = Math.cos(from) * Math.sin(to) - Math.sin(from) * Math.cos(to) * Math.cos(across);
  // atan2 gives −180 to 180; this makes −90, due west, 270.
  return ((Math.atan2(east, north) * 180) / Math.PI + 360) % 360;
}

/** Where the national grid has its (0, 0): the position of a vehicle that reports none. */
export function isRdOrigin({ latitude, longitude }: Coordinate): boolean {
  // The margin admits rounded values: 47.9748 is off by 0.000033.
  return Math.abs(latitude - 47.974767) < 0.0001 && Math.abs(longitude - 3.313542) < 0.0001;
}
