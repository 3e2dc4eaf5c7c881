/*
 * Draws the icon of a transport type with the line number in a bordered box. The same box can be
 * drawn unseen, to balance a visible label on the other side of a row.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TransportType } from '@/app/travel-information/transportType';
import { Colors } from '@/design-system/colors/Colors';
import { TransportTypeIcon } from '@/design-system/icons/TransportTypeIcon';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props {
  transportType: TransportType;
  lineNumber: string;
  /** Takes its room on a white card without being seen or heard. */
  transparent?: boolean;
  /**
   * Applied last, so it wins over the label's own colours and over those of the transparent form.
   */
  style?: StyleProp<ViewStyle>;
}

export function TransportTypeLabel({ transportType, lineNumber, transparent = false, style }: Props) {
  // The unseen form paints icon and number white instead of leaving them out, which keeps the box
  // at its exact size but needs a white background.
  const color = transparent ? Colors.white : Colors.squidInk;
  return (
    <View
      aria-hidden={transparent}
      style={[styles.label, transparent && styles.transparent, style]}
      testID={`transport-type-label-${transportType}-${lineNumber}`}
    >
      <TransportTypeIcon transportType={transportType} fill={color} style={iconSizeStyles.large} />
      <Text variant="paragraphBold" color={color}>
        {lineNumber}
      </Text>
    </View>
  );
}

/**
 * The minimum width of 65 equals the room that FirstFerry keeps for its switch; change them
 * together. The transparent form changes colours only, as dropping the border or padding would
 * alter its width.
 */
const styles = StyleSheet.create({
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: styleConsts.spacing4,
    minWidth: 65,
    padding: styleConsts.spacing4,
    borderWidth: 2,
    borderRadius: styleConsts.borderRadius8,
    borderColor: Colors.heavenBlue,
    backgroundColor: Colors.heavenBlue,
  },
  transparent: { borderColor: Colors.transparent, backgroundColor: Colors.transparent },
});
