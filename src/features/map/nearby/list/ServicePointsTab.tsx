import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { toMillis } from '@/app/time/toMillis';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { Icons } from '@/design-system/icons/Icons';
import { maxWalkingDistanceInMeters } from '@/design-system/map/geo/distance';
import { NearbyMapsLocation } from '@/design-system/map/nearby/NearbyMapsLocation';
import { withData } from '@/design-system/query-view/withData';
import { i18n } from '@/localisation/v2/i18n';
import { mapStore } from '../../public/mapStore';
import { mapPoiTypes } from '../../public/pois/MapPoi';
import { ServicePointIcon } from '../ServicePointIcon';
import { servicePointTitle } from '../servicePointLook';
import { isServicePointShown, useMapFilter } from '../state/mapFilter';
import { useServicePointsQuery } from '../state/useServicePointsQuery';
import { FilterBar } from './FilterBar';
import { NearbyList } from './NearbyList';
import { nearestFirst } from './nearestFirst';
import type { ItemListProps } from './TabContent';
import { TabContent } from './TabContent';

export function ServicePointsTab() {
  const dispatch = useAppDispatch();
  const { actions } = useService(mapStore);
  const { excludedPoiTypes } = useMapFilter();
  const { servicePointTypes } = i18n.map.servicePointDetails;
  return (
    <>
      <FilterBar
        allFilters={mapPoiTypes}
        excludedFilters={excludedPoiTypes}
        updateExcludedFilters={(types) => dispatch(actions.setExcludedPoiTypes(types))}
        describe={(type) => ({ label: servicePointTypes[type], icon: Icons.ovChipSymbol })}
      />
      <TabContent ItemList={NearbyServicePoints} />
    </>
  );
}

function NearbyServicePoints({ centre }: ItemListProps) {
  const filter = useMapFilter();
  const points = useServicePointsQuery({
    enabled: useIsScreenInFront(),
    staleTime: toMillis({ minutes: 5 }),
  });
  const shown = points.data?.filter((point) => isServicePointShown(point, filter));
  return (
    <NearbyList
      tab="servicePoints"
      query={withData(points, shown && nearestFirst(shown, centre, maxWalkingDistanceInMeters))}
      renderRow={(point, select) => (
        <NearbyMapsLocation
          customIconView={<ServicePointIcon servicePoint={point} />}
          title={point.name ?? ''}
          subTitle={servicePointTitle(point)}
          coordinate={point.location}
          onPress={select}
        />
      )}
    />
  );
}
