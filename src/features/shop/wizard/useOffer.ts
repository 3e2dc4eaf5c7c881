import { useQuery } from '@tanstack/react-query';
import type { ViewedQuery } from '@/design-system/query-view/QueryView';

/**
 * What the reseller has on offer at this moment: asked anew each time that a step is shown or the app comes back to it,
 * and never taken from an earlier answer.
 */
export function useOffer<Entry>(queryKey: unknown[], load: () => Promise<Entry[]>): ViewedQuery<Entry[]> {
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey,
    queryFn: load,
    gcTime: 0,
    // Nothing goes from under a choice that is being made.
    refetchOnReconnect: ({ state }) => state.status === 'error',
  });
  return { data: isFetching || isError ? undefined : data, isError, refetch };
}
