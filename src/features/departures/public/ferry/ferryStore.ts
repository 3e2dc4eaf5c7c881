/*
 * Builds the Redux slice that remembers one choice of ferry, and hands out its persisted reducer,
 * its actions and its selectors. Each of the two set actions clears the other field, so a stop and
 * a line never stand side by side. The selectors read `state.ferry`, so the reducer has to be
 * mounted under that key.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import type { Direction, TimeTableLine } from '@/app/travel-information/line';
import { plainStorage } from '@/platform/storage/plainStorage';
import { getOtherDirection } from '../getOtherDirection';

export interface FerryStop {
  stopCode: string;
  stopName: string;
}

export interface FerryLine {
  line: TimeTableLine;
  direction: Direction;
}

/** At most one of the two is set. */
interface FerryState {
  departureStop: FerryStop | null;
  line: FerryLine | null;
}

declare module '@/app/store/RootState' {
  interface RootState {
    ferry: Persisted<FerryState>;
  }
}

/** The ferry that the dashboard counts down to: all that leave from one stop, or one line in one direction. */
export function ferryStore() {
  const initialState: FerryState = { departureStop: null, line: null };

  const slice = createSlice({
    name: 'ferry',
    initialState,
    reducers: {
      setDeparturePoint(state, { payload }: PayloadAction<FerryStop>) {
        state.departureStop = payload;
        state.line = null;
      },
      setLine(state, { payload }: PayloadAction<FerryLine>) {
        state.line = payload;
        state.departureStop = null;
      },
      // Without a chosen line nothing changes. Writing to the draft is fine here, as Immer turns
      // it into a new state.
      switchLineDirection({ line }) {
        if (line) line.direction = getOtherDirection(line.direction);
      },
    },
  });

  const persistence = {
    key: '@veluno-redux/ferry',
    storage: plainStorage,
    version: 2,
    migrations: {
      // The initial state is spread last, so its nulls win over a stored stop and line, while
      // other stored keys stay.
      1: (stored: object) => ({ ...stored, ...initialState }),
      // Keeps a stored stop but cuts it down to its code and name; the line goes back to null.
      2: ({ departureStop: stop, ...stored }: Partial<FerryState>) => ({
        ...stored,
        ...initialState,
        departureStop: stop ? { stopCode: stop.stopCode, stopName: stop.stopName } : null,
      }),
    },
  };

  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: slice.actions,
    selectors: {
      getDepartureStop: (state: RootState) => state.ferry.departureStop,
      getLine: (state: RootState) => state.ferry.line,
    },
  };
}
