import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { leaveTabOnBack } from '@/app/navigation/links/leaveTabOnBack';
import { deepLinksToKeep } from '@/app/navigation/links/linkAfterOnboarding';
import { navigationRef } from '@/app/navigation/navigationRef';
import { Colors } from '@/design-system/colors/Colors';
import { useRouteReporting } from './useRouteReporting';

const { brandBlue: primary, clearBlue: background, squidInk: text } = Colors;
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, primary, background, text } };

const documentTitle = {
  formatter: (options?: { title?: string }) => (options?.title ? `${options.title} · Veluno` : 'Veluno'),
};

export function NavigationRoot({ children }: PropsWithChildren) {
  const { onReady, onStateChange } = useRouteReporting();
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={deepLinksToKeep}
      theme={theme}
      documentTitle={documentTitle}
      onReady={() => {
        leaveTabOnBack(navigationRef.current!);
        onReady();
      }}
      onStateChange={onStateChange}
    >
      {children}
    </NavigationContainer>
  );
}
