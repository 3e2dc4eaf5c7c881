import type { PropsWithChildren } from 'react';

export interface FocusKeeperProps extends PropsWithChildren {
  isInFront: boolean;
}

/** Gives the keyboard's focus to the title of a new screen, and back to where it was when one returns. Phones do it themselves. */
export function FocusKeeper({ children }: FocusKeeperProps) {
  return children;
}
