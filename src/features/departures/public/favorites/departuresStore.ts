/*
 * Keeps the older favourite stops in a persisted slice and offers the two steps that empty it: a
 * thunk that looks up missing locations, and a reducer that removes a stop. The thunk reads the
 * list, waits for the lookups, and its fulfilled case merges the answers back by stopCode. One
 * failed lookup rejects the whole run and leaves the list as it was.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Log } from '@/app/log/Log';
import { createAppThunk } from '@/app/store/createAppThunk';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { findLocationByStopCode } from '@/features/planner/public/places/findLocationByStopCode';
import { plainStorage } from '@/platform/storage/plainStorage';

export interface FavoriteStop {
  stopCode: string;
  /** Absent: not looked up yet. Null: the location search doesn't know the stop. */
  location?: JourneyAdviceLocation | null;
}

interface DeparturesState {
  favoriteStops: FavoriteStop[];
}

/**
 * Merges the departures key into the app's state type, which is what lets getState().departures
 * above and below type-check.
 */
declare module '@/app/store/RootState' {
  interface RootState {
    departures: Persisted<DeparturesState>;
  }
}

/** The favourite stops of older versions of the app, until start-up has moved them to the favourite places. */
export function departuresStore() {
  const initialState: DeparturesState = { favoriteStops: [] };

  const migrateStopsToIncludeLocations = createAppThunk(
    'departures/migrateStopsToIncludeLocations',
    (_: undefined, { getState }) => migrateFavoriteStopsToIncludeLocations(getState().departures.favoriteStops),
  );

  const slice = createSlice({
    name: 'departures',
    initialState,
    reducers: {
      // Removes every entry with this code, so duplicates go together. An unknown code leaves the
      // entries as they were.
      removeFavoriteStop(state, { payload }: PayloadAction<string>) {
        state.favoriteStops = state.favoriteStops.filter(({ stopCode }) => stopCode !== payload);
      },
    },
    // Answers are matched by stopCode: a stop removed meanwhile doesn't come back, and one added
    // meanwhile has no answer and stays without a location. Null drops a stop, undefined keeps it.
    // With A and B in the list and B answered with null, only A remains, now with its location.
    extraReducers: (builder) =>
      builder
        .addCase(migrateStopsToIncludeLocations.fulfilled, (state, { payload }) => {
          // The list may have changed while the locations were looked up.
          state.favoriteStops = state.favoriteStops
            .map((stop) => payload.find(({ stopCode }) => stopCode === stop.stopCode) ?? stop)
            .filter(({ location }) => location !== null);
        })
        .addCase(migrateStopsToIncludeLocations.rejected, (_, action) => {
          console.warn(
            'Could not complete migration of stops in departuresStore (adding locations); will be retried on next app reboot',
            JSON.stringify(action),
          );
        }),
  });

  const persistence = {
    key: '@veluno-redux/departures',
    storage: plainStorage,
    version: 2,
    migrations: {
      // The initial state is spread last and wins over a stored favoriteStops, so the list comes
      // out empty.
      1: (stored: object) => ({ ...stored, ...initialState }),
      // Turns bare codes into objects: ['LV1007'] becomes [{ stopCode: 'LV1007' }]. The location
      // stays absent, which marks the stop for lookup.
      2: (stored: { favoriteStops: string[] }) => ({
        ...stored,
        favoriteStops: migrateStopCodesToFavoriteStops(stored.favoriteStops),
      }),
    },
    idFields: { favoriteStops: 'stopCode' },
  };

  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: { ...slice.actions, migrateStopsToIncludeLocations },
  };
}

function migrateStopCodesToFavoriteStops(stopCodes: string[]): FavoriteStop[] {
  return stopCodes.map((stopCode) => ({ stopCode }));
}

async function migrateFavoriteStopsToIncludeLocations(stops: FavoriteStop[]): Promise<FavoriteStop[]> {
  const count = stops.filter(({ location }) => location === undefined).length;
  if (count > 0) console.log(`Migrating ${count} favorite stop(s), fetching their locations...`);
  // The lookups run side by side and the answers keep the order of the list. Stops that have a
  // location, or null, pass through unasked, so a second run costs no requests for them.
  return Promise.all(stops.map((stop) => (stop.location === undefined ? withLocation(stop) : stop)));
}

async function withLocation({ stopCode }: FavoriteStop): Promise<FavoriteStop> {
  // A failure is not caught here: it must reject the thunk, so that a broken connection isn't
  // taken for an unknown stop and the stop isn't dropped.
  const location = await findLocationByStopCode(stopCode);
  if (!location) {
    Log.error(
      new Error('NotFound'),
      "No location was found for favorite stop with stopCode '{stopCode}' during migration; it will be removed",
      stopCode,
    );
  }
  return { stopCode, location };
}
