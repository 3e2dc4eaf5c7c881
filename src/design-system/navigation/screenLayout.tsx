import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { FocusKeeper } from '@/platform/keyboard-focus/FocusKeeper';
import { FullWindow } from '../screens/FullWindow';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

interface ScreenLayoutProps extends PropsWithChildren {
  route: { name: string };
  navigation: { getParent(): unknown };
}

/** What a stack puts around each of its screens. */
export function screenLayout({ route, navigation, children }: ScreenLayoutProps) {
  const screen = <ScreenFrame>{children}</ScreenFrame>;
  const coversTabs = !navigation.getParent() && route.name !== 'appNavigator';
  return coversTabs ? <FullWindow>{screen}</FullWindow> : screen;
}

function ScreenFrame({ children }: PropsWithChildren) {
  const isInFront = useIsFocused();
  return (
    <FocusKeeper isInFront={isInFront}>
      <ScreenErrorBoundary isInFront={isInFront}>{children}</ScreenErrorBoundary>
    </FocusKeeper>
  );
}
