/*
 * Tables of screens that a navigation stack can take in, each entry with a component and its
 * header options. Both are functions, so a title is read from the texts when the options are asked
 * for and not when the module loads. The satisfies clauses check the shape of a table but keep its
 * exact keys in the type.
 */
import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { Fonts } from '@/design-system/typography/Fonts';
import { i18n } from '@/localisation/v2/i18n';
import { DisruptionDetailsScreen } from './details/DisruptionDetailsScreen';
import { DisruptionFiltersModal } from './filters/DisruptionFiltersModal';
import { DisruptionsScreen } from './overview/DisruptionsScreen';
import { PingelSettingsScreen } from './route-alerts/PingelSettingsScreen';

/** In every stack that shows disruptions. */
export const disruptionsScreens = {
  disruptionsScreen: { screen: () => DisruptionsScreen, options: () => ({ title: i18n.planner.disruptions.title }) },
  disruptionsFiltersModal: {
    screen: () => DisruptionFiltersModal,
    options: () => ({ title: i18n.planner.disruptions.filters.title }),
  },
  disruptionsDetails: {
    screen: () => DisruptionDetailsScreen,
    options: () => ({ title: i18n.planner.disruptions.details.title }),
  },
} satisfies ScreenTable;

/** As the departures and the map show it. */
export const largeTitledDisruptionsScreens = {
  ...disruptionsScreens,
  disruptionsScreen: {
    // This entry stands after the spread and replaces the shared one of the same key as a whole,
    // without merging. That is why the component and the title are given again; the filters and
    // details entries stay the shared ones.
    screen: () => DisruptionsScreen,
    options: () => ({
      title: i18n.planner.disruptions.title,
      headerTitleAlign: 'left',
      headerTitleStyle: { fontFamily: Fonts.bold, fontSize: 24, fontWeight: 'normal' },
    }),
  },
} satisfies ScreenTable;

export const routeAlertScreens = {
  pingelSettings: {
    screen: () => PingelSettingsScreen,
    options: () => ({ title: i18n.menu.navigation.pingelSettings.headerTitle }),
  },
} satisfies ScreenTable;
