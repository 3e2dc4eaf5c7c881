import { useService } from '@/app/registry/useService';
import { settingsStore } from '@/app/settings/settingsStore';
import { useTapCount } from '@/app/settings/useTapCount';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';

export function useIsTestMode(): boolean {
  return useAppSelector(useService(settingsStore).selectors.isTestMode);
}

/** Gives what a view calls on each tap; the fourth switches the test mode. */
export function useTapToEnableTestMode(): () => void {
  const dispatch = useAppDispatch();
  const { toggleTestMode } = useService(settingsStore).actions;
  return useTapCount(4, () => dispatch(toggleTestMode()));
}
