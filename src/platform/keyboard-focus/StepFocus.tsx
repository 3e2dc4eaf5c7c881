import type { PropsWithChildren } from 'react';

export interface StepFocusProps extends PropsWithChildren {
  /** Another one for each step. */
  step: string | number;
}

/** Gives the keyboard's focus to the heading of each next step of a screen. Phones find a new place by themselves. */
export function StepFocus({ children }: StepFocusProps) {
  return children;
}
