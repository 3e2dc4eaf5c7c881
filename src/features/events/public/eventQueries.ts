/*
 * Gives components the event page as a cached query, with or without its filter categories. The
 * two are cached under separate keys, so each fetches the page for itself.
 */
import { useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { toMillis } from '@/app/time/toMillis';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { EventLocationsService } from './EventLocationsService';

/**
 * Answers are reused for five minutes without a new request, and dropped after fifteen minutes
 * without a user.
 */
const freshness = { staleTime: toMillis({ minutes: 5 }), gcTime: toMillis({ minutes: 15 }) };

export function useEventLocationPageQuery() {
  const service = useService(EventLocationsService);
  return useQuery({
    queryKey: ['locationsEventPage'],
    // React Query doesn't accept undefined as data, so no event becomes null.
    queryFn: async () => (await service.getLocationsEventPage()) ?? null,
    enabled: useIsScreenInFront(0),
    ...freshness,
  });
}

export function useEventLocationPageQueryWithFilters() {
  const service = useService(EventLocationsService);
  return useQuery({
    queryKey: ['locationsEventPageWithFilters'],
    async queryFn() {
      const page = await service.getLocationsEventPage();
      if (!page) return null;
      // Has to wait for the page, whose id and dates it needs.
      const eventFilterCategories = await service.getFilterCategoriesOfEvent(page.id, page.dateRange);
      return { locationsEventPage: page, eventFilterCategories };
    },
    enabled: useIsScreenInFront(0),
    ...freshness,
  });
}
