import { createContext, useContext, useLayoutEffect } from 'react';

/** Is told when a block of the home screen has got something to show. */
export const BlockArrivalContext = createContext<() => void>(() => {});

/** Part of what a block shows, where that depends on an answer. Other screens than the home screen take no notice. */
export function BlockArrival() {
  const tell = useContext(BlockArrivalContext);
  // Before the block is drawn, so that it is never seen at the one place and then at the other.
  useLayoutEffect(tell, [tell]);
  return null;
}
