import { isAcquiredGeoLocation } from '@/app/location/geoLocation';
import { useLocation } from '@/app/location/LocationProvider';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { locationsStore } from '@/features/planner/public/locations/locationsStore';
import type { GivenLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { i18n } from '@/localisation/v2/i18n';
import type { TouchSwipePoi } from '../../public/pois/TouchSwipePoi';
import { getName } from '../../public/pois/TouchSwipePoi';
import { touchSwipeStore } from '../../public/swipe-planner/touchSwipeStore';
import { favoriteTileIds, myLocationTileId, otherLocationTileId } from './tileIds';

export interface SwipedLocations {
  fromLocation: PlanJourneyLocation;
  toLocation: PlanJourneyLocation;
}

/** The places that the tiles of the board stand for. */
export function useBoardPlaces() {
  const navigator = useAppNavigator();
  const { geoLocation } = useLocation();
  const pois = useAppSelector(useService(touchSwipeStore).selectors.selectedPOIs);
  const favorites = useAppSelector(useService(locationsStore).selectors.getFavoriteLocations);

  const favoriteOf = (id: number) => favorites[favoriteTileIds.indexOf(id)];

  /** Absent for a tile that stands for nothing. */
  function nameOf(id: number): string | undefined {
    if (id === myLocationTileId) return i18n.map.swipePlanner.myLocation;
    if (id === otherLocationTileId) return i18n.map.swipePlanner.otherLocation;
    const poi = pois[id];
    return poi ? getName(poi) : favoriteOf(id)?.displayName;
  }

  async function getLocationFromTileID(id: number, type: 'from' | 'to'): Promise<PlanJourneyLocation | undefined> {
    if (id === otherLocationTileId) {
      return navigator.locationPicker.pickTravelLocation({ type, enableBanner: false }).catch(() => undefined);
    }
    if (id === myLocationTileId) {
      if (isAcquiredGeoLocation(geoLocation)) return PlanJourneyLocation.CurrentLocation;
      navigator.showLocationRequiredPrompt();
      return undefined;
    }
    const poi = pois[id];
    const location = poi ? toLocation(poi) : favoriteOf(id);
    return location && new PlanJourneyLocation(location);
  }

  /** Nothing when either end gives no place. */
  async function locate(startTile: number, endTile: number): Promise<SwipedLocations | undefined> {
    const from = await getLocationFromTileID(startTile, 'from');
    const to = await getLocationFromTileID(endTile, 'to');
    return from && to && { fromLocation: from, toLocation: to };
  }

  return { pois, favoriteOf, nameOf, locate };
}

/** The planner goes by the id; a tile doesn't know where its place is. */
function toLocation(poi: TouchSwipePoi): GivenLocation {
  return { type: 'Poi', id: poi.ov9292Location, displayName: getName(poi), coordinate: { latitude: 0, longitude: 0 } };
}
