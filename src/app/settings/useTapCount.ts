import { useRef } from 'react';

/** Gives what a view calls on each tap. However slowly they come, each time that `needed` are full, `onFull` runs. */
export function useTapCount(needed: number, onFull: () => void): () => void {
  const taps = useRef(0);

  return () => {
    taps.current += 1;
    if (taps.current < needed) return;
    taps.current = 0;
    onFull();
  };
}
