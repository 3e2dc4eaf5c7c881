/*
 * Lets the traveller choose or clear the via place in the options. The place belongs to the
 * caller: choosing and clearing both go through `setVia`, and the field shows what then comes back
 * as `via`. The clear button is there only when a place is set, and it stands beside the pressable
 * field, not inside it, so that clearing doesn't open the picker as well.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { PlanJourneyLocation } from '../places/PlanJourneyLocation';
import { OptionsCard } from './OptionsCard';

interface JourneyViaLocationProps {
  via?: PlanJourneyLocation;
  /**
   * Undefined clears the place.
   */
  setVia: (via: PlanJourneyLocation | undefined) => void;
}

export function JourneyViaLocation({ via, setVia }: JourneyViaLocationProps) {
  const { locationPicker } = useAppNavigator();
  const { viaLocation, clearViaLocation } = i18n.planner.options;

  function pick() {
    // The search begins with the name of the chosen place. For the current location, or with no
    // place chosen, it begins without a text.
    const initialSearchText = via?.isCurrentLocation ? undefined : via?.displayName;
    // A cancelled pick leaves the place as it is.
    locationPicker.pickTravelLocation({ type: 'via', enableBanner: true, initialSearchText }).then(setVia, () => {});
  }

  return (
    <OptionsCard heading={viaLocation}>
      <View style={styles.field}>
        <Pressable
          testID="route-location-via"
          accessibilityLabel={via ? `${viaLocation}: ${via.displayName}` : viaLocation}
          onPress={pick}
          style={styles.place}
        >
          <Text variant={via ? 'paragraphBold' : 'paragraph'} color={via ? Colors.squidInk : Colors.whaleGrey}>
            {via?.displayName ?? i18n.planner.modals.locationPicker.searchField.via.placeholder}
          </Text>
        </Pressable>
        {via && (
          <Pressable
            testID="via-location-clear"
            accessibilityLabel={clearViaLocation.accessibilityLabel}
            onPress={() => setVia(undefined)}
            style={styles.clear}
          >
            <Icons.cross fill={Colors.whaleGrey} style={iconSizeStyles.normal} />
          </Pressable>
        )}
      </View>
    </OptionsCard>
  );
}

/**
 * `place` takes the width that the clear button, 40 wide, leaves, and all of it when there is no
 * via place.
 */
const styles = StyleSheet.create({
  field: { flexDirection: 'row', borderRadius: styleConsts.borderRadius8, backgroundColor: Colors.white },
  place: { flex: 1, justifyContent: 'center', minHeight: styleConsts.textFieldHeight, padding: styleConsts.spacing12 },
  clear: { width: 40, alignItems: 'center', justifyContent: 'center' },
});
