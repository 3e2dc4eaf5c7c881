/*
 * Asks the gateway for the facilities near a location and returns its answer unmapped. The
 * arguments become query parameters, except for the language, which travels as a header.
 */
import type { DateTime } from 'luxon';
import { ApiGateway } from '@/app/gateway/ApiGateway';
import { Service } from '@/app/registry/Injector';
import type { NearByFacilitiesDto } from './facilityDtos';

@Service(ApiGateway)
export class MaasLocationsApi {
  constructor(private readonly gateway: ApiGateway) {}

  getNearbyFacilities(
    location: string,
    modalityClasses: string[],
    includeAssets: boolean,
    includeServiceArea: boolean,
    dateTime: DateTime,
    language: 'NL' | 'EN',
    modalities: string[],
  ): Promise<NearByFacilitiesDto> {
    // toISO writes the offset along with the time, so the moment stays the same whatever zone the
    // server runs in.
    const query = {
      LocationValue: location,
      // As texts: this service wants to be told "false", too.
      IncludeAssets: String(includeAssets),
      IncludeServiceArea: String(includeServiceArea),
      DateTime: dateTime.toISO(),
      ModalityClasses: modalityClasses,
      Modalities: modalities,
    };
    return this.gateway.getJson('/locations/v3/nearby-facilities', query, { 'Accept-Language': language });
  }
}
