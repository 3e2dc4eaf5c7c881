/*
 * Two query hooks for trips: one for a trip whose number is known, one that finds a line's next
 * trip in a direction. The second first asks for the line's journeys, picks one, then fetches that
 * trip by its number.
 */
import { useQuery } from '@tanstack/react-query';
import { DateTime } from 'luxon';
import { askEvery } from '@/app/queries/askAgain';
import { toMillis } from '@/app/time/toMillis';
import type { Direction, GetLineByNumberRequest } from '@/app/travel-information/line';
import { getJourneyByNumber, getJourneysByOwner } from '@/app/travel-information/travelInformation';
import type { GetJourneyByNumberRequest, TimeTableJourney } from '@/app/travel-information/trip';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import type { QueryOptions } from '../public/QueryOptions';

interface Trips {
  journeys: TimeTableJourney[];
}

export function useJourneyByNumberQuery(
  request: GetJourneyByNumberRequest & { datetime: Date },
  options?: QueryOptions<Trips>,
) {
  // The moment is part of the key to the millisecond, so a caller must keep the same Date between
  // renders; a new one each time would start a new query each time.
  return useQuery({
    queryKey: ['journeyByNumber', { ...request, datetime: request.datetime.toISOString() }],
    queryFn: () => getJourneyByNumber(request),
    ...options,
  });
}

/** The first trip that has yet to start; null when there is none. */
export function useLineNextJourneyQuery(line: GetLineByNumberRequest, direction: Direction) {
  // Nothing is kept once unused, so a returning screen doesn't begin with a trip that may have
  // left.
  return useQuery({
    queryKey: ['JourneyByNumberByOwner', line, direction],
    queryFn: () => fetchNextJourney(line, direction),
    enabled: useIsScreenInFront(),
    refetchInterval: askEvery(toMillis({ minute: 1 })),
    staleTime: 0,
    gcTime: 0,
  });
}

async function fetchNextJourney(line: GetLineByNumberRequest, direction: Direction): Promise<Trips | null> {
  // A single moment serves both requests and the comparison, so they can't disagree about what has
  // started.
  const now = DateTime.now();
  const { journeys } = await getJourneysByOwner({ ...line, datetime: now });
  // Takes the first match in the order received; nothing is sorted here. A trip that starts
  // exactly now is passed over.
  const next = journeys.find((trip) => trip.direction === direction && DateTime.fromISO(trip.startDatetime) > now);
  // Null and not undefined, which a query function may not return.
  if (!next?.journeyNumber) return null;
  return getJourneyByNumber({ ...line, journeyNumber: next.journeyNumber, datetime: now });
}
