/*
 * Wraps the travel information in queries for views: a first page of journeys, one planned
 * journey, and the dates that can be planned. The query keys decide what is shared and when
 * something is asked again, so whatever changes an answer has to be part of its key.
 */
import { queryOptions, type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { toMillis } from '@/app/time/toMillis';
import type { Journey } from '@/app/travel-information/journey';
import type { JourneysResponse } from '@/app/travel-information/journeyPlanning';
import { getPlannedJourney, getValidDateRange } from '@/app/travel-information/travelInformation';
import { TravelInformationFailure } from '@/app/travel-information/travelInformationError';
import { type PlanJourneysRequest, planJourneys } from './planJourneys';

interface PlanJourneysQuery<Data> extends Omit<PlanJourneysRequest, 'requestState'> {
  queryOptions?: Omit<Partial<UseQueryOptions<JourneysResponse, Error, Data>>, 'queryKey' | 'queryFn'>;
}

/** One first page, for views that don't page on. */
export function usePlanJourneysQuery<Data = JourneysResponse>({ queryOptions, ...request }: PlanJourneysQuery<Data>) {
  'use no memo'; // The current position moves within one and the same location.
  const { locationFrom, locationTo, dateTime, requestType, journeyOptions } = request;
  const isKnown = locationFrom.isKnown && locationTo.isKnown;
  // Reading planId on each render puts a moved current position into the key, which starts a new
  // query. With an unknown place neither planId is read.
  const [from, to] = isKnown ? [locationFrom.planId, locationTo.planId] : [];
  // The switch-off comes after the caller's options, so enabled: true cannot start a query with an
  // unknown place.
  return useQuery({
    queryKey: ['planJourneys', { from, to, dateTime, requestType, journeyOptions }],
    queryFn: () => planJourneys(request),
    ...queryOptions,
    ...(!isKnown && { enabled: false }),
  });
}

/** One journey as it runs now. */
export function plannedJourneyQuery(journeyId: string | undefined) {
  return queryOptions({
    queryKey: ['plannedJourney', journeyId],
    queryFn: () => fetchPlannedJourney(journeyId),
  });
}

/**
 * A missing id or an empty answer becomes an error, so data is always a journey. The second
 * carries the type NotFound.
 */
async function fetchPlannedJourney(journeyId: string | undefined): Promise<Journey> {
  if (!journeyId) throw new Error('No journeyId provided');
  const [journey] = (await getPlannedJourney({ journeyId })).journeys;
  if (!journey) throw new TravelInformationFailure('NotFound', 'The journey is no longer known');
  return journey;
}

/** The span within which journeys can be planned. */
export function useValidDateRangeQuery() {
  // The key has no parameters, so all users share one answer, which counts as fresh for two hours.
  return useQuery({
    queryKey: ['ValidDateRange'],
    queryFn: () => getValidDateRange(),
    staleTime: toMillis({ hours: 2 }),
    gcTime: toMillis({ hours: 2 }),
  });
}
