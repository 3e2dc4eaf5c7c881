/*
 * Shows the traveller's own position as a picker row that follows the status of the device's
 * location. Once it is acquired, a press hands over the current location; while it is pending, the
 * row is disabled and shows a spinner; in other states a press calls `onPressIfDeclined`.
 */
import { useLocation } from '@/app/location/LocationProvider';
import { Icons } from '@/design-system/icons/Icons';
import { Spinner } from '@/design-system/spinner/Spinner';
import { i18n } from '@/localisation/v2/i18n';
import { PlanJourneyLocation } from '../places/PlanJourneyLocation';
import { PickerLocation } from './PickerLocation';

interface Props {
  /**
   * Gets a place that looks up its coordinate when asked, not the position at the moment of the
   * press.
   */
  onPressIfAcquired: (location: PlanJourneyLocation) => void;
  onPressIfDeclined: () => void;
}

export function CurrentPickerLocation({ onPressIfAcquired, onPressIfDeclined }: Props) {
  const { status } = useLocation().geoLocation;
  // An acquired position needs no explanation: the row then has no description, and
  // `PickerLocation` makes the label from the name.
  const texts = status === 'acquired' ? undefined : i18n.planner.modals.locationPicker.currentLocation.status[status];
  return (
    <PickerLocation
      location={{
        id: 'current-location',
        name: i18n.general.currentLocation,
        description: texts?.text,
        icon: Icons.locationArrow,
      }}
      accessibilityLabel={texts?.accessibilityLabel}
      isDisabled={status === 'pending'}
      rightSide={status === 'pending' && <Spinner size="small" />}
      onPress={() =>
        status === 'acquired' ? onPressIfAcquired(PlanJourneyLocation.CurrentLocation) : onPressIfDeclined()
      }
    />
  );
}
