/*
 * Loads a stop by its code and reshapes it for the screen: quays become a list of stop codes, and
 * lines are grouped by transport type and operator. An answer counts as fresh for a day.
 */
import { toMillis } from '@/app/time/toMillis';
import type { Stop } from '@/app/travel-information/stop';
import type { OperatorLinesLabelProps } from '@/design-system/cards/OperatorLinesLabel';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { groupByTransportTypeAndOperator } from '../public/stops/groupByTransportTypeAndOperator';
import { useStopByCodeQuery } from '../public/stops/stopQueries';

export interface StopDetailsData {
  stop: Omit<Stop, 'quays' | 'lines'> & { quayStopCodes: string[] };
  lines: OperatorLinesLabelProps[];
}

export function useStopDetailsQuery(stopCode: string) {
  return useStopByCodeQuery(
    { stopCode },
    {
      enabled: useIsScreenInFront(),
      staleTime: toMillis({ day: 1 }),
      gcTime: toMillis({ day: 1 }),
      select: mapToStopDetailsData,
    },
  );
}

/**
 * Defined outside the hook, so select stays the same function between renders. Missing quays or
 * lines become empty arrays, so readers need no check.
 */
function mapToStopDetailsData({ quays, lines, ...stop }: Stop): StopDetailsData {
  return {
    stop: { ...stop, quayStopCodes: quays?.map(({ stopCode }) => stopCode) ?? [] },
    lines: groupByTransportTypeAndOperator(lines ?? []),
  };
}
