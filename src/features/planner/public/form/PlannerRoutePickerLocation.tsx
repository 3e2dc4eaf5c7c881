/*
 * Shows one place of the route as a pressable row: the translated label for its type, then the
 * name of the place, or a grey placeholder while none is chosen. It holds no state; a press is
 * passed on to the caller. At large text the row becomes a column, with the label above the name.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { PlanJourneyLocation } from '../places/PlanJourneyLocation';

interface Props {
  /**
   * Picks the label from the translations and ends the testID, such as `route-location-via`.
   */
  type: 'from' | 'via' | 'to';
  location?: PlanJourneyLocation;
  onPress: () => void;
}

/** So the longest street names stay whole on the smallest phones. */
const largestFontScale = 1.3;

export function PlannerRoutePickerLocation({ type, location, onPress }: Props) {
  // Large text needs the whole width for the name.
  const isStacked = hasLargeText();
  return (
    <PressableWithOnPressedStyle
      onPress={onPress}
      onPressedColor={Colors.clearBlue}
      style={[styles.row, isStacked && styles.stacked]}
      testID={`route-location-${type}`}
    >
      <View style={styles.label}>
        <Text variant="labelBold" maxFontSizeMultiplier={largestFontScale}>
          {i18n.general[type]}:
        </Text>
      </View>
      <Text
        variant={location ? 'labelBold' : 'label'}
        color={location ? Colors.squidInk : Colors.sealGrey}
        numberOfLines={2}
        maxFontSizeMultiplier={largestFontScale}
        style={!isStacked && flexStyles.flex1}
      >
        {location?.displayName ?? i18n.planner.routePickerLocation.placeholder}
      </Text>
    </PressableWithOnPressedStyle>
  );
}

/**
 * `label` has a minimum width so that the names of the rows begin at the same place while each
 * label fits in 50. `stacked` comes after `row` in the style list and so overrides its direction,
 * alignment and gap.
 */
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
  stacked: { flexDirection: 'column', alignItems: 'stretch', justifyContent: 'center', gap: 0 },
  label: { minWidth: 50 },
});
