/*
 * Fetches the disruptions of lines and the outages, each in the current language.
 */
import { useQuery } from '@tanstack/react-query';
import { toMillis } from '@/app/time/toMillis';
import { getConveyanceDisruptions, getDisruptions } from '@/app/travel-information/travelInformation';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { i18n } from '@/localisation/v2/i18n';

/**
 * An answer counts as fresh for one minute, and is dropped three minutes after its last user has
 * gone.
 */
const listTimes = { staleTime: toMillis({ minute: 1 }), gcTime: toMillis({ minutes: 3 }) };

export function useDisruptionsQuery() {
  const language = i18n.getLanguage();
  return useQuery({
    queryKey: ['getDisruptions', language],
    queryFn: () => getDisruptions({ language }),
    enabled: useIsScreenInFront(),
    ...listTimes,
  });
}

export function useConveyanceDisruptionsQuery() {
  const language = i18n.getLanguage();
  return useQuery({
    queryKey: ['getConveyanceDisruptions', language],
    queryFn: () => getConveyanceDisruptions({ language }),
    enabled: useIsScreenInFront(),
    ...listTimes,
  });
}
