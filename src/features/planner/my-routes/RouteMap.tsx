import { notEmpty } from '@/app/lists/lists';
import { Area, defaultArea } from '@/design-system/map/geo/Area';
import { Map } from '@/design-system/map/Map';
import { RouteCircleMarker } from '@/design-system/map/markers/RouteCircleMarker';
import { RouteCircleWithFlagMarker } from '@/design-system/map/markers/RouteCircleWithFlagMarker';
import type { MyRoute } from '../public/routes/MyRoute';

const mapPadding = { top: 50, right: 50, bottom: 50, left: 50 };

/** Shows the ends that have been picked so far, and the city's centre before that. */
export function RouteMap({ from, to }: Partial<MyRoute>) {
  const areas = [from, to].filter(notEmpty).map(({ coordinate }) => Area.fromCoordinate(coordinate));
  const area = areas.reduce((all, next) => all.merge(next), areas[0] ?? defaultArea);
  return (
    <Map alwaysKeepFocused minZoomLevel={1} mapPadding={mapPadding} fitToRegion={area.toRegion()}>
      {from && <RouteCircleMarker coordinate={from.coordinate} label={from.displayName} />}
      {to && <RouteCircleWithFlagMarker coordinate={to.coordinate} label={to.displayName} />}
    </Map>
  );
}
