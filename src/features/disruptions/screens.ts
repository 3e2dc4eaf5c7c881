import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { Fonts } from '@/design-system/typography/Fonts';
import { i18n } from '@/localisation/v2/i18n';
import { DisruptionDetailsScreen } from './details/DisruptionDetailsScreen';
import { DisruptionFiltersModal } from './filters/DisruptionFiltersModal';
import { DisruptionsScreen } from './overview/DisruptionsScreen';
import { PingelSettingsScreen } from './route-alerts/PingelSettingsScreen';

export const disruptionsScreens = {
  disruptionsScreen: { screen: () => DisruptionsScreen, options: () => ({ title: i18n.planner.disruptions.title }) },
} satisfies ScreenTable;

/** As the departures and the map show it. */
export const largeTitledDisruptionsScreens = {
  disruptionsScreen: {
    screen: () => DisruptionsScreen,
    options: () => ({
      title: i18n.planner.disruptions.title,
      headerTitleAlign: 'left',
      headerTitleStyle: { fontFamily: Fonts.bold, fontSize: 24, fontWeight: 'normal' },
    }),
  },
} satisfies ScreenTable;

/** Only the planner's stack holds these; the other tabs lead there. */
export const disruptionFollowUpScreens = {
  disruptionsFiltersModal: {
    screen: () => DisruptionFiltersModal,
    options: () => ({ title: i18n.planner.disruptions.filters.title }),
  },
  disruptionsDetails: {
    screen: () => DisruptionDetailsScreen,
    options: () => ({ title: i18n.planner.disruptions.details.title }),
  },
} satisfies ScreenTable;

export const routeAlertScreens = {
  pingelSettings: {
    screen: () => PingelSettingsScreen,
    options: () => ({ title: i18n.menu.navigation.pingelSettings.headerTitle }),
  },
} satisfies ScreenTable;
