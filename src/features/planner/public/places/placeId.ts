import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { locationIdFromCoordinate } from '@/design-system/map/geo/position';

/** By what a place is told from others: one that was pointed out on a map has no id of its own. */
export function placeId({ id, coordinate }: Pick<JourneyAdviceLocation, 'id' | 'coordinate'>): string {
  return id || locationIdFromCoordinate(coordinate);
}
