import { useInfiniteQuery } from '@tanstack/react-query';
import { onlyUniqueProp } from '@/app/lists/lists';
import { useService } from '@/app/registry/useService';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import type { Period } from '../period/Period';
import { EmvService } from '../public/back-office/EmvService';
import type { Bearer } from '../public/bearers/Bearer';

/** The pages loaded so far. Another card, period or attempt starts again at the first, and no late answer reaches it. */
export function useTravelHistory(bearer: Bearer, { fromDate, toDate }: Period, attempt: number) {
  const service = useService(EmvService);
  const isInFront = useIsScreenInFront();
  return useInfiniteQuery({
    queryKey: ['emvTravelHistory', bearer, fromDate, toDate, attempt],
    queryFn: ({ pageParam }) => service.getTravelHistory([bearer.xBot], fromDate, toDate, pageParam),
    initialPageParam: 0,
    getNextPageParam: ({ nextPage }) => nextPage || null,
    select: ({ pages }) => pages.flatMap(({ trips }) => trips).filter(onlyUniqueProp(({ id }) => id)),
    enabled: isInFront,
    gcTime: 0,
  });
}
