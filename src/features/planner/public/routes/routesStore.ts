/*
 * Holds the traveller's routes in a slice that is kept in plain storage, and brings records of
 * older versions to the present form. Routes are told apart by the display names of their ends,
 * not by their ids.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { onlyUniqueProp } from '@/app/lists/lists';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { plainStorage } from '@/platform/storage/plainStorage';
import { migrateStaticLocationToJourneyAdviceLocation, type StaticLocation } from '../locations/storedLocations';
import { hasSameNames, type MyRoute, routeKey } from './MyRoute';

interface RoutesState {
  /** In the traveller's own order. */
  routes: MyRoute[];
}

/** As older versions of the app stored a route. */
interface StaticRoute {
  from: StaticLocation;
  to: StaticLocation;
}

declare module '@/app/store/RootState' {
  interface RootState {
    routes: Persisted<RoutesState>;
  }
}

export function routesStore() {
  const initialState: RoutesState = { routes: [] };

  const slice = createSlice({
    name: 'routes',
    initialState,
    reducers: {
      addRoute(state, { payload }: PayloadAction<MyRoute>) {
        // The new route goes to the end before the duplicates are taken out, so a route already in
        // the list keeps its place and its stored locations.
        state.routes = [...state.routes, payload].filter(onlyUniqueProp(routeKey));
      },
      removeRoute(state, { payload }: PayloadAction<MyRoute>) {
        state.routes = state.routes.filter((route) => !hasSameNames(route, payload));
      },
      overrideRoutes(state, { payload }: PayloadAction<MyRoute[]>) {
        // Takes the list as given, so its order becomes the stored order.
        state.routes = payload;
      },
      updateRoute(state, { payload: { from, to, previous } }: PayloadAction<MyRoute & { previous: MyRoute }>) {
        // Only the two ends are copied, which keeps the previous route out of the stored state.
        // When no route has the previous names, the list keeps its contents.
        state.routes = state.routes.map((route) => (hasSameNames(route, previous) ? { from, to } : route));
      },
    },
  });

  const persistence = {
    key: '@veluno-redux/routes',
    storage: plainStorage,
    version: 2,
    migrations: {
      // The initial state is spread last and so empties the routes. A record already at version 1
      // skips this step and keeps its routes for the next one.
      1: (stored: object) => ({ ...stored, ...initialState }),
      2: (stored: { routes: StaticRoute[] }) => ({ ...stored, routes: migrateRoutesToMyRoutes(stored.routes) }),
    },
  };

  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: slice.actions,
    selectors: { getRoutes: (state: RootState) => state.routes.routes },
  };
}

/** Drops the routes that began or ended at the traveller's position, or at a place without a coordinate. */
function migrateRoutesToMyRoutes(routes: StaticRoute[]): MyRoute[] {
  return routes
    .filter(({ from, to }) => from.type !== 'geolocation' && to.type !== 'geolocation')
    .flatMap((route) => {
      // A place that cannot be migrated comes back without a value, and the whole route is then
      // dropped.
      const [from, to] = [route.from, route.to].map(migrateStaticLocationToJourneyAdviceLocation);
      return from && to ? [{ from, to }] : [];
    });
}
