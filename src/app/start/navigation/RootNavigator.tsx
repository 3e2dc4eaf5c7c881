import type { RootRoutes } from '@/app/navigation/routes';
import type { StackTable } from '@/app/navigation/ScreenTable';
import { InfoModal } from '@/design-system/modals/InfoModal';
import { ScreenStack } from '@/design-system/navigation/ScreenStack';
import { ovChipCardScreens } from '@/features/account/screens';
import { bankCardModals } from '@/features/bank-card/screens';
import { ferryModals, stopwiseModals } from '@/features/departures/screens';
import { swipePlannerModals } from '@/features/map/screens';
import { keptPlacesScreens, plannerModals } from '@/features/planner/screens';
import { sharedMobilityModals } from '@/features/shared-mobility/screens';
import { shopModals } from '@/features/shop/screens';
import { ticketModals } from '@/features/tickets/screens';
import { AppTabNavigator } from './AppTabNavigator';

const screens: StackTable<RootRoutes> = {
  appNavigator: { screen: () => AppTabNavigator, options: () => ({ headerShown: false }) },
  infoModal: { screen: () => InfoModal },
  ...plannerModals,
  ...shopModals,
  ...ticketModals,
  ...bankCardModals,
  ...swipePlannerModals,
  ...sharedMobilityModals,
  ...keptPlacesScreens,
  ...ovChipCardScreens,
  ...stopwiseModals,
  ...ferryModals,
};

/** The tabs, and the screens that open over them. */
export function RootNavigator() {
  return <ScreenStack screens={screens} initialRouteName="appNavigator" />;
}
