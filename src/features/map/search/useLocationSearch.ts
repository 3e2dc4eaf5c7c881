import { useEffect, useEffectEvent, useState } from 'react';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { useDebounced } from '@/design-system/hooks/useDebounced';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { minimumFindLocationsSearchLength, useFindLocationQuery } from '@/features/planner/public/places/placeQueries';

const typingPauseMillis = 100;

export function useLocationSearch(
  text: string,
  isOpen: boolean,
  onFirstResult: (first: JourneyAdviceLocation) => void,
) {
  const isFocused = useIsScreenInFront();
  const settledText = useDebounced(text, typingPauseMillis);
  const isActive = isOpen && settledText.length >= minimumFindLocationsSearchLength;
  const results = useFindLocationQuery(settledText, { enabled: isActive && isFocused });

  const [submittedText, setSubmittedText] = useState<string>();
  if (submittedText !== undefined && (submittedText !== text || !isOpen)) setSubmittedText(undefined);

  const first = submittedText === settledText && !results.isPlaceholderData ? results.data?.[0] : undefined;
  const take = useEffectEvent(onFirstResult);
  useEffect(() => {
    if (first) take(first);
  }, [first]);

  return {
    isActive,
    results,
    /** Waits for the answer to the text as it stands: the results on show may be those of an earlier one. */
    takeFirstResult: () => setSubmittedText(text),
  };
}
