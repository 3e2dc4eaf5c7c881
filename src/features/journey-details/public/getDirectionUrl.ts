import type { Coordinate } from '@/app/travel-information/location';

export type TravelMode = 'walking' | 'bicycling';

/** A link to turn-by-turn directions, which the phone hands to its maps app or its browser. */
export function getDirectionUrl(
  origin: Coordinate | string,
  destination: Coordinate | string,
  travelMode?: TravelMode,
): string {
  const link = `https://www.google.com/maps/dir/?api=1&origin=${encode(origin)}&destination=${encode(destination)}`;
  return travelMode ? `${link}&travelmode=${travelMode}` : link;
}

function encode(place: Coordinate | string): string {
  return encodeURIComponent(typeof place === 'string' ? place : `${place.latitude},${place.longitude}`);
}
