import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { plainStorage } from '@/platform/storage/plainStorage';
import type { DisruptionsFilters, SettingsState } from './SettingsState';
import { settingsMigrations } from './settingsMigrations';
import { toTravelOptions } from './travelOptions';

declare module '@/app/store/RootState' {
  interface RootState {
    settings: Persisted<SettingsState>;
  }
}

type Setting = { [Name in keyof SettingsState]-?: { setting: Name; value: SettingsState[Name] } }[keyof SettingsState];

export function settingsStore() {
  const initialState: SettingsState = { isDeveloperMode: false, isTestMode: false };

  const slice = createSlice({
    name: 'settings',
    initialState,
    reducers: {
      toggleDeveloperMode(state) {
        state.isDeveloperMode = !state.isDeveloperMode;
      },
      toggleTestMode(state) {
        state.isTestMode = !state.isTestMode;
      },
      setSetting(state, { payload }: PayloadAction<Setting>) {
        Object.assign(state, { [payload.setting]: payload.value });
      },
      setAllSettings(state, { payload }: PayloadAction<{ settings: Partial<SettingsState> }>) {
        Object.assign(state, payload.settings);
      },
    },
  });

  const disruptionsFilters = createSelector((state: RootState) => state.settings.disruptionsFilters, completeFilters);

  const persistence = {
    key: '@veluno-redux/settings',
    storage: plainStorage,
    version: 4,
    migrations: settingsMigrations,
  };

  return {
    ...slice,
    reducer: persistReducer(persistence, slice.reducer),
    selectors: {
      travelOptions: (state: RootState) => toTravelOptions(state.settings),
      disruptionsFilters,
      activeDisruptionsFiltersCount: (state: RootState) => countActive(disruptionsFilters(state)),
      isDeveloperMode: (state: RootState) => state.settings.isDeveloperMode,
      isTestMode: (state: RootState) => state.settings.isTestMode,
      getOVChipcardNumber: (state: RootState) => state.settings.OVChipcardNumber,
      hasLocationPermission: (state: RootState) => state.settings.hasLocationPermission,
      hasNotificationsPermission: (state: RootState) => state.settings.hasNotificationPermission,
    },
  };
}

/** A stored record may lack a list. */
function completeFilters(stored: Partial<DisruptionsFilters> = {}): DisruptionsFilters {
  const { excludedTransportTypes = [], excludedConveyanceTypes = [], excludedDisruptionCategories = [] } = stored;
  return { excludedTransportTypes, excludedConveyanceTypes, excludedDisruptionCategories };
}

function countActive(filters: DisruptionsFilters): number {
  return Object.values(filters).filter((list) => list.length > 0).length;
}
