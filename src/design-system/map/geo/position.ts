import { degToRad } from '@/app/formatting/numbers';
import type { Coordinate } from '@/app/travel-information/location';

/** The id by which the planner knows a place that has none of its own. */
export function locationIdFromCoordinate({ latitude, longitude }: Coordinate): string {
  return `@${latitude},${longitude}`;
}

/** The compass direction in which one leaves `a` for `b`, in degrees; absent when they are one place. */
export function initialBearing(a: Coordinate, b: Coordinate): number | undefined {
  if (a.latitude === b.latitude && a.longitude === b.longitude) return undefined;
  const [fromLatitude, toLatitude] = [degToRad(a.latitude), degToRad(b.latitude)];
  const turn = degToRad(b.longitude) - degToRad(a.longitude);
  const east = Math.sin(turn) * Math.cos(toLatitude);
  const north =
    Math.cos(fromLatitude) * Math.sin(toLatitude) - Math.sin(fromLatitude) * Math.cos(toLatitude) * Math.cos(turn);
  return ((Math.atan2(east, north) * 180) / Math.PI + 360) % 360;
}

/** The place a part `t` of the way from `a` to `b`; beyond them for a `t` outside 0 to 1. */
export function interpolate(a: Coordinate, b: Coordinate, t: number): Coordinate {
  return {
    latitude: a.latitude + (b.latitude - a.latitude) * t,
    longitude: a.longitude + (b.longitude - a.longitude) * t,
  };
}

/** Whether a feed has turned an empty position of the Dutch national grid into this place in France. */
export function isRdOrigin({ latitude, longitude }: Coordinate): boolean {
  return Math.abs(latitude - 47.974767) < 0.0001 && Math.abs(longitude - 3.313542) < 0.0001;
}
