import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { PlanJourneyLocation } from '../places/PlanJourneyLocation';

interface Props {
  type: 'from' | 'via' | 'to';
  location?: PlanJourneyLocation;
  onPress: () => void;
}

export function PlannerRoutePickerLocation({ type, location, onPress }: Props) {
  return (
    <PressableWithOnPressedStyle
      onPress={onPress}
      onPressedColor={Colors.clearBlue}
      style={styles.row}
      testID={`route-location-${type}`}
    >
      <View style={styles.label}>
        <Text variant="labelBold">{i18n.general[type]}:</Text>
      </View>
      <Text
        variant={location ? 'labelBold' : 'label'}
        color={location ? Colors.squidInk : Colors.whaleGrey}
        numberOfLines={2}
        style={styles.value}
      >
        {location?.displayName ?? i18n.planner.routePickerLocation.placeholder}
      </Text>
    </PressableWithOnPressedStyle>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingVertical: styleConsts.spacing4,
    borderRadius: styleConsts.borderRadius4,
  },
  label: { minWidth: 50 },
  value: { flex: 1 },
});
