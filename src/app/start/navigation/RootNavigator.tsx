import { useEffect, useRef } from 'react';
import { openLinkAfterOnboarding } from '@/app/navigation/links/linkAfterOnboarding';
import type { RootRoutes } from '@/app/navigation/routes';
import type { StackTable } from '@/app/navigation/ScreenTable';
import { useAppSelector } from '@/app/store/useAppSelector';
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

const { appNavigator } = screens;

/** The tabs, and the screens that open over them. Until the onboarding is done there is nothing else, also for a link. */
export function RootNavigator() {
  const hasOnboarded = useAppSelector((state) => state.onboarding.hasOnboarded);
  const isWaiting = useRef(!hasOnboarded);
  useEffect(() => {
    if (hasOnboarded && isWaiting.current) openLinkAfterOnboarding();
    isWaiting.current = !hasOnboarded;
  }, [hasOnboarded]);

  return <ScreenStack screens={hasOnboarded ? screens : { appNavigator }} initialRouteName="appNavigator" />;
}
