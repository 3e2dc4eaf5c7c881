import { useRef } from 'react';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { settingsStore } from './settingsStore';

export function useIsDeveloperMode(): boolean {
  return useAppSelector(useService(settingsStore).selectors.isDeveloperMode);
}

/** Gives what a view calls on each tap; the seventh switches the developer mode. */
export function useTapToEnableDeveloperMode(): () => void {
  const dispatch = useAppDispatch();
  const { toggleDeveloperMode } = useService(settingsStore).actions;
  const taps = useRef(0);

  return () => {
    taps.current += 1;
    if (taps.current < 7) return;
    taps.current = 0;
    dispatch(toggleDeveloperMode());
  };
}
