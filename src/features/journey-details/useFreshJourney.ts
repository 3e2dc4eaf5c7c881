import { useEffect } from 'react';
import { usePlannedJourneyQuery } from '@/features/planner/planning/journeyQueries';
import { usePlanner } from '@/features/planner/planning/PlannerContext';
import { isReplannableJourney } from './legs/isReplannableJourney';

/** Asks for the selected journey every minute, and puts each fresh copy in its place. */
export function useFreshJourney() {
  const { selectedJourney, setSelectedJourney } = usePlanner();
  const isReplannable = selectedJourney !== undefined && isReplannableJourney(selectedJourney);
  const query = usePlannedJourneyQuery(selectedJourney?.journeyId, isReplannable, { initialData: selectedJourney });

  useEffect(() => {
    if (!query.data || query.data === selectedJourney) return;
    const isLastMileReplanned = selectedJourney?.isLastMileReplanned === true;
    setSelectedJourney({ ...query.data, isLastMileReplanned });
  }, [query.data]);

  return query;
}
