import type { DeparturesRoutes } from '@/app/navigation/routes';
import type { StackTable } from '@/app/navigation/ScreenTable';
import { ScreenStack } from '@/design-system/navigation/ScreenStack';
import { Screen } from '@/design-system/screens/Screen';
import { i18n } from '@/localisation/v2/i18n';

const screens: StackTable<DeparturesRoutes> = {
  departuresScreen: { screen: () => Screen, options: () => ({ title: i18n.navigation.departures.title }) },
};

export function DeparturesNavigator() {
  return <ScreenStack screens={screens} initialRouteName="departuresScreen" />;
}
