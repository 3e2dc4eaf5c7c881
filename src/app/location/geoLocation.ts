import { floatEquals } from '@/app/formatting/numbers';

/** Where the device is, as far as the app knows. */
export type GeoLocation = PendingGeoLocation | DeclinedGeoLocation | AcquiredGeoLocation;

interface PendingGeoLocation {
  type: 'geolocation';
  status: 'pending';
}

interface DeclinedGeoLocation {
  type: 'geolocation';
  status: 'declined';
}

export interface AcquiredGeoLocation {
  type: 'geolocation';
  status: 'acquired';
  displayName: string;
  latitude: number;
  longitude: number;
  /** Metres. */
  accuracy: number;
  /** Milliseconds since the epoch. */
  timestamp: number;
  __isDefaultLocation?: true;
}

export const defaultLocation: GeoLocation = { type: 'geolocation', status: 'pending' };

export const defaultLocationLatLong = { latitude: 52.378, longitude: 4.8997 };

/** Stands in for the position until the first real one is known. */
export const defaultAcquiredLocation: AcquiredGeoLocation = {
  type: 'geolocation',
  status: 'acquired',
  displayName: 'Centrum',
  ...defaultLocationLatLong,
  accuracy: 0,
  timestamp: 0,
  __isDefaultLocation: true,
};

/** A position, or one of the planner's locations, which have an id. */
interface LocationRecord {
  type?: string;
  id?: string;
  latitude?: number;
  longitude?: number;
}

export function isAcquiredGeoLocation(location: { type?: string; status?: string }): location is AcquiredGeoLocation {
  return location.type === 'geolocation' && location.status === 'acquired';
}

export function isDefaultLocation(location: object): boolean {
  return '__isDefaultLocation' in location && location.__isDefaultLocation === true;
}

export function areEqualLocations(a: LocationRecord, b: LocationRecord, decimals = 6): boolean {
  if (a.type !== 'geolocation' && b.type !== 'geolocation') return a.id === b.id;
  if (!a.latitude || !a.longitude || !b.latitude || !b.longitude) return false;
  return floatEquals(a.latitude, b.latitude, decimals) && floatEquals(a.longitude, b.longitude, decimals);
}
