/*
 * Fetches the shared vehicles near a coordinate through React Query, for chosen modalities or for
 * one transport type of a journey. Both hooks share the same cache entries, which are kept for
 * half a minute.
 */
import { skipToken, type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { toMillis } from '@/app/time/toMillis';
import type { Coordinate } from '@/app/travel-information/location';
import { map_MaasTransportType_to_MaasTransport } from '../providers/modalities';
import type { MaasLocation } from './MaasLocation';
import { MaasLocationsService, type WantedModalities } from './MaasLocationsService';

/**
 * The key and the function stay out of the caller's reach, so that cached data fits its key.
 */
type Options<Data> = Omit<UseQueryOptions<MaasLocation[], Error, Data>, 'queryKey' | 'queryFn'>;

/** Asks nothing without a coordinate; nor for an empty list of modalities, unless `enabled` says so. */
export function useMaasLocationsQuery<Data = MaasLocation[]>(
  coordinate: Coordinate | undefined,
  modalities?: WantedModalities,
  options?: Options<Data>,
) {
  const service = useService(MaasLocationsService);
  // Everything that the fetch depends on is in the key. `options` is spread last, so a caller's
  // `enabled` or `staleTime` replaces the one here.
  return useQuery({
    queryKey: ['nearbyMaasLocations', { region: [coordinate?.latitude, coordinate?.longitude], modalities }],
    queryFn: coordinate ? () => service.getNearbyMaasLocations(coordinate, modalities) : skipToken,
    staleTime: toMillis({ seconds: 30 }),
    gcTime: toMillis({ seconds: 30 }),
    enabled: modalities?.length !== 0,
    ...options,
  });
}

/** Where the shared vehicles of a journey's transport type stand. */
export function usePickupLocationsQuery(
  coordinate: Coordinate | undefined,
  transportType: string,
  options?: Options<MaasLocation[]>,
) {
  // The array is new at each render, but React Query compares keys by content, so this doesn't
  // fetch again.
  return useMaasLocationsQuery(coordinate, [map_MaasTransportType_to_MaasTransport(transportType)], options);
}
