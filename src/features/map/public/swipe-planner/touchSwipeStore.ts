/*
 * Keeps the tiles of the swipe planner in a persisted Redux slice: the catalogue, the traveller's
 * own tiles and those chosen for the board. A refresh runs through a thunk that skips a recent
 * catalogue and otherwise hands the tiles with their time of arrival to the slice, which then
 * fills the board or updates it. The actions that can take a tile out of sight are wrapped, so
 * that its photo is cleaned up afterwards.
 */
import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import { groupBy } from '@/app/lists/lists';
import type { Injector } from '@/app/registry/Injector';
import { createAppThunk } from '@/app/store/createAppThunk';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { toPlainError } from '@/app/store/toPlainError';
import { toMillis } from '@/app/time/toMillis';
import { i18n } from '@/localisation/v1/i18n';
import { plainStorage } from '@/platform/storage/plainStorage';
import { PoiService } from '../pois/PoiService';
import { getName, type TouchSwipePoi } from '../pois/TouchSwipePoi';
import { withPhotoCleanUp } from './withPhotoCleanUp';

interface TouchSwipeState {
  /** Whether the traveller has ever planned a journey by a swipe. */
  hadSwipeDemo: boolean;
  /** The board, slot by slot, without gaps. */
  selectedPOIs: TouchSwipePoi[];
  /** The catalogue of the CMS. */
  allPOIs: TouchSwipePoi[];
  /**
   * The board keeps its tiles apart from this list, so removing one here leaves a slot that shows
   * it as it is.
   */
  ownPOIs: TouchSwipePoi[];
  /** When the catalogue last came, in milliseconds since the epoch. */
  lastUpdate?: number;
}

/**
 * Merges the slice into the app-wide state type, which is what lets the thunk and the selectors
 * read touchSwipe with its type.
 */
declare module '@/app/store/RootState' {
  interface RootState {
    touchSwipe: Persisted<TouchSwipeState>;
  }
}

const slotCount = 10;
const freshMillis = toMillis({ hour: 1 });
const initialState: TouchSwipeState = { hadSwipeDemo: false, selectedPOIs: [], allPOIs: [], ownPOIs: [] };

const persistence = {
  key: '@veluno-redux/touchSwipe',
  storage: plainStorage,
  version: 1,
  migrations: { 1: (stored: object) => ({ ...stored, ...initialState }) },
  idFields: { selectedPOIs: 'key', allPOIs: 'key', ownPOIs: 'key' },
};

/** The tiles of the swipe planner. The photo of an own tile lasts as long as a tile shows it. */
export function touchSwipeStore(injector: Injector) {
  const poiService = injector.resolve(PoiService);

  // Ends in one of three ways: 'up-to-date' without a call, the tiles with their time, or a
  // rejection that carries a plain error. No reducer here handles the rejection, so the old tiles
  // and the old time stay and the next dispatch tries again.
  const updatePois = createAppThunk('touchSwipe/updatePois', async (_: undefined, { getState, rejectWithValue }) => {
    if (isFresh(getState().touchSwipe.lastUpdate)) return 'up-to-date' as const;
    try {
      // The time is read after the await, so the hour counts from the answer and not from the
      // request.
      return { pois: await poiService.getTouchSwipePois(), time: DateTime.now().toMillis() };
    } catch (error) {
      return rejectWithValue(toPlainError(error));
    }
  });

  const slice = createSlice({
    name: 'touchSwipe',
    initialState,
    reducers: {
      setHadSwipeDemo(state) {
        state.hadSwipeDemo = true;
      },
      resetHadSwipeDemo(state) {
        state.hadSwipeDemo = false;
      },
      setOwnPOI(state, { payload }: PayloadAction<{ poi: TouchSwipePoi }>) {
        state.ownPOIs.push(payload.poi);
      },
      removeOwnPOI(state, { payload }: PayloadAction<{ poi: TouchSwipePoi }>) {
        state.ownPOIs = state.ownPOIs.filter(({ key }) => key !== payload.poi.key);
      },
      // An index past the end is pulled back to the first free slot: with two tiles on the board,
      // index 7 writes slot 2. Outside 0 to 9 nothing changes.
      setSelectedPOI(state, { payload: { index, poi } }: PayloadAction<{ index: number; poi: TouchSwipePoi }>) {
        if (index >= 0 && index < slotCount) state.selectedPOIs[Math.min(index, state.selectedPOIs.length)] = poi;
      },
    },
    extraReducers: (builder) =>
      builder.addCase(updatePois.fulfilled, (state, { payload }) => {
        // Leaving before the time is set keeps a skipped refresh from stretching the hour.
        if (payload === 'up-to-date') return;
        state.lastUpdate = payload.time;
        state.allPOIs = payload.pois;
        state.selectedPOIs = boardWith(payload.pois, state.selectedPOIs);
      }),
  });

  // The wrapped actions must come after the spread to replace the plain ones of the same name.
  // Dispatching them changes the state at once and gives a promise that settles after the photos
  // are dealt with.
  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: {
      ...slice.actions,
      removeOwnPOI: withPhotoCleanUp(injector, slice.actions.removeOwnPOI),
      setSelectedPOI: withPhotoCleanUp(injector, slice.actions.setSelectedPOI),
      updatePois,
    },
    selectors: {
      hadSwipeDemo: (state: RootState) => state.touchSwipe.hadSwipeDemo,
      selectedPOIs: (state: RootState) => state.touchSwipe.selectedPOIs,
      getOwnPOIs: (state: RootState) => state.touchSwipe.ownPOIs,
      allPOIsByCategory: createSelector(
        [(state: RootState) => state.touchSwipe.allPOIs, () => i18n.getLanguage()],
        groupByCategory,
      ),
    },
  };
}

/**
 * An age of exactly one hour is no longer fresh, and a catalogue that never came isn't either.
 */
function isFresh(lastUpdate: number | undefined): boolean {
  if (lastUpdate === undefined) return false;
  const age = DateTime.now().toMillis() - lastUpdate;
  // Below zero, the device's clock has been set back.
  return age >= 0 && age < freshMillis;
}

/** The editors fill an empty board; after that their changes only reach the tiles that are on it. */
function boardWith(catalogue: TouchSwipePoi[], board: TouchSwipePoi[]): TouchSwipePoi[] {
  // Order and number of the slots stay as they are. A tile whose key isn't in the catalogue, as
  // may be so for an own one, is kept as it was stored.
  if (board.length > 0) return board.map((tile) => catalogue.find(({ key }) => key === tile.key) ?? tile);
  // The filter makes a new array, so the sort leaves the catalogue's order alone. Positions 5, 0,
  // -1 and 2 come out as 0, 2, 5.
  return catalogue
    .filter(({ preloadPosition }) => preloadPosition >= 0)
    .sort((a, b) => a.preloadPosition - b.preloadPosition)
    .slice(0, slotCount);
}

/**
 * The language is an input of the selector, so a change of language sorts the names anew even if
 * the catalogue stays the same.
 */
function groupByCategory(catalogue: TouchSwipePoi[], language: string): Record<string, TouchSwipePoi[]> {
  // Sorting works in place, so it needs a copy: the catalogue belongs to the store.
  const byName = [...catalogue].sort((a, b) => getName(a).localeCompare(getName(b), language));
  return groupBy(byName, ({ category }) => category);
}
