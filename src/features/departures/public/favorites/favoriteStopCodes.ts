import { notEmpty, onlyUnique } from '@/app/lists/lists';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { locationsStore } from '@/features/planner/public/locations/locationsStore';

/** Of the favourite places that are stops, then of the older favourite stops that have not moved there yet. */
export function useFavoriteStopCodes(): string[] {
  const places = useAppSelector(useService(locationsStore).selectors.getFavoriteLocations);
  const olderStops = useAppSelector((state) => state.departures.favoriteStops);
  return [...places, ...olderStops]
    .map(({ stopCode }) => stopCode)
    .filter(notEmpty)
    .filter(onlyUnique);
}

export function useIsFavoriteStopCode(stopCode: string): boolean {
  return useFavoriteStopCodes().includes(stopCode);
}
