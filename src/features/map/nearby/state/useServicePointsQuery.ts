import { useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { i18n } from '@/localisation/v2/i18n';
import { PoiService } from '../../public/pois/PoiService';

/** All of the city at once: one answer serves the markers and the list. */
export function useServicePointsQuery(options: { enabled: boolean; staleTime: number }) {
  const service = useService(PoiService);
  return useQuery({
    queryKey: ['allServicePoints', i18n.getLanguage()],
    queryFn: () => service.getAllMapPois(),
    ...options,
  });
}
