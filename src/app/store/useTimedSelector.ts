import { useRef, useSyncExternalStore } from 'react';
import { shallowEqual, useStore } from 'react-redux';
import type { RootState } from './RootState';

/**
 * For a selector that goes by the clock, such as the tickets that still hold. It looks again at every action, also one
 * that changes nothing, as a poll does. The view is drawn again only when the list has other elements.
 */
export function useTimedSelector<Value>(selector: (state: RootState) => Value): Value {
  const store = useStore<RootState>();
  const last = useRef<Value>(undefined);
  return useSyncExternalStore(store.subscribe, () => {
    const value = selector(store.getState());
    if (!shallowEqual(value, last.current)) last.current = value;
    return last.current as Value;
  });
}
