import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { askEvery } from '@/app/queries/askAgain';
import { toMillis } from '@/app/time/toMillis';
import type { Journey } from '@/app/travel-information/journey';
import type { JourneysResponse } from '@/app/travel-information/journeyPlanning';
import { getPlannedJourney, getValidDateRange } from '@/app/travel-information/travelInformation';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { type PlanJourneysRequest, planJourneys } from './planJourneys';

interface PlanJourneysQuery<Data> extends Omit<PlanJourneysRequest, 'requestState'> {
  queryOptions?: Omit<Partial<UseQueryOptions<JourneysResponse, Error, Data>>, 'queryKey' | 'queryFn'>;
}

/** One first page, for views that don't page on. */
export function usePlanJourneysQuery<Data = JourneysResponse>({ queryOptions, ...request }: PlanJourneysQuery<Data>) {
  'use no memo'; // The current position moves within one and the same location.
  const { locationFrom, locationTo, dateTime, requestType, journeyOptions } = request;
  const isKnown = locationFrom.isKnown && locationTo.isKnown;
  const [from, to] = isKnown ? [locationFrom.planId, locationTo.planId] : [];
  return useQuery({
    queryKey: ['planJourneys', { from, to, dateTime, requestType, journeyOptions }],
    queryFn: () => planJourneys(request),
    ...queryOptions,
    ...(!isKnown && { enabled: false }),
  });
}

export function plannedJourneyKey(journeyId: string | undefined) {
  return ['plannedJourney', journeyId];
}

/** A journey as it runs now, fetched again every minute while its screen is in front. */
export function usePlannedJourneyQuery(
  journeyId: string | undefined,
  replannable: boolean,
  options: Omit<Partial<UseQueryOptions<Journey>>, 'queryKey' | 'queryFn'> = {},
) {
  const isFocused = useIsScreenInFront();
  return useQuery({
    queryKey: plannedJourneyKey(journeyId),
    queryFn: () => fetchPlannedJourney(journeyId),
    enabled: Boolean(journeyId) && isFocused && replannable,
    staleTime: toMillis({ minute: 1 }),
    gcTime: toMillis({ minutes: 5 }),
    refetchInterval: askEvery(toMillis({ minute: 1 })),
    refetchOnWindowFocus: false,
    refetchOnMount: false,
    ...options,
  });
}

async function fetchPlannedJourney(journeyId: string | undefined): Promise<Journey> {
  if (!journeyId) throw new Error('No journeyId provided');
  const [journey] = (await getPlannedJourney({ journeyId })).journeys;
  if (!journey) throw new Error('The journey is no longer known');
  return journey;
}

/** The span within which journeys can be planned. */
export function useValidDateRangeQuery() {
  return useQuery({
    queryKey: ['ValidDateRange'],
    queryFn: () => getValidDateRange(),
    staleTime: toMillis({ hours: 2 }),
    gcTime: toMillis({ hours: 2 }),
  });
}
