import type { Middleware } from '@reduxjs/toolkit';
import type { Injector } from '@/app/registry/Injector';
import type { PersistedReducer } from './persistence/persistReducer';
import type { RootState } from './RootState';

/** Makes a slice; the registry calls it once. */
export type StoreFactory<State> = (injector: Injector) => { reducer: PersistedReducer<State> };

/** One factory for each member of the state, in the order in which the state holds them. */
export type SliceTable = { [Member in keyof RootState]: StoreFactory<RootState[Member]> };

/** What start-up puts into the store, bound in the registry: only start-up knows every feature. */
export class StoreComposition {
  constructor(
    readonly slices: Partial<SliceTable>,
    readonly middleware: readonly Middleware[] = [],
  ) {}
}
