import type { TransportType } from '@/app/travel-information/transportType';

/** The way between a place and a stop, before the first ride or after the last one; also a whole way without rides. */
export interface Mile {
  mode: TransportType;
  /** Minutes on foot: all the way, or to the shared vehicle. */
  walk: number;
  /** Minutes on the vehicle. */
  ride: number;
  /** Id of the shared vehicle or of its rental location. */
  pickup?: string;
  /** Whether the vehicle is rented or fetched from its parking place on the way, and handed in or parked. */
  takesVehicle?: boolean;
  leavesVehicle?: boolean;
}

export const minutesToTake = 2;
export const minutesToLeave = 1;

export function minutesOf({ walk, ride, takesVehicle, leavesVehicle }: Mile): number {
  return walk + ride + (takesVehicle ? minutesToTake : 0) + (leavesVehicle ? minutesToLeave : 0);
}

export function onFoot(walk: number): Mile {
  return { mode: 'Walk', walk, ride: 0 };
}

/** Whole minutes for a distance at a speed in km/h. */
export function minutesFor(metres: number, speed: number): number {
  return Math.ceil((metres * 60) / (speed * 1000));
}

export function metresIn(minutes: number, speed: number): number {
  return (minutes * speed * 1000) / 60;
}
