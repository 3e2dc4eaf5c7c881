/*
 * Table of the shared mobility modals, which gives navigation a component for each and a header
 * title for two of them.
 */
import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { MaasFaresModal } from './fares/MaasFaresModal';
import { FirstLastMilePickerModal } from './first-last-mile/FirstLastMilePickerModal';
import { MaasPickupLocationPickerModal } from './pickup/MaasPickupLocationPickerModal';

/**
 * Titles are read inside functions, so a text is looked up when the options are asked for, not
 * when this module loads.
 */
export const sharedMobilityModals = {
  firstLastMilePickerModal: {
    screen: () => FirstLastMilePickerModal,
    options: () => ({ title: i18n.menu.navigation.firstLastMilePickerModal.headerTitle }),
  },
  maasPickupLocationPickerModal: {
    screen: () => MaasPickupLocationPickerModal,
    options: () => ({ title: i18n.menu.navigation.maasPickupLocationPickerModal.headerTitle }),
  },
  maasFaresModal: { screen: () => MaasFaresModal },
} satisfies ScreenTable;
