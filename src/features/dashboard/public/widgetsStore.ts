/*
 * Stores the names of the chosen widgets as one list, whose order is that of the dashboard. The
 * actions toggle a name, add one at the front or replace the whole list, and the result is saved
 * in plain storage.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { plainStorage } from '@/platform/storage/plainStorage';
import type { WidgetName } from './widgetNames';

interface WidgetsState {
  /** In the order of the dashboard. */
  widgets: WidgetName[];
}

declare module '@/app/store/RootState' {
  interface RootState {
    widgets: Persisted<WidgetsState>;
  }
}

/** The widgets that the traveller has put on the dashboard. */
export function widgetsStore() {
  const initialState: WidgetsState = { widgets: [] };

  const slice = createSlice({
    name: 'widgets',
    initialState,
    reducers: {
      // A name that is put back loses its old place: with route and ferry, toggling route twice
      // gives ferry, route.
      toggleWidget(state, { payload }: PayloadAction<WidgetName>) {
        if (state.widgets.includes(payload)) state.widgets = state.widgets.filter((name) => name !== payload);
        else state.widgets.push(payload);
      },
      // Does nothing for a name that is already there, so its place is kept.
      addWidget(state, { payload }: PayloadAction<WidgetName>) {
        if (!state.widgets.includes(payload)) state.widgets.unshift(payload);
      },
      // Takes the list as it is; the caller must give each name once.
      overrideWidgets(state, { payload }: PayloadAction<WidgetName[]>) {
        state.widgets = payload;
      },
    },
  });

  // The migration empties the list of a record older than version 1, as the initial state is
  // spread last.
  const persistence = {
    key: '@veluno-redux/widgets',
    storage: plainStorage,
    version: 1,
    migrations: { 1: (stored: object) => ({ ...stored, ...initialState }) },
  };

  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: slice.actions,
    selectors: { getActiveWidgetNames: (state: RootState) => state.widgets.widgets },
  };
}
