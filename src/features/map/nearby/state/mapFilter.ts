/*
 * Reads the traveller's filter from the store and decides for one item whether the map shows it.
 * The lists of the filter hold what is left out, so a new category, type or brand shows until it
 * is excluded.
 */
import { useService } from '@/app/registry/useService';
import type { RootState } from '@/app/store/RootState';
import { useAppSelector } from '@/app/store/useAppSelector';
import type { Stop } from '@/app/travel-information/stop';
import type { MaasLocation } from '@/features/shared-mobility/public/facilities/MaasLocation';
import { mapStore } from '../../public/mapStore';
import type { MapPoi } from '../../public/pois/MapPoi';

type MapFilter = RootState['map']['filter'];

export function useMapFilter(): MapFilter {
  return useAppSelector(useService(mapStore).selectors.filter);
}

/**
 * One excluded category hides the whole stop, even if its others are allowed.
 */
export function isStopShown({ stopCategories }: Stop, { excludedTransportTypes }: MapFilter): boolean {
  return !stopCategories.some((category) => excludedTransportTypes.includes(category));
}

export function isServicePointShown({ type }: MapPoi, { excludedPoiTypes }: MapFilter): boolean {
  // A point without a type stays hidden, also when the filter is empty.
  return type !== undefined && !excludedPoiTypes.includes(type);
}

export function isMaasLocationShown({ facility }: MaasLocation, { excludedBrands }: MapFilter): boolean {
  return !excludedBrands.includes(facility.brand);
}
