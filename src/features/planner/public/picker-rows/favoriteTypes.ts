/*
 * Holds two lookups for favourites: the icon of a favourite type, and the type that a place gets
 * by default from its kind of location. Several kinds come down to `Place`, while types such as
 * `Home` and `Work` don't follow from any kind.
 */
import type { JourneyAdviceLocationType } from '@/app/travel-information/location';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import type { FavoriteLocationType } from '../locations/FavoriteLocation';

/**
 * A map and not a plain object, so that a text such as `constructor` finds nothing instead of an
 * inherited member.
 */
const icons = new Map<string, IconComponent>([
  ['Stop', Icons.stop],
  ['Station', Icons.trainStation],
  ['Place', Icons.marker],
  ['Home', Icons.home],
  ['Work', Icons.office],
  ['Attraction', Icons.attraction],
  ['Bnb', Icons.bnb],
  ['Hotel', Icons.hotel],
]);

/**
 * The `Record` type makes the compiler ask for an entry here when a kind of location is added.
 */
const defaults: Record<JourneyAdviceLocationType, FavoriteLocationType> = {
  Stop: 'Stop',
  Station: 'Station',
  Place: 'Place',
  Street: 'Place',
  Postcode: 'Place',
  Address: 'Place',
  LatLong: 'Place',
  Poi: 'Attraction',
};

/**
 * A missing type and an unlisted one both give undefined, so the caller can fall back on its own
 * icon.
 */
export function getFavoriteTypeIcon(favoriteType?: string): IconComponent | undefined {
  return icons.get(favoriteType ?? '');
}

/** What a place is kept as, unless the traveller says otherwise. */
export function getDefaultFavoriteType(locationType?: JourneyAdviceLocationType): FavoriteLocationType | undefined {
  // `Street` gives `Place`; a missing kind gives undefined.
  return locationType && defaults[locationType];
}
