import { useEffect, useEffectEvent } from 'react';
import type { Journey } from '@/app/travel-information/journey';
import { usePlannedJourneyQuery } from '@/features/planner/public/planning/journeyQueries';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { isReplannableJourney } from './legs/isReplannableJourney';

/** Asks for the selected journey every minute, and puts each fresh copy in its place. */
export function useFreshJourney() {
  const { selectedJourney, setSelectedJourney } = usePlanner();
  const isReplannable = selectedJourney !== undefined && isReplannableJourney(selectedJourney);
  const query = usePlannedJourneyQuery(selectedJourney?.journeyId, isReplannable, { initialData: selectedJourney });

  const select = useEffectEvent((fresh: Journey) => {
    if (fresh === selectedJourney) return;
    setSelectedJourney({ ...fresh, isLastMileReplanned: selectedJourney?.isLastMileReplanned === true });
  });
  useEffect(() => {
    if (query.data) select(query.data);
  }, [query.data]);

  return query;
}
