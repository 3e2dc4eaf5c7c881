/*
 * Offers the hooks that ask for coming departures, by stop or by line, and give them as rows. Both
 * ways end in fetchVisits, but a line first looks up the first stop of its timetable. The cache
 * holds plain visits, and `select` makes the rows for each view, so a limit is not part of a
 * query's key. The hooks are enabled only while their screen is in front.
 */
import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import { DateTime } from 'luxon';
import { getStartOfHalfHour } from '@/app/formatting/dayParts';
import { toMillis } from '@/app/time/toMillis';
import type { Direction } from '@/app/travel-information/line';
import { getTimeTableJourneyInTimeColumns, getVisits } from '@/app/travel-information/travelInformation';
import { isFailureOfType } from '@/app/travel-information/travelInformationError';
import type { GetVisitsRequest, Visit } from '@/app/travel-information/visit';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { ownOperator } from '../ownOperator';
import type { QueryOptions } from '../QueryOptions';
import { type DeparturesLimit, mapToNextDeparturePropsBuilder, type NextDepartureProps } from './NextDepartureProps';

export type NextDeparturesQuery = UseQueryResult<NextDepartureProps[]>;

const usualRefetchMillis = toMillis({ seconds: 30 });

/**
 * The whole request is part of the key, so the same stops in another order count as another query.
 */
function useVisitsQuery<Data = Visit[]>(request: GetVisitsRequest, options?: QueryOptions<Visit[], Data>) {
  return useQuery({ queryKey: ['getVisits', request], queryFn: () => fetchVisits(request), ...options });
}

async function fetchVisits(request: GetVisitsRequest): Promise<Visit[]> {
  try {
    // The await is needed: with a bare return, a rejected promise would slip past the catch below.
    return await getVisits(request);
  } catch (error) {
    // Having no departures is an answer too. Other failures go on to the query, which then reports
    // an error.
    if (isFailureOfType(error, 'NoVisitsFound')) return [];
    throw error;
  }
}

/** All views of a stop share one answer, of which each takes as many rows as it shows. */
export function useNextDeparturesQuery(
  stopCodes: string[],
  limit: DeparturesLimit = 'all',
  refetchInterval = usualRefetchMillis,
): NextDeparturesQuery {
  // A view that opens within a minute of the last answer starts with that answer and doesn't ask
  // at once; the refetch interval runs regardless of this. Ten minutes after its last view is
  // gone, an answer may be dropped.
  return useVisitsQuery(comingHourAt(stopCodes), {
    enabled: useIsScreenInFront(),
    select: mapToNextDeparturePropsBuilder(limit),
    staleTime: toMillis({ minute: 1 }),
    gcTime: toMillis({ minutes: 10 }),
    refetchInterval,
  });
}

export function useUniqueNextDeparturesQuery(stopCode: string): NextDeparturesQuery {
  return useNextDeparturesQuery([stopCode]);
}

/** The departures of one of our own lines from its first stop. */
export function useLineNextDeparturesQuery(
  linePlanningNumber: string,
  direction: Direction,
  limit: DeparturesLimit = 'all',
  refetchInterval = usualRefetchMillis,
): NextDeparturesQuery {
  return useQuery({
    queryKey: ['getTimeTableJourneys', linePlanningNumber, direction],
    // Each refetch looks up the timetable again before it asks for the visits, so it takes two
    // requests in a row.
    queryFn: () => fetchVisitsAtFirstStop(linePlanningNumber, direction),
    enabled: useIsScreenInFront(),
    // Other lines may leave from the same stop. They are taken out before the limit applies, or
    // else a limit of 2 could be used up by departures of another line.
    select: (visits) =>
      mapToNextDeparturePropsBuilder(limit)(visits.filter((visit) => visit.linePlanningNumber === linePlanningNumber)),
    refetchInterval,
  });
}

async function fetchVisitsAtFirstStop(linePlanningNumber: string, direction: Direction): Promise<Visit[]> {
  const { stops } = await getTimeTableJourneyInTimeColumns({
    dataOwnerCode: ownOperator,
    linePlanningNumber,
    direction,
    startDateTime: getStartOfHalfHour(DateTime.now()).toUTC().toISO()!,
  });
  const [firstStop] = stops;
  // Puts the query in its error state, so that a line without a timetable doesn't look like one
  // without departures.
  if (!firstStop) throw new Error(`Line ${linePlanningNumber} has no stops in its timetable`);
  return fetchVisits(comingHourAt([firstStop.clusterCode ?? '']));
}

/**
 * The codes have to be those of clusters, as the stop type says, which is why a line passes its
 * first stop's cluster code.
 */
function comingHourAt(stopCodes: string[]): GetVisitsRequest {
  return { stopCodes, stopType: 'Cluster', previewInterval: 60, passageType: 'Departure' };
}
