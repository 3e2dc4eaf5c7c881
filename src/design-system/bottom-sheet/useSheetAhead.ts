import { useEffect } from 'react';

/** By then the screen has come in, and the traveller is reading. */
const quietMillis = 800;

/** For a screen that leads to one with a sheet: the sheet's library takes a few frames to load, and does so here. */
export function useSheetAhead(): void {
  useEffect(() => {
    const timer = setTimeout(() => require('@gorhom/bottom-sheet'), quietMillis);
    return () => clearTimeout(timer);
  }, []);
}
