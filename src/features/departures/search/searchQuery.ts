/*
 * Searches lines and stops for one text and joins them in a single query. The lines come from one
 * long-lived list that is filtered on the device, while the stops are asked for per text. Both go
 * through the same query client, so a repeated search can be answered from their caches although
 * the joined result is stale at once.
 */
import { type QueryClient, useQuery } from '@tanstack/react-query';
import { toMillis } from '@/app/time/toMillis';
import type { TimeTableLine } from '@/app/travel-information/line';
import type { Stop } from '@/app/travel-information/stop';
import { getGroupedLinesByOwner, getStopsByQuery } from '@/app/travel-information/travelInformation';
import { isFailureOfType } from '@/app/travel-information/travelInformationError';
import { ownOperator } from '../public/ownOperator';
import type { QueryOptions } from '../public/QueryOptions';
import { type ByTransportType, matchLines } from './matchLines';

export interface LinesAndStops {
  transportTypesWithLines: ByTransportType<TimeTableLine>;
  stops: Stop[];
}

/**
 * Options are spread last, so a caller can override the settings here, and `select` can change the
 * type of the data.
 */
export function useTransportTypesWithLinesAndStopsByQueryQuery<Data = LinesAndStops>(
  searchString: string,
  options?: QueryOptions<LinesAndStops, Data>,
) {
  return useQuery({
    queryKey: ['getLinesAndStopsByQuery', searchString],
    queryFn: ({ client }) => searchLinesAndStops(client, searchString),
    staleTime: 0,
    gcTime: toMillis({ seconds: 30 }),
    ...options,
  });
}

async function searchLinesAndStops(client: QueryClient, searchString: string): Promise<LinesAndStops> {
  // Waits for both outcomes; Promise.all would reject on failing stops and lose the lines.
  const [lines, stops] = await Promise.allSettled([fetchOwnLines(client), searchStops(client, searchString)]);
  // Without the lines the whole search fails, even when stops were found.
  if (lines.status === 'rejected') throw lines.reason;
  const transportTypesWithLines = matchLines(searchString, lines.value);
  if (stops.status === 'fulfilled') return { transportTypesWithLines, stops: stops.value };

  // As long as there is a connection, the lines can be shown without the stops.
  const hasLines = Object.keys(transportTypesWithLines).length > 0;
  // For "tram 5" with a matching line, a general stops error still gives that line with no stops;
  // a network error is thrown regardless.
  if (!hasLines || isFailureOfType(stops.reason, 'NetworkError')) throw stops.reason;
  return { transportTypesWithLines, stops: [] };
}

/**
 * The key holds no search text, so different searches share one list for twelve hours.
 */
function fetchOwnLines(client: QueryClient) {
  return client.fetchQuery({
    queryKey: ['getVelunoLines'],
    queryFn: () => getGroupedLinesByOwner({ dataOwnerCode: ownOperator }),
    staleTime: toMillis({ hours: 12 }),
    gcTime: toMillis({ hours: 12 }),
  });
}

function searchStops(client: QueryClient, searchString: string): Promise<Stop[]> {
  return client.fetchQuery({
    queryKey: ['getStopsByQuery', searchString],
    queryFn: () =>
      getStopsByQuery({ searchString, includeDetails: true }).catch((error) => {
        // Finding no stops becomes an empty list inside the query function, so it is cached as a
        // success rather than treated as a failure.
        if (isFailureOfType(error, 'NoStopsFound')) return [];
        throw error;
      }),
    staleTime: toMillis({ minutes: 2 }),
    gcTime: toMillis({ minutes: 2 }),
  });
}
