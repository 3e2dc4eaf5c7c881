import { createSlice } from '@reduxjs/toolkit';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import { plainStorage } from '@/platform/storage/plainStorage';

interface NavigationState {
  tabs: string[];
}

declare module '@/app/store/RootState' {
  interface RootState {
    navigation: Persisted<NavigationState>;
  }
}

/** Older versions of the app kept the order of their tabs here. Nothing reads it any more. */
export function navigationStore() {
  const initialState: NavigationState = { tabs: [] };
  const slice = createSlice({ name: 'navigation', initialState, reducers: {} });

  const persistence = {
    key: '@veluno-redux/navigation',
    storage: plainStorage,
    version: 8,
    migrations: {
      1: setTabs('planner', 'map', 'departures', 'tickets', 'menu'),
      4: setTabs('disruptions', 'tickets', 'departures'),
      5: setTabs('disruptions', 'tickets'),
      6: setTabs('map', 'disruptions', 'tickets'),
      7: setTabs('disruptions', 'departures', 'tickets'),
      8: setTabs('disruptions', 'departures', 'shop'),
    },
  };
  return { reducer: persistReducer(persistence, slice.reducer) };
}

function setTabs(...tabs: string[]) {
  return (stored: object) => ({ ...stored, tabs });
}
