import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { LocationProvider } from '@/app/location/LocationProvider';
import { InjectionProvider } from '@/app/registry/useService';
import { PersistenceGate } from '@/app/store/persistence/PersistenceGate';
import { loadFonts } from '@/design-system/typography/loadFonts';
import { LanguageProvider } from '@/localisation/LanguageProvider';
import { GestureRoot } from '@/platform/gestures/GestureRoot';
import { beforeLift } from './beforeLift';
import { CloseSplashScreen } from './CloseSplashScreen';
import { configureTravelInformation } from './configureTravelInformation';
import { NavigationRoot } from './navigation/NavigationRoot';
import { RootNavigator } from './navigation/RootNavigator';
import { injector, persistor, queryClient, store } from './singletons';
import { useQueryFocus } from './useQueryFocus';

export function App() {
  const [fonts] = useState(loadFonts);
  useEffect(configureTravelInformation, []);
  useQueryFocus();

  return (
    <NavigationRoot>
      <StoreProvider store={store}>
        <PersistenceGate persistor={persistor} beforeLift={() => Promise.all([fonts, beforeLift()])}>
          <InjectionProvider value={injector}>
            <QueryClientProvider client={queryClient}>
              <SafeAreaProvider>
                <LanguageProvider>
                  <GestureRoot>
                    <CloseSplashScreen>
                      <StatusBar style="light" />
                      <LocationProvider>
                        <RootNavigator />
                      </LocationProvider>
                    </CloseSplashScreen>
                  </GestureRoot>
                </LanguageProvider>
              </SafeAreaProvider>
            </QueryClientProvider>
          </InjectionProvider>
        </PersistenceGate>
      </StoreProvider>
    </NavigationRoot>
  );
}
