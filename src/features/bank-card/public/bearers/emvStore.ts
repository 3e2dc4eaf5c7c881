/*
 * Keeps the linked cards in a Redux slice and ties that slice to encrypted storage. Actions change
 * the list in memory, selectors read it under the emv key of the root state, and persistReducer
 * wraps the reducer with a transform between Bearer objects and plain values. A card is known by
 * its xBot throughout, so the list must never hold the same one twice.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type ListTransform, type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';
import { Bearer, type BearerColor, type BearerType, type PlainBearer } from './Bearer';

interface EmvState {
  /** In the order in which they were linked. */
  bearers: Bearer[];
}

interface BearerUpdate {
  xBot: string;
  newName: string;
  newType: BearerType;
  newColor: BearerColor;
}

/**
 * Merges the slice into the shared RootState type, so that the selectors below can read state.emv
 * with its type.
 */
declare module '@/app/store/RootState' {
  interface RootState {
    emv: Persisted<EmvState>;
  }
}

const bearersTransform: ListTransform<Bearer, PlainBearer> = {
  key: 'bearers',
  // An invalid date has no ISO text and is stored as null; on the way back it becomes an invalid
  // date again.
  store: (bearer) => ({ ...bearer, addedDate: bearer.addedDate.toISO() }),
  restore: Bearer.dangerouslyFromPlain,
};

/** The bank cards that the traveller has linked. An action that can't be carried out fails its dispatch. */
export function emvStore() {
  const initialState: EmvState = { bearers: [] };

  const slice = createSlice({
    name: 'emv',
    initialState,
    reducers: {
      addBearer(state, { payload }: PayloadAction<Bearer | PlainBearer>) {
        // EmvStoreWrapper dispatches this action outside its try, so a duplicate fails without the
        // rollback, which would remove the card that was already there.
        if (state.bearers.some(({ xBot }) => xBot === payload.xBot)) {
          throw new Error('Bearer with this id already exists');
        }
        state.bearers.push(Bearer.dangerouslyFromPlain(payload));
      },
      removeBearer(state, { payload }: PayloadAction<string>) {
        state.bearers = state.bearers.filter(({ xBot }) => xBot !== payload);
      },
      updateBearer(state, { payload: { xBot, newName, newType, newColor } }: PayloadAction<BearerUpdate>) {
        // An unknown id gives place -1, and reading that index gives undefined, which the check
        // below turns into an error.
        const place = state.bearers.findIndex((bearer) => bearer.xBot === xBot);
        const stored = state.bearers[place];
        if (!stored) throw new Error('Cannot update, there is no bearer currently saved with this id');
        // Bearer's fields are readonly, so an edit puts a new object in the same place. That keeps
        // the order, and the original addedDate is carried over.
        state.bearers[place] = new Bearer(xBot, newName, newType, newColor, stored.addedDate);
      },
      clearStore(state) {
        state.bearers = [];
      },
    },
  });

  const selectors = {
    getAllBearers: (state: RootState) => state.emv.bearers,
    getBearerByXBot: (xBot: string) => (state: RootState) => state.emv.bearers.find((bearer) => bearer.xBot === xBot),
  };

  const persistence = {
    key: '@veluno-redux/emv',
    storage: encryptedStorage,
    version: 1,
    migrations: { 1: (stored: object) => ({ ...stored, ...initialState }) },
    transforms: [bearersTransform],
    idFields: { bearers: 'xBot' },
  };
  return { actions: slice.actions, selectors, reducer: persistReducer(persistence, slice.reducer) };
}
