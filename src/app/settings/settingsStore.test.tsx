import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { Injector } from '@/app/registry/Injector';
import { InjectionProvider } from '@/app/registry/useService';
import { initializeStore } from '@/app/store/initializeStore';
import { Persistor } from '@/app/store/persistence/Persistor';
import { StoreComposition } from '@/app/store/StoreComposition';
import { plainStorage } from '@/platform/storage/plainStorage';
import { useIsDeveloperMode, useTapToEnableDeveloperMode } from './developerMode';
import type { SettingsState } from './SettingsState';
import { settingsStore } from './settingsStore';

async function openSettings(record?: object) {
  await plainStorage.clear();
  if (record) await plainStorage.setItem('persist:@veluno-redux/settings', JSON.stringify(record));
  const injector = new Injector();
  injector.bindTo(StoreComposition, new StoreComposition({ settings: settingsStore }));
  await injector.resolve(Persistor).ready;
  const store = injector.resolve(initializeStore);
  const { actions, selectors } = injector.resolve(settingsStore);
  const set = (settings: Partial<SettingsState>) => store.dispatch(actions.setAllSettings({ settings }));
  return { injector, store, selectors, set };
}

test('settings of travel modes become settings of transport types', async () => {
  const { store } = await openSettings({
    enableDeveloperMode: true,
    excludedTravelModes: ['bus', 'car', 'subway'],
    firstMile: 'car',
    lastMile: 'bike',
    maxTravelTimeAndSpeedCollection: { walk: { maxTravelTime: 10, speed: 5 }, car: { maxTravelTime: 5, speed: 50 } },
    languageOverride: 'en',
    _persist: { version: 2 },
  });

  expect(store.getState().settings).toMatchObject({
    isDeveloperMode: false,
    isTestMode: false,
    excludedTransportTypes: ['Bus', 'Metro'],
    firstMile: undefined,
    lastMile: 'PrivateBicycle',
    maxTravelTimeAndSpeedCollection: { Walk: { maxTravelTime: 10, speed: 5 } },
    disruptionsFilters: { excludedDisruptionCategories: [], excludedTransportTypes: [], excludedConveyanceTypes: [] },
    languageOverride: 'en',
  });
});

test('version 4 only renames the filter of lifts and escalators', async () => {
  const filters = { excludedDisruptionCategories: ['Planned'], excludedTransportTypes: [] };
  const filtered = await openSettings({
    isDeveloperMode: true,
    disruptionsFilters: { ...filters, excludedElevatingTypes: ['Elevator'] },
    _persist: { version: 3 },
  });
  expect(filtered.store.getState().settings).toMatchObject({
    isDeveloperMode: true,
    disruptionsFilters: { ...filters, excludedConveyanceTypes: ['Elevator'] },
  });
  expect(filtered.selectors.activeDisruptionsFiltersCount(filtered.store.getState())).toBe(2);

  const unfiltered = await openSettings({ isDeveloperMode: true, _persist: { version: 3 } });
  expect(unfiltered.store.getState().settings.disruptionsFilters).toBeUndefined();
});

test('filters that lack a list leave nothing out by it', async () => {
  const half = { disruptionsFilters: { excludedTransportTypes: ['Bus'] }, _persist: { version: 4 } };
  const { store, selectors } = await openSettings(half);
  const filters = { excludedTransportTypes: ['Bus'], excludedConveyanceTypes: [], excludedDisruptionCategories: [] };
  expect(selectors.disruptionsFilters(store.getState())).toEqual(filters);
  expect(selectors.activeDisruptionsFiltersCount(store.getState())).toBe(1);
});

test('travel options fill whatever is not set, entry by entry', async () => {
  const { store, selectors, set } = await openSettings();
  expect(selectors.travelOptions(store.getState())).toEqual({
    accessibleJourney: false,
    lessWalking: false,
    extraTransferTimeInMinutes: 0,
    firstMile: 'Walk',
    lastMile: 'Walk',
    onlyVelunoTransport: false,
    excludedTransportTypes: [],
    maxTravelTimeAndSpeedCollection: expect.objectContaining({ PublicMoped: { maxTravelTime: 30, speed: 20 } }),
  });

  set({ maxTravelTimeAndSpeedCollection: { Walk: { speed: 6 } }, firstMileMaasLocationId: 'bike-1' });
  const options = selectors.travelOptions(store.getState());
  expect(options.maxTravelTimeAndSpeedCollection).toMatchObject({
    Walk: { maxTravelTime: 20, speed: 6 },
    PrivateBicycle: { maxTravelTime: 30, speed: 14 },
  });
  expect(options.firstMileMaasLocationId).toBeUndefined();
});

test('seven taps switch the developer mode, and seven more switch it back', async () => {
  const { injector, store } = await openSettings();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <InjectionProvider value={injector}>
      <Provider store={store}>{children}</Provider>
    </InjectionProvider>
  );
  const { result } = renderHook(() => ({ tap: useTapToEnableDeveloperMode(), isOn: useIsDeveloperMode() }), {
    wrapper,
  });
  const tap = (times: number) =>
    act(() => {
      for (let i = 0; i < times; i++) result.current.tap();
    });

  tap(6);
  expect(result.current.isOn).toBe(false);
  tap(1);
  expect(result.current.isOn).toBe(true);
  tap(7);
  expect(result.current.isOn).toBe(false);
});
