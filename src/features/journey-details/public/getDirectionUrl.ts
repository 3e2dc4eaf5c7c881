import type { Coordinate } from '@/app/travel-information/location';
import type { TransportType } from '@/app/travel-information/transportType';
import { isMaasTransportType, isPrivateTransportType } from '@/features/planner/public/transport/transportTypes';

type TravelMode = 'walking' | 'bicycling';

/** A link to turn-by-turn directions, which the phone hands to its maps app or its browser. */
export function getDirectionUrl(
  origin: Coordinate | string,
  destination: Coordinate | string,
  travelMode?: TravelMode,
): string {
  const link = `https://www.google.com/maps/dir/?api=1&origin=${encode(origin)}&destination=${encode(destination)}`;
  return travelMode ? `${link}&travelmode=${travelMode}` : link;
}

/** The maps know no mopeds: whatever has two wheels is a bicycle. */
export function mapToGoogleMapsTravelMode(type: TransportType): TravelMode {
  return type !== 'Walk' && (isPrivateTransportType(type) || isMaasTransportType(type)) ? 'bicycling' : 'walking';
}

function encode(place: Coordinate | string): string {
  return encodeURIComponent(typeof place === 'string' ? place : `${place.latitude},${place.longitude}`);
}
