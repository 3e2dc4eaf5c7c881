import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { FocusKeeper } from '@/platform/keyboard-focus/FocusKeeper';

/** What a stack puts around each of its screens. */
export function screenLayout({ children }: PropsWithChildren) {
  return <ScreenFrame>{children}</ScreenFrame>;
}

function ScreenFrame({ children }: PropsWithChildren) {
  return <FocusKeeper isInFront={useIsFocused()}>{children}</FocusKeeper>;
}
