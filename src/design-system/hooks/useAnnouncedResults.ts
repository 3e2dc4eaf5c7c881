import { useEffect } from 'react';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { announce } from '@/platform/announcing/announce';

/** Has a screen reader say how much a search has found, as soon as it is done. That it found nothing stands in sight. */
export function useAnnouncedResults(count: number | undefined, answer?: unknown): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next answer may hold just as much
  useEffect(() => {
    if (count) announce(formatString(i18n.general.found, { count: String(count) }));
  }, [count, answer]);
}
