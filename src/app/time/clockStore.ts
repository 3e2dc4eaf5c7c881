import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import { plainStorage } from '@/platform/storage/plainStorage';

interface ClockState {
  /** How far the gateway's clock is ahead of the phone's. */
  aheadMillis: number;
}

declare module '@/app/store/RootState' {
  interface RootState {
    clock: Persisted<ClockState>;
  }
}

/** Kept for a start without a connection. */
export function clockStore() {
  const initialState: ClockState = { aheadMillis: 0 };

  const slice = createSlice({
    name: 'clock',
    initialState,
    reducers: {
      setDifference(state, { payload }: PayloadAction<number>) {
        state.aheadMillis = payload;
      },
    },
  });

  const persistence = { key: '@veluno-redux/clock', storage: plainStorage, version: 1, migrations: {} };
  return { ...slice, reducer: persistReducer(persistence, slice.reducer) };
}
