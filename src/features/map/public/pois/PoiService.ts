import { Service } from '@/app/registry/Injector';
import { i18n } from '@/localisation/v1/i18n';
import { type MapPoi, mapMapPoiDtoToDomain } from './MapPoi';
import { mapApiToTouchSwipePoiDomain } from './mapApiToTouchSwipePoiDomain';
import { PoiApi } from './PoiApi';
import type { TouchSwipePoi } from './TouchSwipePoi';

/** The points of interest that the editors keep: tiles for the swipe planner, and service points for the map. */
@Service(PoiApi)
export class PoiService {
  constructor(private readonly api: PoiApi) {}

  async getTouchSwipePois(): Promise<TouchSwipePoi[]> {
    const { items, includes } = await this.api.getTouchPlannerPois();
    return items.map((entry) => mapApiToTouchSwipePoiDomain(includes?.Asset ?? [], entry));
  }

  async getAllMapPois(): Promise<MapPoi[]> {
    const { items } = await this.api.getMapPois(i18n.getLanguage());
    return items.map(mapMapPoiDtoToDomain);
  }
}
