import type { ShopRoutes } from '@/app/navigation/routes';
import type { StackTable } from '@/app/navigation/ScreenTable';
import { ScreenStack } from '@/design-system/navigation/ScreenStack';
import { Screen } from '@/design-system/screens/Screen';
import { i18n } from '@/localisation/v2/i18n';

const screens: StackTable<ShopRoutes> = {
  travelTickets: { screen: () => Screen, options: () => ({ title: i18n.navigation.shop.title }) },
};

export function ShopNavigator() {
  return <ScreenStack screens={screens} initialRouteName="travelTickets" />;
}
