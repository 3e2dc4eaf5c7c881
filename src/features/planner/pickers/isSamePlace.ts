import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { locationIdFromCoordinate } from '@/design-system/map/geo/position';

type Place = Pick<JourneyAdviceLocation, 'displayName' | 'coordinate'>;

/** Whatever their ids: the travel information and the editors each have their own for one place. */
export function isSamePlace(a: Place, b: Place): boolean {
  return (
    a.displayName === b.displayName || locationIdFromCoordinate(a.coordinate) === locationIdFromCoordinate(b.coordinate)
  );
}
