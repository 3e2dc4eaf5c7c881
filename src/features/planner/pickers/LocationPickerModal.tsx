import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RootRoutes } from '@/app/navigation/routes';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { i18n } from '@/localisation/v2/i18n';
import { PlanJourneyLocation } from '../public/places/PlanJourneyLocation';
import { FavoritePickerLocations, RecentPickerLocations, SuggestedPickerLocations } from './keptPickerLocations';
import { PickerScreen } from './PickerScreen';

export function LocationPickerModal({ route }: NativeStackScreenProps<RootRoutes, 'locationPickerModal'>) {
  const { includeFavorites, initialSearchText } = route.params.options;
  const { locationPicker } = useAppNavigator();
  const list = {
    onLocationPress: (location: JourneyAdviceLocation) =>
      locationPicker.resolvePickLocation(new PlanJourneyLocation(location)),
  };
  return (
    <PickerScreen
      {...list}
      initialSearchText={initialSearchText}
      searchPlaceholder={i18n.planner.modals.locationPicker.searchField.generic.placeholder}
      onCancel={() => locationPicker.rejectPickLocation()}
    >
      <RecentPickerLocations {...list} />
      {includeFavorites && <FavoritePickerLocations {...list} />}
      <SuggestedPickerLocations {...list} />
    </PickerScreen>
  );
}
