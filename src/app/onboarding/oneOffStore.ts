import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import { plainStorage } from '@/platform/storage/plainStorage';

interface OneOffState {
  ripple: boolean;
  swipeButton: boolean;
}

declare module '@/app/store/RootState' {
  interface RootState {
    oneOff: Persisted<OneOffState>;
  }
}

/** Which one-time animations have played. */
export function oneOffStore() {
  const initialState: OneOffState = { ripple: false, swipeButton: false };

  const slice = createSlice({
    name: 'oneOff',
    initialState,
    reducers: {
      didTrigger(state, { payload }: PayloadAction<{ oneOffItem: keyof OneOffState }>) {
        state[payload.oneOffItem] = true;
      },
      resetAllTriggers: () => initialState,
    },
  });

  const persistence = {
    key: '@veluno-redux/oneOff',
    storage: plainStorage,
    version: 1,
    migrations: { 1: (stored: object) => ({ ...stored, ...initialState }) },
  };
  return { ...slice, reducer: persistReducer(persistence, slice.reducer) };
}
