import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { FocusKeeper } from '@/platform/keyboard-focus/FocusKeeper';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

/** What a stack puts around each of its screens. */
export function screenLayout({ children }: PropsWithChildren) {
  return <ScreenFrame>{children}</ScreenFrame>;
}

function ScreenFrame({ children }: PropsWithChildren) {
  const isInFront = useIsFocused();
  return (
    <FocusKeeper isInFront={isInFront}>
      <ScreenErrorBoundary isInFront={isInFront}>{children}</ScreenErrorBoundary>
    </FocusKeeper>
  );
}
