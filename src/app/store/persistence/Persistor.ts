import { Injector, Service } from '@/app/registry/Injector';
import { initializeStore } from '../initializeStore';
import { StoreComposition, type StoreFactory } from '../StoreComposition';
import { restored } from './persistReducer';
import { SliceKeeper } from './SliceKeeper';

const longestFlush = 5000;

/** Restores every slice when it is first resolved, and from then on writes each change at once. */
@Service(Injector)
export class Persistor {
  /** Kept when all slices are restored, or when the app should no longer wait for them. */
  readonly ready: Promise<void>;
  private readonly keepers: SliceKeeper[];

  constructor(injector: Injector) {
    const store = injector.resolve(initializeStore);
    const { slices } = injector.resolve(StoreComposition);

    this.keepers = Object.entries(slices as Record<string, StoreFactory<object>>).map(([member, factory]) => {
      const { reducer } = injector.resolve(factory);
      const config = reducer.persistence;
      return new SliceKeeper(config, {
        initial: reducer(undefined, { type: 'initial' }),
        get: () => (store.getState() as unknown as Record<string, object>)[member]!,
        replace: (state, rehydrated) => {
          const _persist = { version: config.version, rehydrated };
          store.dispatch(restored({ key: config.key, state: { ...state, _persist } }));
        },
      });
    });
    store.subscribe(() => {
      for (const keeper of this.keepers) keeper.noticeChange();
    });
    this.ready = Promise.all(this.keepers.map((keeper) => keeper.ready)).then(() => undefined);
  }

  /**
   * Kept once everything that has changed so far is in storage, so that leaving the app can't lose it. Fails when
   * storage refuses, or doesn't answer within 5 seconds.
   */
  async flush(): Promise<void> {
    let alarm: ReturnType<typeof setTimeout> | undefined;
    const timeout = new Promise((_, reject) => {
      alarm = setTimeout(() => reject(new Error('Storage does not answer')), longestFlush);
    });
    try {
      await Promise.race([timeout, Promise.all(this.keepers.map((keeper) => keeper.flush()))]);
    } finally {
      clearTimeout(alarm);
    }
  }
}
