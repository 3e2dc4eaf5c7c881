import { keepPreviousData } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { getTransportTypeIcon } from '@/design-system/icons/TransportTypeIcons';
import { NearbyMapsLocation } from '@/design-system/map/nearby/NearbyMapsLocation';
import { useStopsByCircleQuery } from '@/features/departures/public/stops/stopQueries';
import { i18n } from '@/localisation/v2/i18n';
import { mapStore } from '../../public/mapStore';
import { useMapFilter } from '../state/mapFilter';
import { FilterBar } from './FilterBar';
import { NearbyList } from './NearbyList';
import type { ItemListProps } from './TabContent';
import { TabContent } from './TabContent';

const transportTypes = ['Bus', 'Tram', 'Metro', 'Ferry', 'Train'] as const;
const nearbyMeters = 500;

/** Its filters act on the markers alone: the list has every stop within a short walk. */
export function PublicTransportTab() {
  const dispatch = useAppDispatch();
  const { actions } = useService(mapStore);
  const { excludedTransportTypes } = useMapFilter();
  return (
    <>
      <FilterBar
        allFilters={transportTypes}
        excludedFilters={transportTypes.filter((type) => excludedTransportTypes.includes(type))}
        updateExcludedFilters={(types) => dispatch(actions.setExcludedTransportTypes(types))}
        describe={(type) => ({ label: i18n.lineTransportType[type], icon: getTransportTypeIcon(type) })}
      />
      <TabContent ItemList={NearbyStops} />
    </>
  );
}

function NearbyStops({ centre: { latitude, longitude } }: ItemListProps) {
  const stops = useStopsByCircleQuery(
    { latitude, longitude, radius: nearbyMeters, stopType: 'Cluster' },
    { enabled: useIsScreenInFront(), placeholderData: keepPreviousData },
  );
  return (
    <NearbyList
      tab="publicTransport"
      query={stops}
      renderRow={(stop, select) => (
        <NearbyMapsLocation
          Icon={getTransportTypeIcon(stop.stopCategories[0])}
          title={stop.stopName}
          subTitle={stop.place}
          coordinate={stop.coordinate}
          onPress={select}
        />
      )}
    />
  );
}
