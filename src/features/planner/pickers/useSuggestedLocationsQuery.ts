import { useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { toMillis } from '@/app/time/toMillis';
import { i18n } from '@/localisation/v2/i18n';
import { SuggestedLocationsService } from './SuggestedLocationsService';

export function useSuggestedLocationsQuery() {
  const service = useService(SuggestedLocationsService);
  return useQuery({
    queryKey: ['suggestedLocations', i18n.getLanguage()],
    queryFn: () => service.getSuggestedLocations(),
    staleTime: toMillis({ minutes: 15 }),
    gcTime: toMillis({ hours: 24 }),
  });
}
