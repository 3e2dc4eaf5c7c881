import { defaultLocationLatLong } from '@/app/location/geoLocation';
import type { Coordinate } from '@/app/travel-information/location';
import { kmToLatitude, kmToLongitude } from '@/design-system/map/geo/LatLong';

/** So many kilometres east and north of the city's centre. */
export function place(east: number, north: number): Coordinate {
  const { latitude, longitude } = defaultLocationLatLong;
  return { latitude: latitude + kmToLatitude(north), longitude: longitude + kmToLongitude(east) };
}

/** As many places as asked for, evenly spread over the city like the seeds of a sunflower. */
export function spreadPlaces(count: number, radius: number): Coordinate[] {
  return Array.from({ length: count }, (_, i) => {
    const distance = radius * Math.sqrt((i + 0.5) / count);
    const turn = i * Math.PI * (3 - Math.sqrt(5));
    return place(distance * Math.cos(turn), distance * Math.sin(turn));
  });
}
