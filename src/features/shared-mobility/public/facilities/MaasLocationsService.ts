/*
 * Finds the shared vehicles and stations near a coordinate. It checks the wanted kinds, fetches
 * the facilities, then the provider metadata, and lets a mapper combine the two into locations.
 */
import { DateTime } from 'luxon';
import { Service } from '@/app/registry/Injector';
import type { Coordinate } from '@/app/travel-information/location';
import { locationIdFromCoordinate } from '@/design-system/map/geo/position';
import { isMaasTransport, type MaasTransport } from '@/features/planner/public/transport/modes';
import { getBackOfficeLanguage } from '@/localisation/backOfficeLanguage';
import { MaasMetaDataService } from '../providers/MaasMetaDataService';
import type { MaasLocation } from './MaasLocation';
import { MaasLocationsApi } from './MaasLocationsApi';
import { MaasMapper } from './MaasMapper';

export type WantedModalities = readonly (MaasTransport | undefined)[];

@Service(MaasLocationsApi, MaasMetaDataService)
export class MaasLocationsService {
  constructor(
    private readonly api: MaasLocationsApi,
    private readonly providers: MaasMetaDataService,
  ) {}

  /** Of every kind when no modalities are named. */
  async getNearbyMaasLocations(coordinate: Coordinate, modalities: WantedModalities = []): Promise<MaasLocation[]> {
    // One unknown or undefined kind empties the whole answer instead of being skipped, and no
    // request is made. An empty list passes, since every is true for it.
    if (!modalities.every(isMaasTransport)) {
      console.warn('modalities includes non-MAAS modalities', modalities);
      return [];
    }
    // The arguments go by position: no modality classes, with assets, without service areas.
    const { facilities } = await this.api.getNearbyFacilities(
      locationIdFromCoordinate(coordinate),
      [],
      true,
      false,
      DateTime.now(),
      getBackOfficeLanguage(),
      [...modalities],
    );
    // A failure here rejects the call, even though the facilities have already arrived.
    const metaData = await this.providers.getMaasProvidersMetaData();
    return new MaasMapper(metaData).mapFacilityDtosToMaasLocations(facilities ?? []);
  }
}
