import type { PlannerRoutes } from '@/app/navigation/routes';
import type { StackTable } from '@/app/navigation/ScreenTable';
import { ScreenStack } from '@/design-system/navigation/ScreenStack';
import { dashboardScreens } from '@/features/dashboard/screens';
import { stopScreens } from '@/features/departures/screens';
import { disruptionsScreens } from '@/features/disruptions/screens';
import { eventScreens } from '@/features/events/screens';
import { PlannerProvider } from '@/features/planner/public/planning/PlannerProvider';
import { travelOptionsScreens } from '@/features/planner/screens';
import { journeyScreens } from './sharedScreens';

const screens: StackTable<PlannerRoutes> = {
  ...dashboardScreens,
  ...eventScreens,
  ...travelOptionsScreens,
  ...journeyScreens,
  ...stopScreens,
  ...disruptionsScreens,
};

export function PlannerNavigator() {
  return (
    <PlannerProvider>
      <ScreenStack screens={screens} initialRouteName="dashboardScreen" />
    </PlannerProvider>
  );
}
