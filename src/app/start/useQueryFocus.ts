import { focusManager } from '@tanstack/react-query';
import { useEffect } from 'react';
import { AppState } from 'react-native';

// The query cache's own listener knows only browsers.
focusManager.setEventListener(() => () => {});

/** Queries refetch on return to the app: it has focus while it is in the foreground. */
export function useQueryFocus(): void {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => focusManager.setFocused(state === 'active'));
    return () => subscription.remove();
  }, []);
}
