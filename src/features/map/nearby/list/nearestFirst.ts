/*
 * Sorts map items by their approximate distance to a centre and drops those beyond a limit.
 */
import type { Coordinate } from '@/app/travel-information/location';
import { calcApproxDistanceInMeters } from '@/design-system/map/geo/distance';
import type { MapItem } from '../state/MapItem';
import { coordinateOf } from '../state/MapItem';

/** Items that are equally far, to the metre, keep their order. */
export function nearestFirst<Item extends MapItem>(items: Item[], centre: Coordinate, withinMeters = Infinity): Item[] {
  // The limit is tested on the unrounded distance: within 500, an item at 500.4 m goes, though
  // 500.4 and 500 tie in the sort.
  return items
    .map((item) => ({ item, meters: calcApproxDistanceInMeters(centre, coordinateOf(item)) }))
    .filter(({ meters }) => meters <= withinMeters)
    .sort((a, b) => Math.round(a.meters) - Math.round(b.meters))
    .map(({ item }) => item);
}
