import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RootRoutes } from '@/app/navigation/routes';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { DashboardEventBanner } from '@/features/events/public/DashboardEventBanner';
import { i18n } from '@/localisation/v2/i18n';
import { locationsStore } from '../public/locations/locationsStore';
import { CurrentPickerLocation } from '../public/picker-rows/CurrentPickerLocation';
import { FavoritePickerLocationButton } from '../public/picker-rows/FavoritePickerLocationButton';
import type { PickerListProps } from '../public/picker-rows/PickerLocationsList';
import { PlanJourneyLocation } from '../public/places/PlanJourneyLocation';
import { FavoritePickerLocations, RecentPickerLocations, SuggestedPickerLocations } from './keptPickerLocations';
import { PickerScreen } from './PickerScreen';

/** Where a planning begins, passes or ends. What is picked here is offered first the next time. */
export function TravelLocationPickerModal({ route }: NativeStackScreenProps<RootRoutes, 'travelLocationPickerModal'>) {
  const { type, initialSearchText, enableBanner } = route.params.options;
  const navigator = useAppNavigator();
  const { addRecentLocation } = useService(locationsStore).actions;
  const dispatch = useAppDispatch();

  function pick(location: PlanJourneyLocation) {
    if (!location.isCurrentLocation) dispatch(addRecentLocation(location.toJourneyAdviceLocation()));
    navigator.locationPicker.resolvePickLocation(location);
  }

  const list: PickerListProps = {
    onLocationPress: (location) => pick(new PlanJourneyLocation(location)),
    renderRightSide: (location) => <FavoritePickerLocationButton location={location} />,
  };
  return (
    <PickerScreen
      {...list}
      initialSearchText={initialSearchText}
      searchPlaceholder={i18n.planner.modals.locationPicker.searchField[type].placeholder}
      onCancel={() => navigator.locationPicker.rejectPickLocation()}
    >
      <CurrentPickerLocation
        onPressIfAcquired={pick}
        onPressIfDeclined={() => navigator.showLocationRequiredPrompt()}
      />
      {enableBanner && <DashboardEventBanner />}
      <FavoritePickerLocations {...list} />
      <RecentPickerLocations {...list} />
      <SuggestedPickerLocations {...list} />
    </PickerScreen>
  );
}
