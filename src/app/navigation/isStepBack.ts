import type { NavigationAction } from '@react-navigation/native';

/** Whether a screen closes because the traveller goes back, by whatever button or swipe, and not for a link, say. */
export function isStepBack({ type }: NavigationAction): boolean {
  return type === 'GO_BACK' || type === 'POP';
}
