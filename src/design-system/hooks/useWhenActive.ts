import { useEffect, useRef } from 'react';
import { useEffectOnViewActive } from './useEffectOnViewActive';

/** `useEffectOnViewActive` for an action that changes with every drawing, and shouldn't run for that. */
export function useWhenActive(action: () => unknown): void {
  const latest = useRef(action);
  useEffect(() => {
    latest.current = action;
  });
  useEffectOnViewActive(() => latest.current());
}
