import { useQuery } from '@tanstack/react-query';

/**
 * What the reseller has on offer at this moment: asked anew each time that a step is shown or the app comes back to it,
 * and never taken from an earlier answer. A failure counts as nothing on offer.
 */
export function useOffer<Entry>(queryKey: unknown[], load: () => Promise<Entry[]>) {
  const { data, isFetching, isError } = useQuery({
    queryKey,
    queryFn: load,
    gcTime: 0,
    retry: false,
    refetchOnReconnect: false,
  });
  return { entries: (!isError && data) || [], isLoading: isFetching };
}
