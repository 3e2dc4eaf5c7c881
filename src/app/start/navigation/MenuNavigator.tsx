import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { MenuRoutes } from '@/app/navigation/routes';
import { defaultNavigationHeaderOptions } from '@/design-system/navigation/navigationHeader';
import { Screen } from '@/design-system/screens/Screen';
import { i18n } from '@/localisation/v2/i18n';

const Stack = createNativeStackNavigator<MenuRoutes>();

export function MenuNavigator() {
  return (
    <Stack.Navigator screenOptions={defaultNavigationHeaderOptions}>
      <Stack.Screen name="overview" component={Screen} options={{ title: i18n.navigation.menu.title }} />
    </Stack.Navigator>
  );
}
