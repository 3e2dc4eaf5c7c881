/*
 * Lists the map screen and the two modals of the swipe planner for the app's navigation, each with
 * its component and its options.
 */
import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { MapScreen } from './MapScreen';
import { AddSwipePlannerLocationModal } from './swipe-planner/own-tile/AddSwipePlannerLocationModal';
import { SwipePlannerLocationPickerModal } from './swipe-planner/picker/SwipePlannerLocationPickerModal';

export const mapScreens = {
  mapScreen: { screen: () => MapScreen, options: () => ({ title: i18n.navigation.map.title, headerShown: false }) },
} satisfies ScreenTable;

/**
 * The check with satisfies keeps the exact names of the entries in the type, which an annotation
 * as ScreenTable could widen.
 */
export const swipePlannerModals = {
  swipePlannerLocationPickerModal: {
    screen: () => SwipePlannerLocationPickerModal,
    // As options is a function, the title is read when the options are asked for and not when the
    // module loads.
    options: () => ({ title: i18n.menu.navigation.swipePlannerLocationPicker.headerTitle }),
  },
  addSwipePlannerLocationModal: {
    screen: () => AddSwipePlannerLocationModal,
    options: () => ({ title: i18n.menu.navigation.addSwipePlannerLocation.headerTitle }),
  },
} satisfies ScreenTable;
