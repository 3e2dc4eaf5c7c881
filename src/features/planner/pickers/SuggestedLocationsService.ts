import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { Service } from '@/app/registry/Injector';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { locationIdFromCoordinate } from '@/design-system/map/geo/position';
import { i18n } from '@/localisation/v2/i18n';

interface SuggestedLocationDto {
  name: string;
  location: { lat: number; lon: number };
}

/** Places that the editors suggest to travellers. */
@Service(ContentfulAPI)
export class SuggestedLocationsService {
  constructor(private readonly cms: ContentfulAPI) {}

  async getSuggestedLocations(): Promise<JourneyAdviceLocation[]> {
    const entries = await this.cms.getAllEntities<SuggestedLocationDto>(
      'suggested-locations',
      ['name', 'location'],
      i18n.getLanguage(),
    );
    return entries.map(({ fields }) => mapSuggestedLocation(fields));
  }
}

function mapSuggestedLocation({ name, location }: SuggestedLocationDto): JourneyAdviceLocation {
  const coordinate = { latitude: location.lat, longitude: location.lon };
  return {
    id: locationIdFromCoordinate(coordinate),
    displayName: name,
    type: 'LatLong',
    coordinate,
    isVisuallyAccessible: 'Unknown',
    isPhysicalDisabledAccessible: 'Unknown',
  };
}
