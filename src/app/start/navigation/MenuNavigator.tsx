import type { MenuRoutes } from '@/app/navigation/routes';
import type { StackTable } from '@/app/navigation/ScreenTable';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { ScreenStack } from '@/design-system/navigation/ScreenStack';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { ovChipCardScreens } from '@/features/account/screens';
import { DeveloperMenu } from '@/features/developer/DeveloperMenu';
import { DeveloperMenuNavigationScreens } from '@/features/developer/screens';
import { routeAlertScreens } from '@/features/disruptions/screens';
import { PlannerProvider } from '@/features/planner/public/planning/PlannerProvider';
import { i18n } from '@/localisation/v2/i18n';
import { journeyScreens } from './sharedScreens';

const screens: StackTable<MenuRoutes> = {
  overview: { screen: () => MenuScreen, options: () => ({ title: i18n.navigation.menu.title }) },
  ...DeveloperMenuNavigationScreens,
  ...journeyScreens,
  ...routeAlertScreens,
  ...ovChipCardScreens,
};

export function MenuNavigator() {
  return (
    <PlannerProvider>
      <ScreenStack screens={screens} initialRouteName="overview" />
    </PlannerProvider>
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
