import { keepPreviousData } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { toMillis } from '@/app/time/toMillis';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import { withData } from '@/design-system/query-view/withData';
import { useMaasLocationsQuery } from '@/features/shared-mobility/public/facilities/useMaasLocationsQuery';
import { getMaasLogoIcon } from '@/features/shared-mobility/public/icons/MaasIcons';
import { MaasLocationRow } from '@/features/shared-mobility/public/map/MaasLocationRow';
import { brands, getMaasBrandLabel } from '@/features/shared-mobility/public/providers/brands';
import { mapStore } from '../../public/mapStore';
import { isMaasLocationShown, useMapFilter } from '../state/mapFilter';
import { FilterBar } from './FilterBar';
import { NearbyList } from './NearbyList';
import { nearestFirst } from './nearestFirst';
import type { ItemListProps } from './TabContent';
import { TabContent } from './TabContent';

export function MaasTab() {
  const dispatch = useAppDispatch();
  const { actions } = useService(mapStore);
  const { excludedBrands } = useMapFilter();
  return (
    <>
      <FilterBar
        allFilters={brands}
        excludedFilters={excludedBrands}
        updateExcludedFilters={(excluded) => dispatch(actions.setExcludedBrands(excluded))}
        describe={(brand) => ({ label: getMaasBrandLabel(brand), icon: getMaasLogoIcon(brand) })}
      />
      <TabContent ItemList={NearbyMaasLocations} />
    </>
  );
}

function NearbyMaasLocations({ centre }: ItemListProps) {
  const filter = useMapFilter();
  const locations = useMaasLocationsQuery(centre, undefined, {
    enabled: useIsScreenInFront(),
    staleTime: toMillis({ seconds: 15 }),
    placeholderData: keepPreviousData,
  });
  const shown = locations.data?.filter((location) => isMaasLocationShown(location, filter));
  return (
    <NearbyList
      tab="maas"
      query={withData(locations, shown && nearestFirst(shown, centre))}
      renderRow={(location, select) => <MaasLocationRow maasLocation={location} onPress={select} />}
    />
  );
}
