/*
 * Gathers the items that get an ordinary marker. All three queries are called on each render, as
 * hooks have to be, but at most one is enabled. Their answers then pass the traveller's filter and
 * lose the selected item. A disabled query can still give what it fetched before, so the lists of
 * other tabs needn't be empty.
 */
import { keepPreviousData } from '@tanstack/react-query';
import { onlyUniqueProp } from '@/app/lists/lists';
import { toMillis } from '@/app/time/toMillis';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import type { Area } from '@/design-system/map/geo/Area';
import { useStopsByRectangleQuery } from '@/features/departures/public/stops/stopQueries';
import { useMaasLocationsQuery } from '@/features/shared-mobility/public/facilities/useMaasLocationsQuery';
import type { MapTab } from './MapContext';
import type { MapItem } from './MapItem';
import { idOf } from './MapItem';
import { isMaasLocationShown, isServicePointShown, isStopShown, useMapFilter } from './mapFilter';
import { useServicePointsQuery } from './useServicePointsQuery';

/**
 * One shared array, so that a query without data gives the same value on each render.
 */
const nothing: never[] = [];

/** Asks for the items of the active tab alone. Those of the former area stay until the new ones have come. */
export function useMarkerItems(tab: MapTab, area: Area, selected: MapItem | undefined) {
  const filter = useMapFilter();
  // While another screen is in front, no tab is asked for.
  const askedTab = useIsScreenInFront() ? tab : undefined;

  const { data: stops = nothing } = useStopsByRectangleQuery(
    { minLatitude: area.south, minLongitude: area.west, maxLatitude: area.north, maxLongitude: area.east },
    { enabled: askedTab === 'publicTransport', placeholderData: keepPreviousData },
  );
  // This query doesn't depend on the area: moving the map asks nothing new, and an answer counts
  // as fresh for an hour.
  const { data: servicePoints = nothing } = useServicePointsQuery({
    enabled: askedTab === 'servicePoints',
    staleTime: toMillis({ hour: 1 }),
  });
  const { data: maasLocations = nothing } = useMaasLocationsQuery(area.approxCenter, nothing, {
    enabled: askedTab === 'maas',
    placeholderData: keepPreviousData,
  });

  // Compared by id, as a new answer can hold the same item as another object.
  const isUnselected = (item: MapItem) => !selected || idOf(item) !== idOf(selected);
  // Ids have to be unique among the `maasLocations`, because the markers use them as React keys.
  return {
    stops: stops.filter((stop) => isStopShown(stop, filter) && isUnselected(stop)),
    servicePoints: servicePoints.filter((point) => isServicePointShown(point, filter) && isUnselected(point)),
    maasLocations: maasLocations
      .filter((location) => isMaasLocationShown(location, filter) && isUnselected(location))
      .filter(onlyUniqueProp(idOf)),
  };
}
