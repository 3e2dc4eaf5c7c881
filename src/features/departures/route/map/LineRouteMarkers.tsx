/*
 * Draws one marker for each stop of the route, with a flag on the last. Colour and weight follow
 * from the stop's place relative to the ends and to the traveller's stop, by the same helpers that
 * the rows of the sheet use, so map and list agree.
 */
import { RouteCircleMarker, type RouteCircleMarkerProps } from '@/design-system/map/markers/RouteCircleMarker';
import { RouteCircleWithFlagMarker } from '@/design-system/map/markers/RouteCircleWithFlagMarker';
import type { LineRouteStop } from '../LineRouteStop';
import { getStopColor, getStopIndexProps, isKeyStop } from '../stopIndexProps';

interface Props {
  lineRouteStops: LineRouteStop[];
  selectedMarkerIndex?: number;
}

export function LineRouteMarkers({ lineRouteStops, selectedMarkerIndex = -1 }: Props) {
  return lineRouteStops.map((stop, index) => {
    // No isFolded is passed: folding belongs to the list, and the map keeps a marker for every
    // stop.
    const place = getStopIndexProps(index, { length: lineRouteStops.length, selectedIndex: selectedMarkerIndex });
    // Key stops get the higher zIndex, so where markers overlap an ordinary stop does not cover
    // them.
    const marker: RouteCircleMarkerProps = {
      label: stop.name,
      coordinate: stop.coordinate,
      color: getStopColor(place, stop.isCancelled),
      size: place.isFirst || place.isLast ? 'large' : 'normal',
      zIndex: isKeyStop(place) ? 2 : 1,
    };
    return place.isLast ? (
      <RouteCircleWithFlagMarker key={index} {...marker} />
    ) : (
      <RouteCircleMarker key={index} {...marker} tracksViewChanges cluster={false} />
    );
  });
}
