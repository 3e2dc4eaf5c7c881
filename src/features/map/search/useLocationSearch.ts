/*
 * Looks up locations for a text in two ways: the list follows the typing after a short pause,
 * while a submit asks for the text as it is at that moment.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { useDebounced } from '@/design-system/hooks/useDebounced';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import {
  findLocationQuery,
  isLongEnoughToSearch,
  useFindLocationQuery,
} from '@/features/planner/public/places/placeQueries';

const typingPauseMillis = 100;

export function useLocationSearch(text: string, isOpen: boolean) {
  const queryClient = useQueryClient();
  const isFocused = useIsScreenInFront();
  const settledText = useDebounced(text, typingPauseMillis);
  // A covered screen keeps its panel but loads nothing, as only the query looks at isFocused.
  const isActive = isOpen && isLongEnoughToSearch(settledText);
  const results = useFindLocationQuery(settledText, { enabled: isActive && isFocused });

  return {
    isActive,
    results,
    /** For the text as it stands: the results on show may be those of an earlier one. */
    async findFirstResult(): Promise<JourneyAdviceLocation | undefined> {
      if (!isLongEnoughToSearch(text)) return undefined;
      // A cached answer that is still fresh is used again. A failure becomes an empty list, so the
      // caller gets undefined, just as when nothing matches.
      const locations = await queryClient.fetchQuery(findLocationQuery(text)).catch(() => []);
      return locations[0];
    },
  };
}
