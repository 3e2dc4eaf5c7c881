import type { PropsWithChildren } from 'react';

export interface FocusKeeperProps extends PropsWithChildren {
  isInFront: boolean;
}

/** Gives the keyboard's focus back to where it was when a screen comes to the front again. Phones do it themselves. */
export function FocusKeeper({ children }: FocusKeeperProps) {
  return children;
}
