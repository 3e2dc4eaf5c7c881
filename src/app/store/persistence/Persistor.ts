import { Injector, Service } from '@/app/registry/Injector';
import { withTimeout } from '../../time/waiting';
import { type AppStore, initializeStore } from '../initializeStore';
import type { RootState } from '../RootState';
import { StoreComposition, type StoreFactory } from '../StoreComposition';
import { type PersistedReducer, restored } from './persistReducer';
import { SliceKeeper } from './SliceKeeper';
import type { KeptSlice } from './SliceState';

const longestWait = 5000;

/** Restores every slice when it is first resolved, and from then on writes each change at once. */
@Service(Injector)
export class Persistor {
  /** Resolves when all slices are restored, or when the app should no longer wait for them. */
  readonly ready: Promise<void>;
  private readonly keepers: Map<keyof RootState, SliceKeeper>;

  constructor(injector: Injector) {
    const store = injector.resolve(initializeStore);
    const { slices } = injector.resolve(StoreComposition);
    const factories = Object.entries(slices) as [keyof RootState, StoreFactory<object>][];
    this.keepers = new Map(
      factories.map(([member, factory]) => {
        const { reducer } = injector.resolve(factory);
        return [member, new SliceKeeper(reducer.persistence, sliceOf(store, member, reducer))];
      }),
    );
    const keepers = [...this.keepers.values()];
    store.subscribe(() => {
      for (const keeper of keepers) keeper.noticeChange();
    });
    this.ready = Promise.all(keepers.map((keeper) => keeper.ready)).then(() => undefined);
  }

  /** Storage held nothing when the app started. Known once `ready` has resolved. */
  get isFirstStart(): boolean {
    return [...this.keepers.values()].every((keeper) => keeper.isNew);
  }

  /**
   * Resolves once everything that has changed so far is in storage, so that leaving the app can't lose it: everything
   * in these members of the state, or in all. Rejects when storage refuses, or doesn't answer within 5 seconds; the
   * changes stay in the state and are written as soon as that can be done.
   */
  async flush(...members: (keyof RootState)[]): Promise<void> {
    const keepers = [...this.keepers].filter(([member]) => members.length === 0 || members.includes(member));
    await inTime(Promise.all(keepers.map(([, keeper]) => keeper.flush())));
  }

  /** Resolves once the member holds whatever other pages of the app have stored so far. Rejects as `flush` does. */
  async catchUp(member: keyof RootState): Promise<void> {
    await inTime(this.keepers.get(member)?.catchUp());
  }

  /** Puts a member back to its initial state, and removes all that was kept aside for it. Confirms as `flush` does. */
  async clear(member: keyof RootState): Promise<void> {
    await inTime(this.keepers.get(member)?.clear());
  }

  /** `clear` for every member. */
  async clearAll(): Promise<void> {
    await Promise.all([...this.keepers.keys()].map((member) => this.clear(member)));
  }
}

async function inTime(work: Promise<unknown> | undefined): Promise<void> {
  if (work) await withTimeout(work, longestWait, 'Storage does not answer');
}

function sliceOf(store: AppStore, member: keyof RootState, reducer: PersistedReducer<object>): KeptSlice {
  return {
    initial: reducer.initialState,
    get: () => store.getState()[member],
    replace: (state) => store.dispatch(restored({ key: reducer.persistence.key, state })),
  };
}
