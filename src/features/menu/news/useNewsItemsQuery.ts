/*
 * Gets the news items through the query cache. The language is part of the key, so each language
 * keeps its own list and a switch never shows the items of the other.
 */
import { useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { toMillis } from '@/app/time/toMillis';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { i18n } from '@/localisation/v2/i18n';
import { WebContentfulService } from '../public/news/WebContentfulService';

export function useNewsItemsQuery() {
  const service = useService(WebContentfulService);
  const language = i18n.getLanguage();
  // A list younger than a minute is reused without a new request, and one that no view uses is
  // dropped after an hour. Nothing is fetched by itself while the screen is not in front.
  return useQuery({
    queryKey: ['newsItems', language],
    queryFn: () => service.getNewsItems(language),
    enabled: useIsScreenInFront(),
    staleTime: toMillis({ minutes: 1 }),
    gcTime: toMillis({ hours: 1 }),
  });
}
