/*
 * Turns the server's quays into rated ones: it asks the API, then maps each answer with an
 * accessibility profile. The methods for lists let failures through, so a query can show them and
 * retry; the one for a single quay answers undefined instead.
 */
import { Service } from '@/app/registry/Injector';
import type { Coordinate } from '@/app/travel-information/location';
import { StopwiseStoreWrapper } from '../profile/StopwiseStoreWrapper';
import { mapToQuayDomain } from './mapToQuayDomain';
import type { Quay } from './Quay';
import { StopwiseAPI } from './StopwiseAPI';

interface Corners {
  topLeft: Coordinate;
  bottomRight: Coordinate;
}

/** Fetches quays and rates them, for the stored profile unless the caller names one. */
@Service(StopwiseAPI, StopwiseStoreWrapper)
export class StopwiseService {
  constructor(
    private readonly api: StopwiseAPI,
    private readonly store: StopwiseStoreWrapper,
  ) {}

  /**
   * Undefined stands for an unknown quay as well as for a failed request or mapping.
   */
  async getQuay(id: string): Promise<Quay | undefined> {
    try {
      const dto = await this.api.getQuay(id);
      return dto ? mapToQuayDomain(dto, this.store.getProfile()) : undefined;
    } catch {
      console.warn(`Could not fetch quay with id ${id}`);
      return undefined;
    }
  }

  /**
   * The default profile is read when the call starts, so a change during the request doesn't
   * affect the ratings.
   */
  async getQuays(ids: readonly string[], profile = this.store.getProfile()): Promise<Quay[]> {
    // Without ids there is nothing to ask, so no request is sent.
    if (ids.length === 0) return [];
    const dtos = await this.api.getQuays(ids.join(','));
    return (dtos ?? []).map((dto) => mapToQuayDomain(dto, profile));
  }

  async getQuaysByGeoArea({ topLeft, bottomRight }: Corners, profile = this.store.getProfile()): Promise<Quay[]> {
    const dtos = await this.api.getQuaysByGeoArea(
      topLeft.latitude,
      topLeft.longitude,
      bottomRight.latitude,
      bottomRight.longitude,
    );
    // A null answer counts as no quays.
    return (dtos ?? []).map((dto) => mapToQuayDomain(dto, profile));
  }
}
