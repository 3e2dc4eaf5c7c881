/*
 * Holds the switches for Trevvo and its dashboard card, with the outcome of the prerequisite
 * check, in a persisted slice. The refresh thunk gathers four answers, and the reducers mark its
 * start, store its success or flag its failure. Selectors hand out the switches and the check
 * separately. Turning Trevvo on doesn't start a check: that takes a dispatch of the refresh.
 */
import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { hasLocationPermission } from '@/app/location/locationPermission';
import { createAppThunk } from '@/app/store/createAppThunk';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { toPlainError } from '@/app/store/toPlainError';
import { plainStorage } from '@/platform/storage/plainStorage';
import { hasMotionOrActivityPermission, hasNotificationsPermission } from './trevvoPermissions';
import { VibeSdk } from './VibeSdk';

/** The four answers are those of the last check that succeeded. */
export interface TrevvoPrerequisites {
  /**
   * No case of the slice leaves this flag and the error flag true together.
   */
  isRefreshingPrerequisites: boolean;
  hasErrorRefreshingPrerequisites: boolean;
  hasActiveSignIn: boolean;
  hasLocationPermission: boolean;
  hasMotionOrActivityPermission: boolean;
  hasNotificationsPermission: boolean;
}

interface VoveVudaState extends TrevvoPrerequisites {
  trevvoEnabled: boolean;
  showOnDashboard: boolean;
}

declare module '@/app/store/RootState' {
  interface RootState {
    voveVuda: Persisted<VoveVudaState>;
  }
}

/**
 * Kept apart from `unchecked`, as each migration below adds one of the two groups.
 */
const switchedOff = { trevvoEnabled: false, showOnDashboard: false };
const unchecked: TrevvoPrerequisites = {
  isRefreshingPrerequisites: false,
  hasErrorRefreshingPrerequisites: false,
  hasActiveSignIn: false,
  hasLocationPermission: false,
  hasMotionOrActivityPermission: false,
  hasNotificationsPermission: false,
};

/** Trevvo, the travel assistant: whether it is on, and whether it has what it needs. */
export function voveVudaStore() {
  // The error is logged first, then made plain, since a Redux action should carry only
  // serializable values.
  const refreshTrevvoPrerequisites = createAppThunk('voveVuda/refreshTrevvoPrerequisites', (_, thunk) =>
    checkPrerequisites().catch((error) => {
      console.error('Encountered a problem refreshing trevvo prerequisites', error);
      return thunk.rejectWithValue(toPlainError(error));
    }),
  );

  const slice = createSlice({
    name: 'voveVuda',
    initialState: { ...switchedOff, ...unchecked },
    reducers: {
      setTrevvo(state, { payload }: PayloadAction<boolean>) {
        state.trevvoEnabled = payload;
      },
      toggleTrevvo(state) {
        state.trevvoEnabled = !state.trevvoEnabled;
      },
      toggleShowOnDashboard(state) {
        state.showOnDashboard = !state.showOnDashboard;
      },
    },
    // On success `unchecked` clears both flags, and then the payload sets the four answers. In the
    // reverse order every answer would end up `false`. The switches come through from `state`.
    extraReducers: (builder) =>
      builder
        .addCase(refreshTrevvoPrerequisites.pending, (state) => {
          // The earlier answers stay during the check, so a reader needs this flag to know that
          // they are being renewed.
          state.isRefreshingPrerequisites = true;
          state.hasErrorRefreshingPrerequisites = false;
        })
        .addCase(refreshTrevvoPrerequisites.fulfilled, (state, { payload }) => ({ ...state, ...unchecked, ...payload }))
        .addCase(refreshTrevvoPrerequisites.rejected, (state) => {
          state.isRefreshingPrerequisites = false;
          state.hasErrorRefreshingPrerequisites = true;
        }),
  });

  const persistence = {
    key: '@veluno-redux/voveVuda',
    storage: plainStorage,
    version: 2,
    migrations: {
      // Each step overwrites its own group with the starting values. A state stored at version 1
      // needs only the second step, which leaves the switches alone.
      1: (stored: object) => ({ ...stored, ...switchedOff }),
      2: (stored: object) => ({ ...stored, ...unchecked }),
    },
  };

  // `prerequisites` lifts out the switches and the persistence record and gives the rest, so a new
  // field of `VoveVudaState` has to be lifted out there too. It is memoized because the rest is a
  // new object at each run, which would otherwise redraw its users after every change in the
  // store.
  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: { ...slice.actions, refreshTrevvoPrerequisites },
    selectors: {
      trevvoEnabled: (state: RootState) => state.voveVuda.trevvoEnabled,
      showOnDashboard: (state: RootState) => state.voveVuda.showOnDashboard,
      prerequisites: createSelector(
        (state: RootState) => state.voveVuda,
        ({ trevvoEnabled, showOnDashboard, _persist, ...checked }): TrevvoPrerequisites => checked,
      ),
    },
  };
}

/**
 * The checks run one after another in this order. The first to throw ends the run, and then none
 * of the answers is stored.
 */
async function checkPrerequisites() {
  console.debug('Checking Trevvo prerequisites...');
  return {
    hasLocationPermission: await hasLocationPermission(),
    hasMotionOrActivityPermission: await hasMotionOrActivityPermission(),
    hasNotificationsPermission: await hasNotificationsPermission(),
    hasActiveSignIn: await VibeSdk.auth.isRegistered(),
  };
}
