/*
 * Draws one row of a picker: an icon, a name, and where given a description and something at the
 * right. The row doesn't know what kind of place it shows, as the caller has settled that in a
 * `PickerRow`. Presses on the row go to `onPress`, while the right side handles its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { PickerRow } from './pickerRow';

interface Props {
  location: PickerRow;
  onPress: () => void;
  /**
   * Blocks the press on the row and dims the whole, right side included, but doesn't disable a
   * button within `rightSide`.
   */
  isDisabled?: boolean;
  /**
   * Replaces the label made from name and description. Only null or undefined brings that one
   * back; an empty string counts as given.
   */
  accessibilityLabel?: string;
  /**
   * A falsy value, such as the `false` of a condition, leaves out both the overlay and the padding
   * for it.
   */
  rightSide?: ReactNode;
}

/** The right side lies over the row, not in it: a screen reader doesn't reach a button within a button. */
export function PickerLocation({ location, onPress, isDisabled = false, accessibilityLabel, rightSide }: Props) {
  // For the label, "Waterpoort" and "Station | Zuid" become "Waterpoort, Station | Zuid". Without
  // a description the filter drops the gap, so no comma trails the name.
  const { id, name, description, icon } = location;
  return (
    <View style={isDisabled && styles.disabled}>
      <PressableWithOnPressedStyle
        onPress={onPress}
        disabled={isDisabled}
        onPressedColor={Colors.heavenBlue}
        accessibilityLabel={accessibilityLabel ?? [name, description].filter(Boolean).join(', ')}
        style={[styles.row, Boolean(rightSide) && styles.besideRightSide]}
        testID={`picker-location-${id}`}
      >
        <BoxCenteredIcon icon={icon} fill={Colors.brandBlue} style={iconSizeStyles.large} />
        <View style={styles.texts}>
          <Text variant="paragraphBold">{name}</Text>
          {description ? (
            <Text variant="label" numberOfLines={2}>
              {description}
            </Text>
          ) : null}
        </View>
      </PressableWithOnPressedStyle>
      {rightSide && <View style={styles.rightSide}>{rightSide}</View>}
    </View>
  );
}

/**
 * The right padding of `besideRightSide` takes precedence over the row's horizontal padding and
 * reserves room under the overlay. The overlay is tied to top and bottom, so its content stays
 * centred however many lines the texts take.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    gap: styleConsts.spacing12,
    paddingHorizontal: styleConsts.spacing12,
    paddingVertical: styleConsts.spacing8,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.white,
  },
  besideRightSide: { paddingRight: 56 },
  rightSide: { position: 'absolute', top: 0, right: styleConsts.spacing16, bottom: 0, justifyContent: 'center' },
  disabled: { opacity: styleConsts.disabledOpacity },
  texts: { flex: 1 },
});
