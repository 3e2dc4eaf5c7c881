import { createAction, type Reducer } from '@reduxjs/toolkit';
import type { KeyValueStorage } from '@/platform/storage/KeyValueStorage';
import type { IdFields } from './entryId';

export interface PersistConfig {
  /** The record's name in storage is "persist:" and this key. */
  key: string;
  storage: Omit<KeyValueStorage, 'clear'>;
  version: number;
  /** By the version that each leads to; they run in turn on a record of an older version. */
  migrations: Record<number, (stored: never) => object>;
  /** For lists whose entries are more than plain data. They run before the migrations. */
  transforms?: readonly ListTransform[];
  /** For lists whose entries have no `id`, such as `{ cards: 'xBot' }`. */
  idFields?: IdFields;
  /**
   * A record that can't be read is kept aside, and the slice starts anew. With this it is tried again at each start, and
   * joins the present state as soon as a version of the app can read it. `addMissingEntries` does that for lists.
   */
  takeInKeptAside?(present: never, keptAside: never, idFields?: IdFields): object;
  /** For how many milliseconds the app waits for the record before it opens without it. */
  timeout?: number;
  /** A write that fails is tried again in any case. */
  writeFailHandler?(error: unknown): void;
}

/**
 * Turns the entries of one list into plain data and back. An entry that fails stays in the record as it is, and
 * whoever wrote the transform logs why.
 */
export interface ListTransform<Entry = unknown, Stored = unknown> {
  /** The member of the state that holds the list. */
  key: string;
  store(entry: Entry): Stored;
  restore(stored: Stored): Entry;
}

export type Persisted<State> = State & {
  _persist: {
    version: number;
    /** True once the stored record has been read, or found absent. */
    rehydrated: boolean;
  };
};

export interface PersistedReducer<State> extends Reducer<State> {
  persistence: PersistConfig;
  initialState: State;
}

export const restored = createAction<{ key: string; state: unknown }>('persist/restored');

/** A reducer whose state survives restarts. */
export function persistReducer<State extends object>(
  persistence: PersistConfig,
  reducer: Reducer<State>,
): PersistedReducer<Persisted<State>> {
  const initialState: Persisted<State> = {
    ...reducer(undefined, { type: 'persist/initial' }),
    _persist: { version: persistence.version, rehydrated: false },
  };

  const persisted: Reducer<Persisted<State>> = (state = initialState, action) => {
    if (restored.match(action) && action.payload.key === persistence.key) {
      return action.payload.state as Persisted<State>;
    }
    const next = reducer(state, action);
    return '_persist' in next ? (next as Persisted<State>) : { ...next, _persist: state._persist };
  };
  return Object.assign(persisted, { persistence, initialState });
}
