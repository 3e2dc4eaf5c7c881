import { createSlice } from '@reduxjs/toolkit';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { plainStorage } from '@/platform/storage/plainStorage';

interface WaitState {
  /** How often the traveller has opened the page through the offer. */
  clicked: number;
  /** The traveller has closed the offer with its cross. */
  removed: boolean;
}

declare module '@/app/store/RootState' {
  interface RootState {
    wait: Persisted<WaitState>;
  }
}

const mostOpenings = 3;

/** Whether the traveller is still to be offered Wait's magazine articles. */
export function waitStore() {
  const initialState: WaitState = { clicked: 0, removed: false };

  const slice = createSlice({
    name: 'wait',
    initialState,
    reducers: {
      clicked(state) {
        state.clicked += 1;
      },
      clickedRemove(state) {
        state.removed = true;
      },
      reset: () => initialState,
    },
  });

  const persistence = {
    key: '@veluno-redux/wait',
    storage: plainStorage,
    version: 1,
    migrations: { 1: (stored: object) => ({ ...stored, ...initialState }) },
  };

  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: slice.actions,
    selectors: {
      showCta: ({ wait }: RootState) => wait.clicked < mostOpenings && !wait.removed,
      clicked: ({ wait }: RootState) => wait.clicked,
      removed: ({ wait }: RootState) => wait.removed,
    },
  };
}
