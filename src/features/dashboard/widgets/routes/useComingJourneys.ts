import { DateTime } from 'luxon';
import type { Journey } from '@/app/travel-information/journey';
import { useWhenActive } from '@/design-system/hooks/useWhenActive';
import type { JourneyListRequest } from '@/features/planner/public/planning/useJourneyList';
import { useJourneyList } from '@/features/planner/public/planning/useJourneyList';

const journeysShown = 3;

/** The next few journeys of a route, from the planner's preferred one on. */
export function useComingJourneys(request: JourneyListRequest) {
  const { allJourneys, preferredJourneyId, isInitialLoading, initialError, reset } = useJourneyList(request);
  const start = Math.max(
    allJourneys.findIndex(({ journeyId }) => journeyId === preferredJourneyId),
    0,
  );
  const journeys = allJourneys.slice(start, start + journeysShown);

  // A phone keeps the app open for days: the morning must not bring last night's journeys.
  useWhenActive(() => {
    if (journeys.length > 0 && journeys.every(hasLeft)) reset();
  });

  return { journeys, isLoading: isInitialLoading, error: initialError, planAgain: reset };
}

function hasLeft({ departureRealDatetime, departureDatetime }: Journey): boolean {
  return DateTime.fromISO(departureRealDatetime || departureDatetime) < DateTime.now();
}
