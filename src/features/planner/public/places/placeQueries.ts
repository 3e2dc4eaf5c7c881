/*
 * Offers the searches for places as cached queries, keyed by their input so that equal searches
 * share a result. Hooks that take options don't let the caller replace the key, the function or
 * the selection. For searches by text or stop code, finding nothing is a normal result, an empty
 * list or null, so that it can be told from a failure.
 */
import { keepPreviousData, type QueryKey, queryOptions, type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { toMillis } from '@/app/time/toMillis';
import type { Coordinate, GetNearbyLocationsRequest, JourneyAdviceLocation } from '@/app/travel-information/location';
import { getLocations, getNearbyLocations } from '@/app/travel-information/travelInformation';
import { isFailureOfType } from '@/app/travel-information/travelInformationError';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { calcApproxDistanceInMeters } from '@/design-system/map/geo/distance';
import { locationIdFromCoordinate } from '@/design-system/map/geo/position';
import { findLocationByStopCode } from './findLocationByStopCode';

/**
 * The hooks spread these options last, so a caller can override the defaults that remain,
 * `enabled` included.
 */
type Options<Data> = Omit<Partial<UseQueryOptions<Data>>, 'queryKey' | 'queryFn' | 'select'>;

const shortestSearchText = 3;

/** Blanks around a text, which phones add by themselves, search for nothing. */
export function isLongEnoughToSearch(text: string): boolean {
  // " ab " counts as two characters and is too short; "abc" is enough.
  return text.trim().length >= shortestSearchText;
}

/**
 * Apart from the hook, so that the same key, function and times can be used outside a component.
 * It has no check on length, and it takes the text as it is: "abc" and "abc " are cached
 * separately.
 */
export function findLocationQuery(searchText: string) {
  return queryOptions({
    queryKey: ['findLocation', searchText] as QueryKey,
    queryFn: () => findLocations(searchText),
    staleTime: toMillis({ seconds: 30 }),
    gcTime: toMillis({ seconds: 30 }),
  });
}

export function useFindLocationQuery(searchText: string, options?: Options<JourneyAdviceLocation[]>) {
  // Places found before stay on show while a new text is searched. A caller's `enabled` replaces
  // the length check and doesn't add to it, so it has to include `isLongEnoughToSearch` if short
  // texts are to stay out.
  return useQuery({
    ...findLocationQuery(searchText),
    enabled: isLongEnoughToSearch(searchText),
    placeholderData: keepPreviousData,
    ...options,
  });
}

async function findLocations(query: string): Promise<JourneyAdviceLocation[]> {
  try {
    // Without `await` a rejection would pass by the `catch` below.
    return await getLocations({ query });
  } catch (error) {
    if (isFailureOfType(error, 'NoLocationsFound')) return [];
    throw error;
  }
}

export function useNearbyLocationsQuery(
  request: GetNearbyLocationsRequest,
  options?: Options<JourneyAdviceLocation[]>,
) {
  // Has the same form of key as `useNearbyStopLocationsQuery`, so equal requests share a cache
  // entry, and both have to cache the same shape of data.
  return useQuery({
    queryKey: ['getNearbyLocations', request],
    queryFn: () => getNearbyLocations(request),
    ...options,
  });
}

export function useNearbyStopLocationsQuery(coordinate: Coordinate) {
  // Asks for places of type `Poi`, with the coordinate itself turned into the location id.
  const request: GetNearbyLocationsRequest = {
    locationId: locationIdFromCoordinate(coordinate),
    locationTypes: ['Poi'],
  };
  return useQuery({
    queryKey: ['getNearbyLocations', request],
    queryFn: () => getNearbyLocations(request),
    enabled: useIsScreenInFront(),
    // Reshapes the result for this hook only; the cache keeps whole places, which
    // `useNearbyLocationsQuery` may read under the same key. The distance is an approximation in
    // metres from the given coordinate.
    select: (locations) =>
      locations.map((location) => ({
        name: location.displayName,
        distance: calcApproxDistanceInMeters(coordinate, location.coordinate),
        coordinate: location.coordinate,
      })),
  });
}

export function useFindLocationByStopCodeQuery(stopCode: string, options?: Options<JourneyAdviceLocation | null>) {
  // With both times at 0 a result is stale at once and is dropped when no component uses it any
  // more, so a later use asks again. Null as data means that no stop was found, while undefined
  // means that there is no answer yet.
  return useQuery({
    queryKey: ['findLocationByStopCode', stopCode],
    queryFn: () => findLocationByStopCode(stopCode),
    staleTime: 0,
    gcTime: 0,
    ...options,
  });
}
