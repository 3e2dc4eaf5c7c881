import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { DeparturesRoutes } from '@/app/navigation/routes';
import { defaultNavigationHeaderOptions } from '@/design-system/navigation/navigationHeader';
import { screenLayout } from '@/design-system/navigation/screenLayout';
import { Screen } from '@/design-system/screens/Screen';
import { i18n } from '@/localisation/v2/i18n';

const Stack = createNativeStackNavigator<DeparturesRoutes>();

export function DeparturesNavigator() {
  return (
    <Stack.Navigator screenOptions={defaultNavigationHeaderOptions} screenLayout={screenLayout}>
      <Stack.Screen name="departuresScreen" component={Screen} options={{ title: i18n.navigation.departures.title }} />
    </Stack.Navigator>
  );
}
