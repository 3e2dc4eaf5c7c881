import { StyleSheet } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { Colors } from '@/design-system/colors/Colors';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { LabelledField } from '../editors/LabelledField';

interface PickRouteLocationPressableProps {
  type: 'from' | 'to';
  location?: JourneyAdviceLocation;
  onPick: (location: JourneyAdviceLocation) => void;
}

export function PickRouteLocationPressable({ type, location, onPick }: PickRouteLocationPressableProps) {
  const { locationPicker } = useAppNavigator();
  const { label, accessibilityLabel, placeholder } = i18n.modal.editMyRoute.routeInput[type];
  const name = location?.displayName;

  // A cancelled pick leaves the end as it is.
  const pick = () =>
    locationPicker.pickLocation({ includeFavorites: true, initialSearchText: name }).then(
      (picked) => onPick(picked.toJourneyAdviceLocation()),
      () => {},
    );

  return (
    <LabelledField label={label}>
      <Pressable
        testID={`route-${type}-picker`}
        accessibilityLabel={name ? `${accessibilityLabel}: ${name}` : accessibilityLabel}
        onPress={pick}
        style={styles.field}
      >
        <Text color={name ? Colors.squidInk : Colors.dolphinGrey}>{name ?? placeholder}</Text>
      </Pressable>
    </LabelledField>
  );
}

const styles = StyleSheet.create({
  field: {
    justifyContent: 'center',
    minHeight: styleConsts.textFieldHeight,
    paddingHorizontal: styleConsts.spacing12,
    borderWidth: 1,
    borderColor: Colors.dolphinGrey,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.white,
  },
});
