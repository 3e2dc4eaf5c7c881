import { hashKey, type UseQueryResult, useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { toMillis } from '@/app/time/toMillis';
import type { Area } from '@/design-system/map/geo/Area';
import type { QueryOptions } from '../../QueryOptions';
import { useAccessibilityProfile } from '../profile/stopwiseSettings';
import type { Quay } from './Quay';
import { StopwiseService } from './StopwiseService';

export type QuaysQuery = UseQueryResult<Quay[]>;

const staleTime = toMillis({ hour: 1 });
const gcTime = toMillis({ hours: 12 });

// Both queries rate for the profile in their key, also when the traveller sets another while they are under way.

export function useQuaysQuery({ quayCodes }: { quayCodes?: string[] }, options?: QueryOptions<Quay[]>): QuaysQuery {
  const service = useService(StopwiseService);
  const profile = useAccessibilityProfile();
  return useQuery({
    queryKey: ['getChbQuays', profile, quayCodes],
    queryFn: () => service.getQuays(quayCodes ?? [], profile),
    staleTime,
    gcTime,
    ...options,
  });
}

export function useQuaysByAreaQuery(area: Area, options?: QueryOptions<Quay[]>): QuaysQuery {
  const service = useService(StopwiseService);
  const profile = useAccessibilityProfile();
  return useQuery({
    queryKey: ['getChgQuaysByArea', profile, area] as readonly unknown[],
    queryFn: () => service.getQuaysByGeoArea(area, profile),
    // The quays of the former area stay meanwhile, but never the scores of a former profile.
    placeholderData: (quays, former) => (hashKey([former?.queryKey[1]]) === hashKey([profile]) ? quays : undefined),
    staleTime,
    gcTime,
    ...options,
  });
}
