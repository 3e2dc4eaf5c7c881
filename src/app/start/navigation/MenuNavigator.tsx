import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { MenuRoutes } from '@/app/navigation/routes';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { defaultNavigationHeaderOptions } from '@/design-system/navigation/navigationHeader';
import { screenLayout } from '@/design-system/navigation/screenLayout';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { DeveloperMenu } from '@/features/developer/DeveloperMenu';
import { DeveloperMenuNavigationScreens } from '@/features/developer/DeveloperMenuNavigationScreens';
import { i18n } from '@/localisation/v2/i18n';

const Stack = createNativeStackNavigator<MenuRoutes>();

export function MenuNavigator() {
  return (
    <Stack.Navigator screenOptions={defaultNavigationHeaderOptions} screenLayout={screenLayout}>
      <Stack.Screen name="overview" component={MenuScreen} options={{ title: i18n.navigation.menu.title }} />
      {DeveloperMenuNavigationScreens(Stack)}
    </Stack.Navigator>
  );
}

/** Until there is a menu for travellers, everyone sees the developers'. */
function MenuScreen() {
  return (
    <ScrollViewScreen contentContainerStyle={menuStyles.contentContainer}>
      <DeveloperMenu />
    </ScrollViewScreen>
  );
}
