import type { LegEndpoint } from '@/app/travel-information/journey';
import type { Coordinate } from '../geography/plane';
import { isStation, type Stop } from '../network/stop';
import type { Place } from '../places/place';
import type { Pickup } from './Pickups';

/** Where a leg begins or ends. */
export interface Waypoint {
  id: string;
  displayName: string;
  locationType: string;
  coordinate: Coordinate;
}

export function placeWaypoint({ id, displayName, type, coordinate }: Place): Waypoint {
  return { id, displayName, locationType: type, coordinate };
}

export function stopWaypoint(stop: Stop): Waypoint {
  const { code, name, coordinate } = stop;
  return { id: code, displayName: name, locationType: isStation(stop) ? 'Station' : 'Stop', coordinate };
}

export function pickupWaypoint({ id, name, coordinate }: Pickup): Waypoint {
  return { id, displayName: name, locationType: 'Poi', coordinate };
}

/** A planned moment with what is expected of it today, both in milliseconds since the epoch. */
export interface Timing {
  planned: number;
  expected: number;
}

export function later({ planned, expected }: Timing, minutes: number): Timing {
  return { planned: planned + minutes * 60_000, expected: expected + minutes * 60_000 };
}

export type TextOf = (moment: number) => string;

/** The expected moment as text, only when it reads otherwise than the planned one. */
export function realDatetime({ planned, expected }: Timing, textOf: TextOf): string | null {
  return Math.floor(planned / 60_000) === Math.floor(expected / 60_000) ? null : textOf(expected);
}

export function endpoint(waypoint: Waypoint, timing: Timing, isVia: boolean, textOf: TextOf): LegEndpoint {
  return { ...waypoint, datetime: textOf(timing.planned), realDatetime: realDatetime(timing, textOf), isVia };
}
