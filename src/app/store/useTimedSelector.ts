import { useCallback, useRef, useSyncExternalStore } from 'react';
import { shallowEqual, useStore } from 'react-redux';
import { onEveryTick } from '@/app/time/onEveryTick';
import type { RootState } from './RootState';

const lookMillis = 5000;

/**
 * For a selector that goes by the clock, such as the tickets that still hold. It looks again every few seconds and at
 * every action. The view is drawn again only when the list has other elements.
 */
export function useTimedSelector<Value>(selector: (state: RootState) => Value): Value {
  const store = useStore<RootState>();
  const last = useRef<Value>(undefined);
  const subscribe = useCallback(
    (look: () => void) => {
      const unsubscribe = store.subscribe(look);
      const stopTicking = onEveryTick(lookMillis, look);
      return () => {
        unsubscribe();
        stopTicking();
      };
    },
    [store],
  );
  return useSyncExternalStore(subscribe, () => {
    const value = selector(store.getState());
    if (!shallowEqual(value, last.current)) last.current = value;
    return last.current as Value;
  });
}
