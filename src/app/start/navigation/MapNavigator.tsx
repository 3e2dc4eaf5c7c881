import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { MapRoutes } from '@/app/navigation/routes';
import { defaultNavigationHeaderOptions } from '@/design-system/navigation/navigationHeader';
import { screenLayout } from '@/design-system/navigation/screenLayout';
import { MapScreen } from '@/features/map/MapScreen';
import { i18n } from '@/localisation/v2/i18n';

const Stack = createNativeStackNavigator<MapRoutes>();

export function MapNavigator() {
  return (
    <Stack.Navigator screenOptions={defaultNavigationHeaderOptions} screenLayout={screenLayout}>
      <Stack.Screen name="mapScreen" component={MapScreen} options={{ title: i18n.navigation.map.title }} />
    </Stack.Navigator>
  );
}
