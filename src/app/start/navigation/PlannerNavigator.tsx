import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PlannerRoutes } from '@/app/navigation/routes';
import { defaultNavigationHeaderOptions } from '@/design-system/navigation/navigationHeader';
import { Screen } from '@/design-system/screens/Screen';
import { i18n } from '@/localisation/v2/i18n';

const Stack = createNativeStackNavigator<PlannerRoutes>();

export function PlannerNavigator() {
  return (
    <Stack.Navigator screenOptions={defaultNavigationHeaderOptions}>
      <Stack.Screen name="dashboardScreen" component={Screen} options={{ title: i18n.navigation.planner.title }} />
    </Stack.Navigator>
  );
}
