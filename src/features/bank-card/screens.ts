/*
 * Lists the feature's one screen and two modals for the navigation, each with its component and
 * options.
 */
import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { MyBearersScreen } from './history/MyBearersScreen';
import { EmvDebtTripsModal } from './warnings/EmvDebtTripsModal';
import { EmvMissedCkiCkoTripsModal } from './warnings/EmvMissedCkiCkoTripsModal';

export const bankCardScreens = {
  myBearers: {
    // Component and options both sit behind functions, so the title is looked up when options is
    // called and not when this module loads.
    screen: () => MyBearersScreen,
    options: () => ({ title: i18n.menu.navigation.myBearers.headerTitle }),
  },
} satisfies ScreenTable;

export const bankCardModals = {
  emvMissedCkiCkoTripsModal: {
    screen: () => EmvMissedCkiCkoTripsModal,
    options: () => ({ title: i18n.menu.navigation.emvMissedCkiCkoTripsModal.headerTitle }),
  },
  emvDebtTripsModal: {
    screen: () => EmvDebtTripsModal,
    options: () => ({ title: i18n.menu.navigation.emvDebtTripsModal.headerTitle }),
  },
} satisfies ScreenTable;
