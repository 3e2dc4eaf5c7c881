/*
 * Fetches the ferry stops and the ferry lines for a choice list, each under a fixed key, so all
 * users of a hook share one cached answer.
 */
import { useQuery } from '@tanstack/react-query';
import { toMillis } from '@/app/time/toMillis';
import type { TimeTableLine } from '@/app/travel-information/line';
import { getFerryStops, getLinesByOwner } from '@/app/travel-information/travelInformation';
import { ownOperator } from '../ownOperator';

/**
 * Fresh for an hour; an unused list is dropped after four.
 */
const ferryListTimes = { staleTime: toMillis({ hour: 1 }), gcTime: toMillis({ hours: 4 }) };

export function useFerryStopsQuery() {
  return useQuery({
    queryKey: ['getFerryStops'],
    queryFn: async () => (await getFerryStops()).sort((a, b) => a.stopName.localeCompare(b.stopName)),
    ...ferryListTimes,
  });
}

export function useFerryLinesQuery() {
  return useQuery({
    queryKey: ['getFerryLines'],
    queryFn: () => getLinesByOwner({ dataOwnerCode: ownOperator }),
    select: filterLines,
    ...ferryListTimes,
  });
}

/** The ferry lines by their numbers: V1, V7, V10. */
export function filterLines(lines: readonly TimeTableLine[]): TimeTableLine[] {
  // The filter makes a new array, so sorting leaves the cached lines alone.
  return lines
    .filter(({ modalities }) => modalities.every(({ transportType }) => transportType === 'Ferry'))
    .sort((a, b) => numberOf(a) - numberOf(b) || 0);
}

function numberOf({ linePublicName }: TimeTableLine): number {
  // Skips the leading letter: "V10" gives 10. A name without digits after it gives NaN, which the
  // sort counts as equal.
  return Number.parseInt(linePublicName.slice(1), 10);
}
