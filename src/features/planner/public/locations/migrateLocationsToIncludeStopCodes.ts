/*
 * Adds stop codes to favourite stops and stations that have none yet, by looking up the stop at
 * their exact coordinate. Other favourites pass unchanged and the order stays.
 */
import { Log } from '@/app/log/Log';
import { findStopByExactLocation } from '../places/findStopByExactLocation';
import type { FavoriteJourneyAdviceLocation } from './FavoriteLocation';

/** Departures show a favourite stop by its code, which older versions of the app did not store. */
export async function migrateLocationsToIncludeStopCodes(
  favorites: FavoriteJourneyAdviceLocation[],
): Promise<FavoriteJourneyAdviceLocation[]> {
  const count = favorites.filter(needsStopCode).length;
  if (count === 0) return favorites;
  console.log(`Migrating ${count} favorite location(s), fetching their stopCodes...`);
  // The lookups run side by side. If one rejects, the whole result does, and codes found by the
  // others are lost with it.
  return Promise.all(favorites.map((favorite) => (needsStopCode(favorite) ? withStopCode(favorite) : favorite)));
}

function needsStopCode({ stopCode, type }: FavoriteJourneyAdviceLocation): boolean {
  return stopCode === undefined && (type === 'Stop' || type === 'Station');
}

async function withStopCode(favorite: FavoriteJourneyAdviceLocation): Promise<FavoriteJourneyAdviceLocation> {
  const stop = await findStopByExactLocation(favorite.coordinate);
  if (stop?.stopCode) return { ...favorite, stopCode: stop.stopCode };
  Log.error(
    new Error('NotFound'),
    "No stopCode was found for favorite location with id '{id}' during migration, it will not show up under Departures",
    favorite.id,
  );
  // Null, unlike undefined, keeps this favourite from being looked up again.
  return { ...favorite, stopCode: null };
}
