import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { LocationProvider } from '@/app/location/LocationProvider';
import { InjectionProvider } from '@/app/registry/useService';
import { PersistenceGate } from '@/app/store/persistence/PersistenceGate';
import { NotificationSubscriber } from '@/features/disruptions/notifications/NotificationSubscriber';
import { LanguageProvider } from '@/localisation/LanguageProvider';
import { GestureRoot } from '@/platform/gestures/GestureRoot';
import { KeyboardRoot } from '@/platform/keyboard/KeyboardRoot';
import { CloseSplashScreen } from './CloseSplashScreen';
import { NavigationRoot } from './navigation/NavigationRoot';
import { RootNavigator } from './navigation/RootNavigator';
import { queryClient } from './queryClient';
import { injector, notifications, store } from './singletons';
import { useQueryFocus } from './useQueryFocus';
import { useRestartInOtherTimeZone } from './useRestartInOtherTimeZone';

export function App({ prepare }: { prepare: () => Promise<void> }) {
  useQueryFocus();
  useRestartInOtherTimeZone();
  // Here, because it needs the navigation's code. Through the registry, because a phone may build this view again.
  useEffect(() => void injector.resolve(NotificationSubscriber.init), []);

  return (
    <NavigationRoot>
      <StoreProvider store={store}>
        <PersistenceGate until={prepare}>
          <InjectionProvider value={injector}>
            <QueryClientProvider client={queryClient}>
              <SafeAreaProvider>
                <LanguageProvider synchronizeSubscriptions={() => notifications.synchronizeSubscriptions()}>
                  <GestureRoot>
                    <KeyboardRoot>
                      <CloseSplashScreen>
                        <StatusBar style="light" />
                        <LocationProvider>
                          <RootNavigator />
                        </LocationProvider>
                      </CloseSplashScreen>
                    </KeyboardRoot>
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
