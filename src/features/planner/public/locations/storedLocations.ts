/*
 * Turns places and favourites from their stored forms into the present ones. A place is converted
 * first, its type looked up in a map; for a favourite the type derived from its icon is then
 * added. Places without a usable coordinate are lost: the single conversion returns undefined,
 * which the list version filters out and other callers must handle too.
 */
import { notEmpty } from '@/app/lists/lists';
import type { JourneyAdviceLocation, JourneyAdviceLocationType } from '@/app/travel-information/location';
import type { FavoriteJourneyAdviceLocation, FavoriteLocationType } from './FavoriteLocation';

// The forms in which older versions of the app stored places.

export interface StaticLocation {
  id: string;
  displayName: string;
  type: string;
  latitude: number;
  longitude: number;
  placeName: string;
}

export interface FavoriteStaticLocation {
  location: StaticLocation;
  icon: string;
}

/**
 * A stored type that isn't listed gives undefined, and the place is kept without a type.
 */
const typesByStoredType = new Map<string, JourneyAdviceLocationType>([
  ['stop', 'Stop'],
  ['station', 'Station'],
  ['place', 'Place'],
  ['street', 'Street'],
  ['address', 'Address'],
  ['postcode', 'Postcode'],
  ['home', 'Poi'],
  ['work', 'Poi'],
  ['poi', 'Poi'],
  ['latLongLocation', 'LatLong'],
]);

const favoriteTypesByIcon = new Map<string, FavoriteLocationType>([
  ['stop', 'Stop'],
  ['place', 'Place'],
  ['home', 'Home'],
  ['work', 'Work'],
  ['attraction', 'Attraction'],
  ['bnb', 'Bnb'],
  ['hotel', 'Hotel'],
]);

export function migrateStaticLocationToJourneyAdviceLocation(
  location: StaticLocation,
): JourneyAdviceLocation | undefined {
  const { id, displayName, placeName, latitude, longitude } = location;
  // A coordinate of exactly 0 counts as missing, as do null and NaN: latitude 0 with longitude 4.9
  // gives undefined.
  if (!latitude || !longitude) return undefined;
  return {
    id,
    displayName,
    placeName,
    type: typesByStoredType.get(location.type),
    isVisuallyAccessible: 'Unknown',
    isPhysicalDisabledAccessible: 'Unknown',
    coordinate: { latitude, longitude },
  };
}

export function migrateFavoriteStaticLocationsToFavoriteJourneyAdviceLocations(
  favorites: FavoriteStaticLocation[],
): FavoriteJourneyAdviceLocation[] {
  return favorites
    .map(({ location, icon }) => {
      const migrated = migrateStaticLocationToJourneyAdviceLocation(location);
      return migrated && { ...migrated, favoriteType: migrateFavoriteIconToFavoriteLocationType(icon) };
    })
    .filter(notEmpty);
}

function migrateFavoriteIconToFavoriteLocationType(icon: string): FavoriteLocationType | undefined {
  return favoriteTypesByIcon.get(icon);
}
