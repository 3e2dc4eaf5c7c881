import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { i18n } from '@/localisation/v2/i18n';
import { locationsStore } from '../public/locations/locationsStore';
import type { PickerListProps } from '../public/picker-rows/PickerLocationsList';
import { PickerSection } from '../public/picker-rows/PickerSection';
import { isSamePlace } from './isSamePlace';
import { useSuggestedLocationsQuery } from './useSuggestedLocationsQuery';

// The places that a picker offers before anything is typed.

export function RecentPickerLocations(props: PickerListProps) {
  const locations = useAppSelector(useService(locationsStore).selectors.getRecentLocations);
  const heading = i18n.planner.modals.locationPicker.headings.recentLocations;
  return <PickerSection {...props} heading={heading} locations={locations} testID="recent-picker-locations" />;
}

export function FavoritePickerLocations(props: PickerListProps) {
  const locations = useAppSelector(useService(locationsStore).selectors.getFavoriteLocations);
  const heading = i18n.planner.modals.locationPicker.headings.favoriteLocations;
  return <PickerSection {...props} heading={heading} locations={locations} testID="favorite-picker-locations" />;
}

export function SuggestedPickerLocations(props: PickerListProps) {
  const favorites = useAppSelector(useService(locationsStore).selectors.getFavoriteLocations);
  const { data: suggested = [] } = useSuggestedLocationsQuery();
  const locations = suggested.filter((place) => !favorites.some((favorite) => isSamePlace(favorite, place)));
  const heading = i18n.planner.modals.locationPicker.headings.suggestions;
  return <PickerSection {...props} heading={heading} locations={locations} testID="suggested-picker-locations" />;
}
