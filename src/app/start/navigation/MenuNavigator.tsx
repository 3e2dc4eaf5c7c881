import type { MenuRoutes, MijnVelunoRoutes } from '@/app/navigation/routes';
import type { StackTable } from '@/app/navigation/ScreenTable';
import { ScreenStack } from '@/design-system/navigation/ScreenStack';
import { useIsLoggedIn } from '@/features/account/loginState';
import { MijnVelunoNavigationScreens, ovChipCardScreens } from '@/features/account/screens';
import { bankCardScreens } from '@/features/bank-card/screens';
import { widgetSettingsScreens } from '@/features/dashboard/screens';
import { stopwiseSettingsScreens } from '@/features/departures/screens';
import { DeveloperMenuNavigationScreens } from '@/features/developer/screens';
import { disruptionsScreens, routeAlertScreens } from '@/features/disruptions/screens';
import { travelAdvicesScreens } from '@/features/journey-details/screens';
import { menuScreens } from '@/features/menu/screens';
import { PlannerProvider } from '@/features/planner/public/planning/PlannerProvider';
import { keptPlacesScreens } from '@/features/planner/screens';
import { waitScreens } from '@/features/wait/screens';
import { journeyScreens } from './sharedScreens';

const screens: StackTable<Omit<MenuRoutes, keyof MijnVelunoRoutes>> = {
  ...menuScreens,
  ...waitScreens,
  ...keptPlacesScreens,
  ...DeveloperMenuNavigationScreens,
  ...journeyScreens,
  ...travelAdvicesScreens,
  ...routeAlertScreens,
  ...bankCardScreens,
  ...ovChipCardScreens,
  ...stopwiseSettingsScreens,
  ...disruptionsScreens,
  ...widgetSettingsScreens,
};

export function MenuNavigator() {
  const accountScreens = MijnVelunoNavigationScreens(useIsLoggedIn());
  return (
    <PlannerProvider>
      <ScreenStack screens={{ ...screens, ...accountScreens }} initialRouteName="overview" />
    </PlannerProvider>
  );
}
