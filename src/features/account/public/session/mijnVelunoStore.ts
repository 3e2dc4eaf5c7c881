/*
 * Defines the Redux slice that holds the customer's tokens, first name and push topic, and keeps
 * it in encrypted storage. Reducers change the state in memory, and the persisting reducer around
 * them ties it to storage under its own key. Views read through the selectors, and services go
 * through MijnVelunoStoreWrapper. Tokens, name and topic are cleared by separate actions, so
 * ending a session takes all three.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';

export interface MijnVelunoTokens {
  token?: string;
  refreshToken?: string;
  /** Logs the customer in to the account site. */
  webViewToken?: string;
}

interface MijnVelunoState extends MijnVelunoTokens {
  /** The push topic of the customer's travel-cost notifications; the device is subscribed while it is set. */
  travelCostTopic?: string;
  userFirstName?: string;
}

/**
 * Adds this slice to the type of the whole state from here, so the central store needs no
 * knowledge of it. The property must bear the same name as the slice.
 */
declare module '@/app/store/RootState' {
  interface RootState {
    mijnVeluno: Persisted<MijnVelunoState>;
  }
}

/**
 * One token without the other does not count as a session, the same rule as in
 * MijnVelunoSession.isLoggedIn.
 */
export function hasAccountSession({ mijnVeluno }: RootState): boolean {
  return Boolean(mijnVeluno.token && mijnVeluno.refreshToken);
}

/** The session of the customer who is logged in. */
export function mijnVelunoStore() {
  // Every field starts absent, which means that nobody is logged in.
  const initialState: MijnVelunoState = {};

  const slice = createSlice({
    name: 'mijnVeluno',
    initialState,
    reducers: {
      // This and the next two reducers replace one token and leave the others as they are.
      setToken(state, { payload }: PayloadAction<string>) {
        state.token = payload;
      },
      setRefreshToken(state, { payload }: PayloadAction<string>) {
        state.refreshToken = payload;
      },
      setWebViewToken(state, { payload }: PayloadAction<string>) {
        state.webViewToken = payload;
      },
      // Overwrites all three, also with undefined, so tokens of an earlier login can't linger
      // beside new ones.
      setTokens(state, { payload }: PayloadAction<MijnVelunoTokens>) {
        state.token = payload.token;
        state.refreshToken = payload.refreshToken;
        state.webViewToken = payload.webViewToken;
      },
      setUserFirstName(state, { payload }: PayloadAction<string | undefined>) {
        state.userFirstName = payload;
      },
      // Touches the tokens only. The topic in particular stays, and with it the device's
      // subscription, until clearTravelCostTopic runs.
      clearTokens(state) {
        state.token = undefined;
        state.refreshToken = undefined;
        state.webViewToken = undefined;
      },
      setTravelCostTopic(state, { payload }: PayloadAction<string>) {
        state.travelCostTopic = payload;
      },
      clearTravelCostTopic(state) {
        state.travelCostTopic = undefined;
      },
      clearUserFirstName(state) {
        state.userFirstName = undefined;
      },
    },
  });

  // The migration to version 1 ignores the state it is given and starts empty, so the customer has
  // to log in again after it.
  const persistence = {
    key: '@veluno-redux/mijnVeluno',
    storage: encryptedStorage,
    version: 1,
    migrations: { 1: () => initialState },
  };

  // The spread comes first, so that the persisting reducer and the selectors below replace those
  // of the slice.
  return {
    ...slice,
    reducer: persistReducer(persistence, slice.reducer),
    selectors: {
      // These selectors take the whole state, not just that of the slice.
      token: (state: RootState) => state.mijnVeluno.token,
      refreshToken: (state: RootState) => state.mijnVeluno.refreshToken,
      webViewToken: (state: RootState) => state.mijnVeluno.webViewToken,
      travelCostTopic: (state: RootState) => state.mijnVeluno.travelCostTopic,
      userFirstName: (state: RootState) => state.mijnVeluno.userFirstName,
    },
  };
}
