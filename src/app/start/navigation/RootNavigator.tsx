import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { RootRoutes } from '@/app/navigation/routes';
import { InfoModal } from '@/design-system/modals/InfoModal';
import { defaultNavigationHeaderOptions } from '@/design-system/navigation/navigationHeader';
import { AppTabNavigator } from './AppTabNavigator';

const Stack = createNativeStackNavigator<RootRoutes>();

/** The tabs, and the screens that open over them. */
export function RootNavigator() {
  return (
    <Stack.Navigator initialRouteName="appNavigator" screenOptions={defaultNavigationHeaderOptions}>
      <Stack.Screen name="appNavigator" component={AppTabNavigator} options={{ headerShown: false }} />
      <Stack.Screen name="infoModal" component={InfoModal} />
    </Stack.Navigator>
  );
}
