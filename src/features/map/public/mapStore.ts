/*
 * Keeps the map's filter and its service points in a Redux slice that is stored on the device.
 * Stored records pass the migrations above their own version before they are used. `mapStore`
 * builds the slice and the thunk with the services of the injector. The filter's actions replace a
 * whole list at a time, and a successful `updatePois` replaces the points.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Injector } from '@/app/registry/Injector';
import { createAppThunk } from '@/app/store/createAppThunk';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { toPlainError } from '@/app/store/toPlainError';
import type { TransportType } from '@/app/travel-information/transportType';
import { plainStorage } from '@/platform/storage/plainStorage';
import type { MapPoi, MapPoiType } from './pois/MapPoi';
import { PoiService } from './pois/PoiService';

/** `excludedTransportModes`, `stops` and `maasLocations` are unused: stored records have them. */
interface MapState {
  filter: {
    excludedTransportModes: string[];
    excludedTransportTypes: TransportType[];
    excludedPoiTypes: MapPoiType[];
    excludedBrands: string[];
  };
  pois: MapPoi[];
  stops: unknown[];
  maasLocations: unknown[];
}

/**
 * Adds this slice to the shared type, so that selectors can read `state.map`.
 */
declare module '@/app/store/RootState' {
  interface RootState {
    map: Persisted<MapState>;
  }
}

const initialState: MapState = {
  filter: { excludedTransportModes: [], excludedTransportTypes: [], excludedPoiTypes: [], excludedBrands: [] },
  pois: [],
  stops: [],
  maasLocations: [],
};

/**
 * A change in the shape of `MapState` needs a higher version and a migration with that number.
 * Another key would leave the stored filter unread.
 */
const persistence = {
  key: '@veluno-redux/map',
  storage: plainStorage,
  version: 4,
  migrations: {
    // The initial state comes last and so wins: of a record of version 0, no filter remains.
    1: (stored: object) => ({ ...stored, ...initialState }),
    2: (stored: object) => ({ ...stored, maasLocations: [] }),
    // Empties one list and keeps the rest, so the brands of a version 2 record survive.
    3: (stored: MapState) => ({ ...stored, filter: { ...stored.filter, excludedPoiTypes: [] } }),
    // Runs for every record below version 4, so the excluded transport types of those are lost.
    4: (stored: MapState) => ({ ...stored, filter: { ...stored.filter, excludedTransportTypes: [] } }),
  },
};

/** What the traveller leaves off the map, and the service points of the last start. */
export function mapStore(injector: Injector) {
  const poiService = injector.resolve(PoiService);

  // A failure ends the thunk as rejected, with a plain error as its payload. There is no case for
  // that below, so the former points stay.
  const updatePois = createAppThunk('map/updatePois', (_: undefined, { rejectWithValue }) =>
    poiService.getAllMapPois().catch((error) => rejectWithValue(toPlainError(error))),
  );

  const slice = createSlice({
    name: 'map',
    initialState,
    reducers: {
      setExcludedTransportTypes(state, { payload }: PayloadAction<TransportType[]>) {
        // Redux Toolkit hands the reducer a draft, so this assignment doesn't change the former
        // state.
        state.filter.excludedTransportTypes = payload;
      },
      setExcludedPoiTypes(state, { payload }: PayloadAction<MapPoiType[]>) {
        state.filter.excludedPoiTypes = payload;
      },
      setExcludedBrands(state, { payload }: PayloadAction<string[]>) {
        state.filter.excludedBrands = payload;
      },
    },
    extraReducers: (builder) =>
      builder.addCase(updatePois.fulfilled, (state, { payload }) => {
        state.pois = payload;
      }),
  });

  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: { ...slice.actions, updatePois },
    selectors: { filter: (state: RootState) => state.map.filter },
  };
}
