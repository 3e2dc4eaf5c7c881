import type { ScreenTable } from '@/app/navigation/ScreenTable';
import { journeyDetailsScreens } from '@/features/journey-details/screens';
import { journeyListScreens } from '@/features/planner/screens';

/** In every stack that has a planner state of its own. */
export const journeyScreens = {
  ...journeyListScreens,
  ...journeyDetailsScreens,
} satisfies ScreenTable;
