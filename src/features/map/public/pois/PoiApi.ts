/*
 * Asks the CMS for two kinds of entries: the tiles of the swipe planner in all languages at once,
 * and the service points in one.
 */
import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import type { CmsEntity, CmsEntityPage } from '@/app/cms/cmsPage';
import { Service } from '@/app/registry/Injector';
import type { MapPoiDto } from './MapPoi';
import type { LocalisedAssetDto, TouchSwipePoiDto } from './mapApiToTouchSwipePoiDomain';

/** Asked in all languages, the assets come by language too. */
interface TouchPlannerPage {
  items: CmsEntity<TouchSwipePoiDto>[];
  includes?: { Asset?: LocalisedAssetDto[] };
}

@Service(ContentfulAPI)
export class PoiApi {
  constructor(private readonly cms: ContentfulAPI) {}

  getTouchPlannerPois(): Promise<TouchPlannerPage> {
    const fields = ['key', 'name', 'image', 'category', 'order', 'ov9292Location', 'preloadPosition'];
    // The cast is for the compiler alone; nothing checks the shape of the assets at run time.
    return this.cms.getEntitiesWithLocales<TouchSwipePoiDto>('touchplanner', fields) as Promise<TouchPlannerPage>;
  }

  getMapPois(locale: string): Promise<CmsEntityPage<MapPoiDto>> {
    // These are the members of `MapPoiDto`: a new one has to be added in both places.
    const fields = ['name', 'type', 'location', 'address1', 'address2'];
    return this.cms.getEntities('map-poi', fields, locale, 0, undefined, { limit: '1000' });
  }
}
