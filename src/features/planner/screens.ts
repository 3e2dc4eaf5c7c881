import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { PlannerScreen } from './journeys/PlannerScreen';
import { LocationPickerModal } from './pickers/LocationPickerModal';
import { TravelLocationPickerModal } from './pickers/TravelLocationPickerModal';
import { LocationPromptModal } from './prompt/LocationPromptModal';
import { travelPlannerHeaderRight } from './public/planning/travelPlannerHeaderRight';

export const journeyListScreens = {
  plannerScreen: {
    screen: () => PlannerScreen,
    options: () => ({ title: i18n.planner.journeyList.headerTitle, headerRight: travelPlannerHeaderRight }),
  },
} satisfies ScreenTable;

export const plannerModals = {
  locationRequiredPrompt: {
    screen: () => LocationPromptModal,
    options: () => ({ title: i18n.navigation.modals.locationRequiredPrompt.title }),
  },
  locationPickerModal: { screen: () => LocationPickerModal, options: () => ({ headerShown: false }) },
  travelLocationPickerModal: { screen: () => TravelLocationPickerModal, options: () => ({ headerShown: false }) },
} satisfies ScreenTable;
