/*
 * Builds the slice that holds the traveller's accessibility settings, wrapped in a persisting
 * reducer. Actions change the state, and the selectors read it back from the root state. Resolve
 * this function through the injector, as the hooks and the store wrapper do, so that all work with
 * what it provides.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';
import { type AccessibilityProfile, initialAccessibilityProfile } from './AccessibilityProfile';

interface StopwiseState {
  isEnabled: boolean;
  profile: AccessibilityProfile;
}

/**
 * A union with one member per setting, which ties the value to its setting: `neededWidth` with 70
 * compiles, `neededWidth` with true doesn't.
 */
export type ProfileSetting = {
  [Setting in keyof AccessibilityProfile]: { setting: Setting; value: AccessibilityProfile[Setting] };
}[keyof AccessibilityProfile];

declare module '@/app/store/RootState' {
  interface RootState {
    stopwise: Persisted<StopwiseState>;
  }
}

/** Whether quays are rated for the traveller, and for what needs. It tells of their health, so it is stored encrypted. */
export function stopwiseStore() {
  // The profile is copied, so the state doesn't share an object with the exported constant.
  const initialState: StopwiseState = { isEnabled: false, profile: { ...initialAccessibilityProfile } };

  const slice = createSlice({
    name: 'stopwise',
    initialState,
    reducers: {
      setIsEnabled(state, { payload }: PayloadAction<boolean>) {
        state.isEnabled = payload;
      },
      // Changes one setting and keeps the rest, so choosing another `mobilityAid` this way leaves
      // the widths and heights as they were.
      setProfileSetting(state, { payload }: PayloadAction<ProfileSetting>) {
        state.profile = { ...state.profile, [payload.setting]: payload.value };
      },
      setProfile(state, { payload }: PayloadAction<AccessibilityProfile>) {
        state.profile = { ...payload };
      },
    },
  });

  const persistence = {
    key: '@veluno-redux/stopwise',
    storage: encryptedStorage,
    version: 1,
    migrations: { 1: (stored: object) => ({ ...stored, ...initialState }) },
  };

  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: slice.actions,
    selectors: {
      // The selectors take the root state, so the reducer must be mounted under the key
      // `stopwise`.
      isEnabled: (state: RootState) => state.stopwise.isEnabled,
      profile: (state: RootState) => state.stopwise.profile,
    },
  };
}
