import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { defaultLocation, type GeoLocation } from '@/app/location/geoLocation';
import { LocationContext } from '@/app/location/LocationProvider';
import { InjectionProvider } from '@/app/registry/useService';
import { startTestApp, type TestApp } from './startTestApp';

const Stack = createNativeStackNavigator();
const phone = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

/** Draws a view as a screen of the app, with the real store, registry, queries and texts round it. */
export async function drawView(view: ReactElement, app?: TestApp, geoLocation?: GeoLocation): Promise<TestApp> {
  app ??= await startTestApp();
  render(view, { wrapper: surroundingsOf(app, geoLocation) });
  await act(async () => {});
  return app;
}

/** The same surroundings, as the wrapper for `renderHook`. */
export function surroundingsOf({ store, injector, queryClient }: TestApp, geoLocation: GeoLocation = defaultLocation) {
  const location = { geoLocation, startWatching() {}, async requestPermission() {} };
  return ({ children }: PropsWithChildren) => (
    <StoreProvider store={store}>
      <InjectionProvider value={injector}>
        <QueryClientProvider client={queryClient}>
          <SafeAreaProvider initialMetrics={phone}>
            <LocationContext value={location}>
              <NavigationContainer>
                <Stack.Navigator>
                  <Stack.Screen name="view">{() => children}</Stack.Screen>
                </Stack.Navigator>
              </NavigationContainer>
            </LocationContext>
          </SafeAreaProvider>
        </QueryClientProvider>
      </InjectionProvider>
    </StoreProvider>
  );
}
