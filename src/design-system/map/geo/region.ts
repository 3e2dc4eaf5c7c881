import { floatEquals } from '@/app/formatting/numbers';
import { defaultAcquiredLocation } from '@/app/location/geoLocation';

/** What a map shows: its centre, and its full height and width in degrees. */
export interface Region {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

const defaultLatitudeDelta = 0.015;
const defaultLongitudeDelta = 0.015;

export const defaultRegion: Region = {
  latitude: defaultAcquiredLocation.latitude,
  longitude: defaultAcquiredLocation.longitude,
  latitudeDelta: defaultLatitudeDelta,
  longitudeDelta: defaultLongitudeDelta,
};

export function areEqualRegions(a: Region, b: Region, decimals = 6): boolean {
  return (
    floatEquals(a.latitude, b.latitude, decimals) &&
    floatEquals(a.longitude, b.longitude, decimals) &&
    floatEquals(a.latitudeDelta, b.latitudeDelta, decimals) &&
    floatEquals(a.longitudeDelta, b.longitudeDelta, decimals)
  );
}
