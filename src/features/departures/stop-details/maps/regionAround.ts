/*
 * Turns a coordinate and a size in kilometres into a map region, keeping the coordinate and
 * converting the size to degrees.
 */
import type { Coordinate } from '@/app/travel-information/location';
import { kmToLatitude, kmToLongitude } from '@/design-system/map/geo/LatLong';
import type { Region } from '@/design-system/map/geo/region';

/** A square with sides of so many kilometres. */
export function regionAround({ latitude, longitude }: Coordinate, km: number): Region {
  return { latitude, longitude, latitudeDelta: kmToLatitude(km), longitudeDelta: kmToLongitude(km) };
}
