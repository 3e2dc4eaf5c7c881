import { Injector } from '@/app/registry/Injector';
import { settingsStore } from '@/app/settings/settingsStore';
import { initializeStore } from './initializeStore';
import { StoreComposition } from './StoreComposition';

function createStore() {
  const injector = new Injector();
  injector.bindTo(StoreComposition, new StoreComposition({ settings: settingsStore }));
  return { store: injector.resolve(initializeStore), ...injector.resolve(settingsStore).actions };
}

test('onUpdate tells each new value once, and never an equal one', () => {
  const { store, setSetting, toggleTestMode } = createStore();
  const onLanguage = jest.fn();
  const onRecord = jest.fn();
  store.onUpdate(({ settings }) => ({ language: settings.languageOverride }), onLanguage);
  store.onUpdate(() => ({ a: 1 }), onRecord);

  store.dispatch(toggleTestMode());
  expect(onLanguage).not.toHaveBeenCalled();
  store.dispatch(setSetting({ setting: 'languageOverride', value: 'en' }));
  store.dispatch(toggleTestMode());
  store.dispatch(setSetting({ setting: 'languageOverride', value: undefined }));

  expect(onLanguage.mock.calls).toEqual([[{ language: 'en' }], [{}]]);
  expect(onRecord).not.toHaveBeenCalled();
});

test('a listener that fails keeps no other from hearing of a change', () => {
  const { store, toggleTestMode } = createStore();
  const other = jest.fn();
  store.onUpdate(
    ({ settings }) => settings.isTestMode,
    () => {
      throw new Error('No such text');
    },
  );
  store.subscribe(other);

  store.dispatch(toggleTestMode());
  expect(other).toHaveBeenCalledTimes(1);
});

test('a thunk is given the store, and its result comes back', () => {
  const { store, toggleTestMode } = createStore();
  const result = store.dispatch((dispatch, getState) => {
    dispatch(toggleTestMode());
    return getState().settings.isTestMode;
  });
  expect(result).toBe(true);
});
