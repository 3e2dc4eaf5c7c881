import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { settingsStore } from './settingsStore';
import { useTapCount } from './useTapCount';

export function useIsDeveloperMode(): boolean {
  return useAppSelector(useService(settingsStore).selectors.isDeveloperMode);
}

/** Gives what a view calls on each tap; the seventh switches the developer mode. */
export function useTapToEnableDeveloperMode(): () => void {
  const dispatch = useAppDispatch();
  const { toggleDeveloperMode } = useService(settingsStore).actions;
  return useTapCount(7, () => dispatch(toggleDeveloperMode()));
}
