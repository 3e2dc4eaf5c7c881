/*
 * Keeps the traveller's route alert choices in a persisted slice of the store. Screens dispatch
 * its actions and read its state, and the push topics are derived from that same state, so a
 * change here also changes what the device is subscribed to. The main switch is separate from the
 * choices, which survive switching alerts off.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { onlyUnique } from '@/app/lists/lists';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import type { Dayslot } from '@/app/travel-information/slots';
import { plainStorage } from '@/platform/storage/plainStorage';

export interface PingelState {
  notify: boolean;
  days: Dayslot[];
  timeslots: string[];
  /** By their internal names. */
  lines: string[];
  /** For the developer tools. */
  testTopic: boolean;
}

/**
 * Makes the slice known to the type of the whole state, including the `_persist` field that tells
 * whether it has been restored.
 */
declare module '@/app/store/RootState' {
  interface RootState {
    pingel: Persisted<PingelState>;
  }
}

/** Route alerts: on which lines, days and parts of the day the traveller wants to hear of disruptions. */
export function pingelStore() {
  // The working days are chosen beforehand, but without a line and a time slot `usesRouteAlerts`
  // stays false, even with alerts switched on.
  const initialState: PingelState = {
    notify: false,
    days: ['monday', 'tuesday', 'wednesday', 'thursday', 'friday'],
    timeslots: [],
    lines: [],
    testTopic: false,
  };

  const slice = createSlice({
    name: 'pingel',
    initialState,
    reducers: {
      setEnable(state, { payload }: PayloadAction<boolean>) {
        state.notify = payload;
      },
      setDay(state, { payload }: PayloadAction<{ day: Dayslot; value: boolean }>) {
        state.days = setEntry(state.days, payload.day, payload.value);
      },
      setTimeslot(state, { payload }: PayloadAction<{ timeslot: string; value: boolean }>) {
        state.timeslots = setEntry(state.timeslots, payload.timeslot, payload.value);
      },
      setLine(state, { payload }: PayloadAction<{ line: string; value: boolean }>) {
        state.lines = setEntry(state.lines, payload.line, payload.value);
      },
      addLines(state, { payload }: PayloadAction<string[]>) {
        // Adding `['14', '2']` to `['14']` gives `['14', '2']`, so a line that was already chosen
        // yields no second topic.
        state.lines = [...state.lines, ...payload].filter(onlyUnique);
      },
      removeLines(state, { payload }: PayloadAction<string[]>) {
        state.lines = state.lines.filter((line) => !payload.includes(line));
      },
      setTestTopic(state, { payload }: PayloadAction<boolean>) {
        state.testTopic = payload;
      },
    },
  });

  const selectors = {
    isEnabled: (state: RootState) => state.pingel.notify,
    getLines: (state: RootState) => state.pingel.lines,
    getTimeslots: (state: RootState) => state.pingel.timeslots,
    // Days don't count here: with alerts on, one line and one time slot it is true, even if no day
    // is chosen.
    usesRouteAlerts: ({ pingel }: RootState) => pingel.notify && pingel.lines.length > 0 && pingel.timeslots.length > 0,
  };

  const persistence = {
    key: '@veluno-redux/pingel',
    storage: plainStorage,
    version: 1,
    migrations: { 1: (stored: object) => ({ ...stored, ...initialState }) },
  };
  return { actions: slice.actions, selectors, reducer: persistReducer(persistence, slice.reducer) };
}

/**
 * Makes a new list either way. A chosen entry goes to the end, so the order is that of choosing;
 * taking one away removes all entries equal to it.
 */
function setEntry<Entry>(list: Entry[], entry: Entry, isChosen: boolean): Entry[] {
  return isChosen ? [...list, entry] : list.filter((other) => other !== entry);
}
