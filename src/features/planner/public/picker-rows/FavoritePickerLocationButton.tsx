/*
 * Shows a heart that tells whether a place is a favourite, and opens the screen to add or edit it.
 * The favourite is looked up in the store, and the icon, label, checked state and press all follow
 * from that one result. A press only navigates; the heart changes once the store does.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { i18n } from '@/localisation/v2/i18n';
import { locationsStore } from '../locations/locationsStore';
import { placeId } from '../places/placeId';

export function FavoritePickerLocationButton({ location }: { location: JourneyAdviceLocation }) {
  const navigator = useAppNavigator();
  // The id comes from `placeId`, so a place without an id of its own is looked up by its
  // coordinate.
  const favorite = useAppSelector(useService(locationsStore).selectors.getFavorite(placeId(location)));
  const Heart = favorite ? Icons.heartFilled : Icons.heart;
  // Picks the text for what a press will do. The place's name follows it, so that the hearts in a
  // list can be told apart by a screen reader.
  const { accessibilityLabel } = i18n.planner.modals.locationPicker[favorite ? 'editFavorite' : 'addFavorite'];
  return (
    <Pressable
      testID="favorite-picker-location-button"
      accessibilityRole="checkbox"
      accessibilityLabel={`${accessibilityLabel}: ${location.displayName}`}
      accessibilityState={{ checked: Boolean(favorite) }}
      hitSlop={15}
      onPress={() =>
        favorite ? navigator.showEditFavoriteLocation(favorite) : navigator.showAddFavoriteLocation(location)
      }
    >
      <Heart fill={Colors.brandBlue} style={iconSizeStyles.large} />
    </Pressable>
  );
}
