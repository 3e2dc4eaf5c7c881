/*
 * Offers the queries through which screens get stops: by map rectangle, around a position, by
 * favourite codes, one by code, or at an exact location. Each request is part of its query key, so
 * another area or code gets its own cache entry. The nearby and favourite lists are cut down to
 * card fields by `select`, while the cache keeps the full stops.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { toMillis } from '@/app/time/toMillis';
import type { Coordinate } from '@/app/travel-information/location';
import type { GetStopsByCircleRequest, GetStopsByRectangleRequest, Stop } from '@/app/travel-information/stop';
import { getStopsByCircle, getStopsByCodes, getStopsByRectangle } from '@/app/travel-information/travelInformation';
import { TravelInformationFailure } from '@/app/travel-information/travelInformationError';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { findStopByExactLocation } from '@/features/planner/public/places/findStopByExactLocation';
import type { QueryOptions } from '../QueryOptions';
import { mapToStopControllerProps } from './StopControllerProps';

/**
 * A list counts as fresh for one minute, so a remount within it sends no request. Unused lists
 * stay in the cache for ten.
 */
const stopListTimes = { staleTime: toMillis({ minute: 1 }), gcTime: toMillis({ minutes: 10 }) };
const nearbyMeters = 500;

/**
 * `Data` differs from `Stop[]` only when the options hold a `select`. The options are spread last,
 * so they can also override the cache times.
 */
export function useStopsByRectangleQuery<Data = Stop[]>(
  request: GetStopsByRectangleRequest,
  options?: QueryOptions<Stop[], Data>,
) {
  return useQuery({
    queryKey: ['getStopsByRectangle', request],
    queryFn: () => getStopsByRectangle(request),
    ...stopListTimes,
    ...options,
  });
}

export function useStopsByCircleQuery<Data = Stop[]>(
  request: GetStopsByCircleRequest,
  options?: QueryOptions<Stop[], Data>,
) {
  return useQuery({
    queryKey: ['getStopsByCircle', request],
    queryFn: () => getStopsByCircle(request),
    ...stopListTimes,
    ...options,
  });
}

/** The stops within a short walk. The former ones stay while those of a new position load. */
export function useNearbyStopsQuery(position: Coordinate) {
  // The position is in the key, so every move starts a new entry without data; the placeholder
  // fills that gap with the former list.
  return useStopsByCircleQuery(
    { ...position, radius: nearbyMeters, stopType: 'Cluster' },
    { enabled: useIsScreenInFront(), placeholderData: keepPreviousData, select: toStopCards },
  );
}

/**
 * The order of the codes counts in the key: the same favourites in another order are fetched as a
 * new entry.
 */
export function useFavoriteStopsQuery(stopCodes: string[]) {
  const isFocused = useIsScreenInFront();
  return useQuery({
    queryKey: ['getStopsByCodes', stopCodes],
    // A pull to refresh asks also when the query is switched off.
    queryFn: async () => (stopCodes.length > 0 ? getStopsByCodes({ stopCodes }) : []),
    enabled: isFocused && stopCodes.length > 0,
    select: toStopCards,
    ...stopListTimes,
  });
}

/**
 * Being defined outside the hooks, this keeps one identity across renders, so the query library
 * needn't run it again for unchanged data.
 */
function toStopCards(stops: Stop[]) {
  return stops.map(mapToStopControllerProps);
}

/** One stop with its lines and quays. */
export function useStopByCodeQuery<Data = Stop>(
  { stopCode }: { stopCode: string },
  options?: QueryOptions<Stop, Data>,
) {
  // This shares its first key part with the favourites, but the second is a string here and an
  // array there, so `'A'` and `['A']` never meet in the cache. No cache times are set, so the
  // client's defaults hold unless the options name others.
  return useQuery({ queryKey: ['getStopsByCodes', stopCode], queryFn: () => fetchStop(stopCode), ...options });
}

/**
 * An empty answer becomes an error, so the query ends in its error state instead of succeeding
 * without a stop.
 */
async function fetchStop(stopCode: string): Promise<Stop> {
  const [stop] = await getStopsByCodes({ stopCodes: [stopCode], includeDetails: true, includePhysicalStops: true });
  if (!stop) throw new TravelInformationFailure('Unknown', 'Could not find your stop', '200');
  return stop;
}

interface StopFromExactLocationQuery {
  coordinate: Coordinate;
  /**
   * The type allows null as an answer, since a query function may not resolve to undefined.
   */
  queryOptions?: QueryOptions<Stop | null>;
}

export function useStopFromExactLocationQuery({ coordinate, queryOptions }: StopFromExactLocationQuery) {
  return useQuery({
    queryKey: ['useStopFromExactLocation', coordinate],
    queryFn: () => findStopByExactLocation(coordinate),
    staleTime: toMillis({ minutes: 10 }),
    gcTime: toMillis({ minutes: 10 }),
    ...queryOptions,
  });
}
