import {
  combineReducers,
  configureStore,
  type Reducer,
  type Store,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { Log } from '@/app/log/Log';
import type { Injector } from '@/app/registry/Injector';
import type { RootState } from './RootState';
import { StoreComposition, type StoreFactory } from './StoreComposition';

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

export interface AppStore extends Omit<Store<RootState>, 'dispatch'> {
  dispatch: AppDispatch;
  /** Calls back each time the selected value has become another one, compared as JSON text. */
  onUpdate<Value>(selector: (state: RootState) => Value, callback: (value: Value) => unknown): void;
}

/** The one store: `injector.resolve(initializeStore)`. */
export function initializeStore(injector: Injector): AppStore {
  const { slices, middleware } = injector.resolve(StoreComposition);
  const factories = Object.entries(slices) as [string, StoreFactory<object>][];
  const reducers = factories.map(([member, factory]) => [member, injector.resolve(factory).reducer]);

  const store = configureStore({
    // Any browser extension could else read the login.
    devTools: __DEV__,
    reducer: combineReducers(Object.fromEntries(reducers)) as unknown as Reducer<RootState>,
    // The state holds dates and ticket records, which the toolkit's development checks reject.
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false, actionCreatorCheck: false }).concat(middleware),
  });

  return {
    ...store,
    onUpdate(selector, callback) {
      let known = selector(store.getState());
      store.subscribe(() => {
        try {
          const value = selector(store.getState());
          if (value === known || JSON.stringify(value) === JSON.stringify(known)) return;
          known = value;
          callback(value);
        } catch (error) {
          // Whoever else listens to the store, such as its persistence, must still hear of the change.
          Log.error(error, 'Could not follow a change of the state');
        }
      });
    },
  };
}
