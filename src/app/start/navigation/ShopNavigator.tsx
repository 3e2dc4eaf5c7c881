import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ShopRoutes } from '@/app/navigation/routes';
import { defaultNavigationHeaderOptions } from '@/design-system/navigation/navigationHeader';
import { screenLayout } from '@/design-system/navigation/screenLayout';
import { Screen } from '@/design-system/screens/Screen';
import { i18n } from '@/localisation/v2/i18n';

const Stack = createNativeStackNavigator<ShopRoutes>();

export function ShopNavigator() {
  return (
    <Stack.Navigator screenOptions={defaultNavigationHeaderOptions} screenLayout={screenLayout}>
      <Stack.Screen name="travelTickets" component={Screen} options={{ title: i18n.navigation.shop.title }} />
    </Stack.Navigator>
  );
}
