import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

const isActive = () => AppState.currentState !== 'background' && AppState.currentState !== 'inactive';

/** False from the moment that the traveller turns to another app or locks the phone. */
export function useIsAppActive(): boolean {
  return useSyncExternalStore(subscribe, isActive);
}
