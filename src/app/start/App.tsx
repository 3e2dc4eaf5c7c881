import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { LocationProvider } from '@/app/location/LocationProvider';
import { InjectionProvider } from '@/app/registry/useService';
import { PersistenceGate } from '@/app/store/persistence/PersistenceGate';
import { LanguageProvider } from '@/localisation/LanguageProvider';
import { GestureRoot } from '@/platform/gestures/GestureRoot';
import { CloseSplashScreen } from './CloseSplashScreen';
import { NavigationRoot } from './navigation/NavigationRoot';
import { RootNavigator } from './navigation/RootNavigator';
import { queryClient } from './queryClient';
import { injector, store } from './singletons';
import { useQueryFocus } from './useQueryFocus';

export function App({ prepare }: { prepare: () => Promise<void> }) {
  useQueryFocus();

  return (
    <NavigationRoot>
      <StoreProvider store={store}>
        <PersistenceGate until={prepare}>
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
