import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { InjectionProvider } from '@/app/registry/useService';
import { CloseSplashScreen } from './CloseSplashScreen';
import { FirstView } from './FirstView';
import { injector, queryClient } from './singletons';
import { useQueryFocus } from './useQueryFocus';

export function App() {
  useQueryFocus();
  return (
    <InjectionProvider value={injector}>
      <QueryClientProvider client={queryClient}>
        <SafeAreaProvider>
          <GestureHandlerRootView>
            <CloseSplashScreen>
              <StatusBar style="light" />
              <FirstView />
            </CloseSplashScreen>
          </GestureHandlerRootView>
        </SafeAreaProvider>
      </QueryClientProvider>
    </InjectionProvider>
  );
}
