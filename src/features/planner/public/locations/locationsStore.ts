/*
 * Keeps the recently used places and the favourites in a persisted Redux slice, and hands out its
 * reducer, actions and selectors. Places are told apart by `placeId`. Each reducer that adds to
 * either list also takes favourites out of the recents, so that a place isn't offered twice. Stop
 * codes arrive in two ways: with the stops given to `addFavoriteStops`, or from an asynchronous
 * lookup whose result is merged into the favourites that exist when it ends. Data stored in older
 * forms passes through the migrations.
 */
import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { notEmpty, onlyUniqueOrEmptyProp, onlyUniqueProp } from '@/app/lists/lists';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { plainStorage } from '@/platform/storage/plainStorage';
import { placeId } from '../places/placeId';
import type { FavoriteJourneyAdviceLocation, FavoriteLocationType } from './FavoriteLocation';
import { migrateLocationsToIncludeStopCodes } from './migrateLocationsToIncludeStopCodes';
import {
  type FavoriteStaticLocation,
  migrateFavoriteStaticLocationsToFavoriteJourneyAdviceLocations,
  migrateStaticLocationToJourneyAdviceLocation,
  type StaticLocation,
} from './storedLocations';

interface LocationsState {
  /** Newest first. */
  recent: JourneyAdviceLocation[];
  /** In the traveller's own order. */
  favorites: FavoriteJourneyAdviceLocation[];
}

interface FavoriteStop {
  stopCode: string;
  location?: JourneyAdviceLocation | null;
}

/**
 * The selectors and the thunk read `state.locations`, so the reducer must be mounted under that
 * name.
 */
declare module '@/app/store/RootState' {
  interface RootState {
    locations: Persisted<LocationsState>;
  }
}

const maximumRecents = 20;

