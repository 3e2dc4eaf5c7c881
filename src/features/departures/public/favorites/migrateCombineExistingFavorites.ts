import type { Injector } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';
import { Persistor } from '@/app/store/persistence/Persistor';
import type { FavoriteJourneyAdviceLocation } from '@/features/planner/public/locations/FavoriteLocation';
import { locationsStore } from '@/features/planner/public/locations/locationsStore';
import { departuresStore, type FavoriteStop } from './departuresStore';

/** Older versions kept favourite stops apart from favourite places. What can't be looked up now waits for the next start. */
export async function migrateCombineExistingFavorites(injector: Injector): Promise<void> {
  const { dispatch, getState } = injector.resolve(initializeStore);
  const locations = injector.resolve(locationsStore).actions;
  const departures = injector.resolve(departuresStore).actions;

  await dispatch(locations.migrateFavoritesToIncludeStopCode());
  await dispatch(departures.migrateStopsToIncludeLocations());
  const { favoriteStops } = getState().departures;
  dispatch(locations.addFavoriteStops(favoriteStops));

  const finished = favoriteStops.filter((stop) => isFinished(stop, getState().locations.favorites));
  if (finished.length === 0) return;
  // A stop leaves its old list only when it is safe in the new one.
  await injector.resolve(Persistor).flush('locations');
  console.log(
    `Migrating, removing ${finished.length} stop(s) from the departuresStore (that have been moved to the locationsStore)`,
  );
  for (const { stopCode } of finished) dispatch(departures.removeFavoriteStop(stopCode));
}

function isFinished({ stopCode, location }: FavoriteStop, favorites: FavoriteJourneyAdviceLocation[]): boolean {
  if (location === null) return true;
  return favorites.some(
    (favorite) => favorite.stopCode === stopCode || (!!location?.id && favorite.id === location.id),
  );
}
