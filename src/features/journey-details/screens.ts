import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { i18n } from '@/localisation/v2/i18n';
import { JourneyDetailsScreen } from './JourneyDetailsScreen';

export const journeyDetailsScreens = {
  journeyDetailsScreen: {
    screen: () => JourneyDetailsScreen,
    options: () => ({ title: i18n.planner.journey.detailsHeaderTitle }),
  },
} satisfies ScreenTable;