/** The places that the traveller has used lately, and those that they keep. The ids are those of `placeId`. */
export function locationsStore() {
  const initialState: LocationsState = { recent: [], favorites: [] };

  const migrateFavoritesToIncludeStopCode = createAsyncThunk(
    'locations/migrateFavoritesToIncludeStopCode',
    (_: undefined, { getState }) => migrateLocationsToIncludeStopCodes((getState() as RootState).locations.favorites),
  );

  const slice = createSlice({
    name: 'locations',
    initialState,
    reducers: {
      addRecentLocation(state, { payload }: PayloadAction<JourneyAdviceLocation>) {
        // The newest goes first and the first of equal ids is kept, so a place used again moves to
        // the front. Favourites leave before the cut, or they would take up some of the twenty.
        state.recent = [payload, ...state.recent].filter(onlyUniqueProp(placeId));
        dropFavoritesFromRecents(state);
        state.recent = state.recent.slice(0, maximumRecents);
      },
      addFavorite(state, { payload }: PayloadAction<FavoriteJourneyAdviceLocation>) {
        // Appended at the end, so of two with the same id the existing favourite stays as it was.
        state.favorites = [...state.favorites, payload].filter(onlyUniqueProp(placeId));
        dropFavoritesFromRecents(state);
      },
      updateFavorite(
        state,
        { payload }: PayloadAction<{ favoriteId: string; newName: string; newFavoriteType?: FavoriteLocationType }>,
      ) {
        for (const favorite of state.favorites.filter((other) => placeId(other) === payload.favoriteId)) {
          favorite.displayName = payload.newName;
          // Without a new type the old one is cleared.
          favorite.favoriteType = payload.newFavoriteType;
        }
      },
      removeFavorite(state, { payload }: PayloadAction<{ id: string }>) {
        state.favorites = state.favorites.filter((favorite) => placeId(favorite) !== payload.id);
      },
      // Takes the list as given, order included; it is up to the caller that each place is in it
      // once.
      overrideFavorites(state, { payload }: PayloadAction<FavoriteJourneyAdviceLocation[]>) {
        state.favorites = payload;
        dropFavoritesFromRecents(state);
      },
      addFavoriteStops(state, { payload }: PayloadAction<FavoriteStop[]>) {
        const added = payload.map(toFavorite).filter(notEmpty);
        if (added.length === 0) return;
        // Must come before the filters: a stop at the place of a favourite is dropped there by id,
        // and its code with it.
        completeStopCodes(state.favorites, added);
        const favorites = [...state.favorites, ...added]
          .filter(onlyUniqueProp(placeId))
          .filter(onlyUniqueOrEmptyProp(({ stopCode }) => stopCode));
        // Counted before the assignment, after which the difference would be 0.
        reportChange(favorites.length - state.favorites.length);
        state.favorites = favorites;
        dropFavoritesFromRecents(state);
      },
    },
    extraReducers: (builder) =>
      builder
        .addCase(migrateFavoritesToIncludeStopCode.fulfilled, (state, { payload }) => {
          // The traveller may have changed the favourites while the codes were looked up.
          for (const favorite of state.favorites.filter(({ stopCode }) => stopCode === undefined)) {
            // Null is taken over and ends the search for this place; a favourite absent from the
            // result stays undefined, so that a later run can still look it up.
            favorite.stopCode = payload.find((other) => placeId(other) === placeId(favorite))?.stopCode;
          }
        })
        .addCase(migrateFavoritesToIncludeStopCode.rejected, (_, action) => {
          // The favourites are left as they were, so the missing codes are still undefined for a
          // next run.
          console.warn(
            'Could not complete migration of locations in locationsStore (adding stopCodes); will be retried on next app reboot',
            JSON.stringify(action),
          );
        }),
  });

  const persistence = {
    key: '@veluno-redux/locations',
    storage: plainStorage,
    version: 2,
    migrations: {
      // The initial state is spread last, so both lists start empty whatever was stored.
      1: (stored: object) => ({ ...stored, ...initialState }),
      2: (stored: { recent: StaticLocation[]; favorites: FavoriteStaticLocation[] }) => ({
        ...stored,
        recent: stored.recent.map(migrateStaticLocationToJourneyAdviceLocation).filter(notEmpty),
        favorites: migrateFavoriteStaticLocationsToFavoriteJourneyAdviceLocations(stored.favorites),
      }),
    },
  };

  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: { ...slice.actions, migrateFavoritesToIncludeStopCode },
    selectors: {
      getRecentLocations: (state: RootState) => state.locations.recent,
      getFavoriteLocations: (state: RootState) => state.locations.favorites,
      // Takes an id as made by `placeId`, and gives undefined when no favourite has it.
      getFavorite: (id: string) => (state: RootState) =>
        state.locations.favorites.find((favorite) => placeId(favorite) === id),
      isFavorite: (id: string) => (state: RootState) =>
        state.locations.favorites.some((favorite) => placeId(favorite) === id),
    },
  };
}

/** A favourite that lacks its stop code takes that of the stop at the same place, or the stop would be lost. */
function completeStopCodes(favorites: FavoriteJourneyAdviceLocation[], stops: FavoriteJourneyAdviceLocation[]): void {
  // A code that a favourite already has is not given out again, or two favourites would share it
  // and one would be dropped as a double.
  for (const stop of stops.filter(({ stopCode }) => !favorites.some((other) => other.stopCode === stopCode))) {
    const favorite = favorites.find((other) => placeId(other) === placeId(stop));
    if (favorite) favorite.stopCode ??= stop.stopCode;
  }
}

function dropFavoritesFromRecents(state: LocationsState): void {
  const favorites = new Set(state.favorites.map(placeId));
  state.recent = state.recent.filter((location) => !favorites.has(placeId(location)));
}

function toFavorite({ stopCode, location }: FavoriteStop): FavoriteJourneyAdviceLocation | undefined {
  // A stop without a location cannot become a favourite, and `addFavoriteStops` filters the
  // undefined out.
  if (!location) return undefined;
  return { ...location, favoriteType: location.type === 'Station' ? 'Station' : 'Stop', stopCode };
}

function reportChange(difference: number): void {
  if (difference > 0) console.log(`Migrating, adding ${difference} departure stop(s) to locationsStore`);
  if (difference < 0) console.warn(`Migrating, removing ${difference} stop(s) from locationsStore`);
}
