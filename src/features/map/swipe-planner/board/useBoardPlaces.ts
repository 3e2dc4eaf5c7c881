/*
 * Turns tile ids into names to show and into locations to plan with. Both ways settle the two
 * special ids first, then try the picture with that id and last the favourite, so a tile's label
 * and its place agree. A swipe enters through `locate`, which resolves its two ends by
 * `getLocationFromTileID`.
 */
import { isAcquiredGeoLocation } from '@/app/location/geoLocation';
import { useLocation } from '@/app/location/LocationProvider';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { locationsStore } from '@/features/planner/public/locations/locationsStore';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { i18n } from '@/localisation/v2/i18n';
import { getName } from '../../public/pois/TouchSwipePoi';
import { touchSwipeStore } from '../../public/swipe-planner/touchSwipeStore';
import { findTilePlace } from './findTilePlace';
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

  // Id 11 has index 1 and so gives `favorites[1]`. An id outside the favourite slots has index -1,
  // which reads as undefined, just like a slot that has no favourite yet.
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
      // A picker that rejects counts as an end without a place, so `locate` gives undefined
      // instead of failing.
      return navigator.locationPicker.pickTravelLocation({ type, enableBanner: false }).catch(() => undefined);
    }
    if (id === myLocationTileId) {
      if (isAcquiredGeoLocation(geoLocation)) return PlanJourneyLocation.CurrentLocation;
      // Without an acquired position there is nothing to plan from, so the prompt takes the place
      // of an answer.
      navigator.showLocationRequiredPrompt();
      return undefined;
    }
    const poi = pois[id];
    const location = poi ? await findTilePlace(poi) : favoriteOf(id);
    return location && new PlanJourneyLocation(location);
  }

  /** Nothing when either end gives no place. */
  async function locate(startTile: number, endTile: number): Promise<SwipedLocations | undefined> {
    // One after the other, since either end may open the location picker: the start must be
    // answered before the end is asked for.
    const from = await getLocationFromTileID(startTile, 'from');
    const to = await getLocationFromTileID(endTile, 'to');
    return from && to && { fromLocation: from, toLocation: to };
  }

  return { pois, favoriteOf, nameOf, locate };
}
