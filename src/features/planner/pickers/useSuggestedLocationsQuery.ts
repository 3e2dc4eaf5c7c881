import { useQuery } from '@tanstack/react-query';
import { toMillis } from '@/app/formatting/toMillis';
import { useService } from '@/app/registry/useService';
import { SuggestedLocationsService } from './SuggestedLocationsService';

export function useSuggestedLocationsQuery() {
  const service = useService(SuggestedLocationsService);
  return useQuery({
    queryKey: ['suggestedLocations'],
    queryFn: () => service.getSuggestedLocations(),
    staleTime: toMillis({ minutes: 15 }),
    gcTime: toMillis({ hours: 24 }),
  });
}
