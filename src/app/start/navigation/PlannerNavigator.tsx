import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PlannerRoutes } from '@/app/navigation/routes';
import { defaultNavigationHeaderOptions } from '@/design-system/navigation/navigationHeader';
import { screenLayout } from '@/design-system/navigation/screenLayout';
import { DashboardScreen } from '@/features/dashboard/DashboardScreen';
import { PlannerProvider } from '@/features/planner/planning/PlannerProvider';
import { travelPlannerHeaderRight } from '@/features/planner/planning/travelPlannerHeaderRight';
import { i18n } from '@/localisation/v2/i18n';
import { laterView } from './laterView';

const Stack = createNativeStackNavigator<PlannerRoutes>();
const PlannerScreen = laterView('PlannerScreen');
const JourneyDetailsScreen = laterView('JourneyDetailsScreen');

export function PlannerNavigator() {
  return (
    <PlannerProvider>
      <Stack.Navigator screenOptions={defaultNavigationHeaderOptions} screenLayout={screenLayout}>
        <Stack.Screen
          name="dashboardScreen"
          component={DashboardScreen}
          options={{ title: i18n.navigation.planner.title, headerShown: false }}
        />
        <Stack.Screen
          name="plannerScreen"
          component={PlannerScreen}
          options={{ title: i18n.planner.journeyList.headerTitle, headerRight: travelPlannerHeaderRight }}
        />
        <Stack.Screen
          name="journeyDetailsScreen"
          component={JourneyDetailsScreen}
          options={{ title: i18n.planner.journey.detailsHeaderTitle }}
        />
      </Stack.Navigator>
    </PlannerProvider>
  );
}
