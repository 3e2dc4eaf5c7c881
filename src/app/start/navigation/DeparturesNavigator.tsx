import type { DeparturesRoutes } from '@/app/navigation/routes';
import type { StackTable } from '@/app/navigation/ScreenTable';
import { ScreenStack } from '@/design-system/navigation/ScreenStack';
import { departuresScreens, stopScreens } from '@/features/departures/screens';
import { largeTitledDisruptionsScreens } from '@/features/disruptions/screens';

const screens: StackTable<DeparturesRoutes> = {
  ...departuresScreens,
  ...stopScreens,
  ...largeTitledDisruptionsScreens,
};

export function DeparturesNavigator() {
  return <ScreenStack screens={screens} initialRouteName="departuresScreen" />;
}
