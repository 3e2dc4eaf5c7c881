import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { LocationProvider } from '@/app/location/LocationProvider';
import { InjectionProvider } from '@/app/registry/useService';
import { PersistenceGate } from '@/app/store/persistence/PersistenceGate';
import { loadFonts } from '@/design-system/typography/loadFonts';
import { LanguageProvider } from '@/localisation/LanguageProvider';
import { beforeLift } from './beforeLift';
import { CloseSplashScreen } from './CloseSplashScreen';
import { configureTravelInformation } from './configureTravelInformation';
import { NavigationRoot } from './navigation/NavigationRoot';
import { RootNavigator } from './navigation/RootNavigator';
import { injector, persistor, queryClient, store } from './singletons';
import { useQueryFocus } from './useQueryFocus';

export function App() {
  const [isWaiting, setIsWaiting] = useState(true);
  useEffect(() => {
    loadFonts().then(() => setIsWaiting(false));
    configureTravelInformation();
  }, []);
  useQueryFocus();

  if (isWaiting) return null;
  return (
    <NavigationRoot>
      <StoreProvider store={store}>
        <PersistenceGate persistor={persistor} beforeLift={beforeLift}>
          <InjectionProvider value={injector}>
            <QueryClientProvider client={queryClient}>
              <SafeAreaProvider>
                <LanguageProvider>
                  <GestureHandlerRootView>
                    <CloseSplashScreen>
                      <StatusBar style="light" />
                      <LocationProvider>
                        <RootNavigator />
                      </LocationProvider>
                    </CloseSplashScreen>
                  </GestureHandlerRootView>
                </LanguageProvider>
              </SafeAreaProvider>
            </QueryClientProvider>
          </InjectionProvider>
        </PersistenceGate>
      </StoreProvider>
    </NavigationRoot>
  );
}
