import { useQuery } from '@tanstack/react-query';
import { useIsScreenInFront } from '../hooks/useIsScreenInFront';
import type { ViewedQuery } from './QueryView';

/**
 * For `QueryView`: a list that the store keeps, and that is fetched afresh each time one comes to the screen. A failure
 * matters only while nothing is kept.
 */
export function useKeptContent<Item>(
  queryKey: string[],
  kept: Item[],
  refresh: () => Promise<unknown>,
): ViewedQuery<Item[]> {
  const { isSuccess, isError, refetch } = useQuery({
    queryKey,
    queryFn: () => refresh().then(() => true),
    enabled: useIsScreenInFront(0),
    gcTime: 0,
  });
  return { data: kept.length > 0 || isSuccess ? kept : undefined, isError, refetch };
}
