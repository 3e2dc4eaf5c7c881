import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { useRefresh } from '@/design-system/hooks/useRefresh';
import { Spinner } from '@/design-system/spinner/Spinner';
import { spinnerStyles } from '@/design-system/style/placeStyles';
import { usePlanner } from '../public/planning/PlannerContext';
import { type JourneyListRequest, useJourneyList } from '../public/planning/useJourneyList';
import { FoundJourneys } from './FoundJourneys';
import { PlanningError } from './PlanningError';

interface Props {
  settings: JourneyListRequest;
  /** In which the list stands. */
  scrollView: RefObject<ScrollView | null>;
}

export function JourneyList({ settings, scrollView }: Props) {
  const { timeOptions, fixTime } = usePlanner();
  const list = useJourneyList(settings, () => {
    if (!timeOptions.dateTime.isNow()) return 'continue';
    // The fixed moment is another request, for which the list runs again.
    fixTime();
    return 'abort';
  });
  useRefresh('reset', list.reset);

  if (list.isInitialLoading) return <Spinner style={spinnerStyles.screenSpinner} />;
  if (list.initialError) return <PlanningError error={list.initialError} onTryAgain={list.reset} />;
  return <FoundJourneys list={list} scrollView={scrollView} />;
}
