import { createSlice } from '@reduxjs/toolkit';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import { plainStorage } from '@/platform/storage/plainStorage';

interface OnboardingState {
  hasOnboarded: boolean;
}

declare module '@/app/store/RootState' {
  interface RootState {
    onboarding: Persisted<OnboardingState>;
  }
}

/** Whether the traveller has been through the first-run onboarding. */
export function onboardingStore() {
  const initialState: OnboardingState = { hasOnboarded: false };

  const slice = createSlice({
    name: 'onboarding',
    initialState,
    reducers: {
      setHasOnboarded(state) {
        state.hasOnboarded = true;
      },
      resetHasOnboarded(state) {
        state.hasOnboarded = false;
      },
    },
  });

  const onboardAgain = (stored: object) => ({ ...stored, ...initialState });
  const persistence = {
    key: '@veluno-redux/onboarding',
    storage: plainStorage,
    version: 2,
    migrations: { 1: onboardAgain, 2: onboardAgain },
  };
  return { ...slice, reducer: persistReducer(persistence, slice.reducer) };
}
