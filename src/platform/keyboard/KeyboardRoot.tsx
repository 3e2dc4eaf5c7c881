import type { PropsWithChildren, ReactNode } from 'react';
import { KeyboardProvider } from 'react-native-keyboard-controller';

/** Follows the on-screen keyboard for the views that make room for it. */
export function KeyboardRoot({ children }: PropsWithChildren): ReactNode {
  return <KeyboardProvider>{children}</KeyboardProvider>;
}
