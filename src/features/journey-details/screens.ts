/*
 * Lists the screens for an open journey and for the saved ones in two separate tables. Components
 * and options stand behind functions, so they are read when asked for and not while the module
 * loads.
 */
import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { travelPlannerHeaderRight } from '@/features/planner/public/planning/travelPlannerHeaderRight';
import { i18n } from '@/localisation/v2/i18n';
import { TravelAdvicesScreen } from './advices/TravelAdvicesScreen';
import { JourneyDetailsScreen } from './JourneyDetailsScreen';
import { JourneyLegScreen } from './leg-screen/JourneyLegScreen';

/**
 * With satisfies the table is checked against ScreenTable yet keeps its own exact keys.
 */
export const journeyDetailsScreens = {
  journeyDetailsScreen: {
    screen: () => JourneyDetailsScreen,
    options: () => ({ title: i18n.planner.journey.detailsHeaderTitle }),
  },
  journeyLegScreen: {
    screen: () => JourneyLegScreen,
    options: () => ({ title: i18n.planner.journeyLeg.detailsHeaderTitle, headerRight: travelPlannerHeaderRight }),
  },
} satisfies ScreenTable;

export const travelAdvicesScreens = {
  travelAdvices: {
    screen: () => TravelAdvicesScreen,
    options: () => ({ title: i18n.menu.navigation.travelAdvices.headerTitle }),
  },
} satisfies ScreenTable;
