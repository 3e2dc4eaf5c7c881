import { useQuery } from '@tanstack/react-query';
import { askEvery } from '@/app/queries/askAgain';
import { toMillis } from '@/app/time/toMillis';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { plannedJourneyQuery } from '@/features/planner/public/planning/journeyQueries';
import { type SelectedJourney, usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { isReplannableJourney } from './legs/isReplannableJourney';

// Which journey is open stands in the planner of the tab, as it read when the traveller chose it.
// How it runs now stands in the query cache, which begins with that copy.

/** The open journey, as it was last heard of. */
export function useSelectedJourney(): SelectedJourney | undefined {
  const chosen = usePlanner().selectedJourney;
  const { data } = useQuery({ ...plannedJourneyQuery(chosen?.journeyId), initialData: chosen, enabled: false });
  return data && { ...data, isLastMileReplanned: chosen?.isLastMileReplanned === true };
}

/** Asks for the open journey again every minute, while the screen is in front. */
export function useSelectedJourneyRefresh() {
  const chosen = usePlanner().selectedJourney;
  const isFocused = useIsScreenInFront();
  return useQuery({
    ...plannedJourneyQuery(chosen?.journeyId),
    initialData: chosen,
    enabled: isFocused && Boolean(chosen?.journeyId) && isReplannableJourney(chosen!),
    staleTime: toMillis({ minute: 1 }),
    refetchInterval: askEvery(toMillis({ minute: 1 })),
  });
}
