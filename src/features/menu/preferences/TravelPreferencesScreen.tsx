/*
 * Connects the planner's options view to the stored settings. Options are read from the store, and
 * a change is dispatched and comes back through the selector, so the page keeps no copy and needs
 * no save button.
 */
import { useService } from '@/app/registry/useService';
import { settingsStore } from '@/app/settings/settingsStore';
import { toTravelOptions } from '@/app/settings/travelOptions';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { OptionsPage } from '@/features/planner/public/options/OptionsPage';
import { TravelOptionsView } from '@/features/planner/public/options/TravelOptionsView';

/** The options that every planning starts from. Each change is stored at once. */
export function TravelPreferencesScreen() {
  const dispatch = useAppDispatch();
  const { setAllSettings } = useService(settingsStore).actions;
  // Selects the whole settings state, because the options are derived from it. Any change to a
  // setting therefore draws this page again.
  const options = toTravelOptions(useAppSelector((state) => state.settings));
  return (
    <OptionsPage>
      <TravelOptionsView options={options} onChange={(settings) => dispatch(setAllSettings({ settings }))} />
    </OptionsPage>
  );
}
