/*
 * Registers the screens and modals of the departures feature in separate tables, so that a
 * navigator can take just the groups it needs. Each entry pairs a function that returns the
 * component with one that returns its options. The keys are the route names, and `satisfies`
 * checks the shape of a table while keeping those exact names in its type.
 */
import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { SelectFerryModal } from './ferry/SelectFerryModal';
import { DeparturesScreen } from './home/DeparturesScreen';
import { DepartureRouteScreen } from './route/DepartureRouteScreen';
import { LineRouteScreen } from './route/LineRouteScreen';
import { StopDetailsScreen } from './stop-details/StopDetailsScreen';
import { AccessibilityInfoModal } from './stopwise/explanation/AccessibilityInfoModal';
import { QuayAccessibilityModal } from './stopwise/QuayAccessibilityModal';
import { StopwiseSettingsScreen } from './stopwise/settings/StopwiseSettingsScreen';

export const departuresScreens = {
  departuresScreen: {
    screen: () => DeparturesScreen,
    // A function, so the title is read from i18n when the options are asked for and not once at
    // import.
    options: () => ({ title: i18n.navigation.departures.title, headerShown: false }),
  },
} satisfies ScreenTable;

/** In every stack that shows stops. Each sets its own title. */
export const stopScreens = {
  stopDetailsScreen: { screen: () => StopDetailsScreen, options: () => ({ title: '' }) },
  departureRouteScreen: { screen: () => DepartureRouteScreen, options: () => ({ title: '' }) },
  lineRouteScreen: { screen: () => LineRouteScreen, options: () => ({ title: '' }) },
} satisfies ScreenTable;

/**
 * Kept apart from the departure screens, with a title that comes from the menu's texts.
 */
export const stopwiseSettingsScreens = {
  stopwiseSettings: {
    screen: () => StopwiseSettingsScreen,
    options: () => ({ title: i18n.menu.navigation.stopwiseSettings.headerTitle }),
  },
} satisfies ScreenTable;

/**
 * Both modals have a fixed title, unlike the stop screens above, which start with an empty one.
 */
export const stopwiseModals = {
  accessibilityInfoModal: {
    screen: () => AccessibilityInfoModal,
    options: () => ({ title: i18n.stopwise.explanationModal.title }),
  },
  quayAccessibilityModal: {
    screen: () => QuayAccessibilityModal,
    options: () => ({ title: i18n.stopwise.quayTitle }),
  },
} satisfies ScreenTable;

/**
 * The title is left empty here, so a heading has to come from elsewhere.
 */
export const ferryModals = {
  selectFerryModal: { screen: () => SelectFerryModal, options: () => ({ title: '' }) },
} satisfies ScreenTable;
