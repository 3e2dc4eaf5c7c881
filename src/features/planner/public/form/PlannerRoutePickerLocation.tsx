import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { fontScale } from '@/platform/text-size/fontScale';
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
      <View style={{ minWidth: Math.max(50, 40 * fontScale()) }}>
        <Text variant="labelBold">{i18n.general[type]}:</Text>
      </View>
      <Text
        variant={location ? 'labelBold' : 'label'}
        color={location ? Colors.squidInk : Colors.sealGrey}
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
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing4,
    minHeight: 48,
    paddingVertical: styleConsts.spacing4,
    paddingHorizontal: styleConsts.spacing8,
    borderRadius: styleConsts.borderRadius4,
  },
  value: { flex: 1 },
});
