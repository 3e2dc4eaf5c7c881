/*
 * Reads the disruption filters from the settings store and dispatches changes back to it, so that
 * all components with this hook share one state.
 */
import { useService } from '@/app/registry/useService';
import type { DisruptionsFilters } from '@/app/settings/SettingsState';
import { settingsStore } from '@/app/settings/settingsStore';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';

/** The traveller's filters. Each change is stored at once. */
export function useDisruptionsFilters() {
  const dispatch = useAppDispatch();
  const { actions, selectors } = useService(settingsStore);
  const filters = useAppSelector(selectors.disruptionsFilters);
  const activeCount = useAppSelector(selectors.activeDisruptionsFiltersCount);

  // The setting is replaced as a whole, so the change is laid over the filters of the latest
  // render. Put changes to several lists in one call, as clear does.
  function update(change: Partial<DisruptionsFilters>) {
    dispatch(actions.setSetting({ setting: 'disruptionsFilters', value: { ...filters, ...change } }));
  }

  // Empty lists exclude nothing, so everything shows again.
  function clear() {
    update({ excludedTransportTypes: [], excludedConveyanceTypes: [], excludedDisruptionCategories: [] });
  }

  return { filters, activeCount, update, clear };
}
