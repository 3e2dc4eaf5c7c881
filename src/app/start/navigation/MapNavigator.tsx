import type { MapRoutes } from '@/app/navigation/routes';
import type { StackTable } from '@/app/navigation/ScreenTable';
import { ScreenStack } from '@/design-system/navigation/ScreenStack';
import { stopScreens } from '@/features/departures/screens';
import { largeTitledDisruptionsScreens } from '@/features/disruptions/screens';
import { mapScreens } from '@/features/map/screens';
import { PlannerProvider } from '@/features/planner/public/planning/PlannerProvider';
import { journeyScreens } from './sharedScreens';

const screens: StackTable<MapRoutes> = {
  ...mapScreens,
  ...journeyScreens,
  ...stopScreens,
  ...largeTitledDisruptionsScreens,
};

export function MapNavigator() {
  return (
    <PlannerProvider>
      <ScreenStack screens={screens} initialRouteName="mapScreen" />
    </PlannerProvider>
  );
}
