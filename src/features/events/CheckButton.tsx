/*
 * Draws a bordered button with a check box and a text, and announces itself as a checkbox. It
 * keeps no state: a press reports the opposite of isChecked, and the look changes only once the
 * caller passes the new value. Checked and pressed styles are laid over the base style in that
 * order.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props {
  text: string;
  /**
   * Drives the border, the box, the checkmark and the text colour, as well as the state told to
   * assistive technology, so these cannot disagree.
   */
  isChecked: boolean;
  /** Gets the state that the button asks for. */
  onPress: (isChecked: boolean) => void;
  /**
   * Changes only the corners of the box. A circle is still announced as a checkbox, and it does
   * not uncheck its neighbours; a caller that wants a single choice has to see to that.
   */
  checkboxType: 'square' | 'circle';
  a11yLabel?: string;
  testID?: string;
}

export function CheckButton({ text, isChecked, onPress, checkboxType, a11yLabel, testID }: Props) {
  return (
    <Pressable
      onPress={() => onPress(!isChecked)}
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      accessibilityLabel={a11yLabel}
      style={({ pressed }) => [styles.button, isChecked && styles.checkedButton, pressed && styles.pressed]}
      testID={testID}
    >
      <View style={[styles.box, styles[checkboxType], isChecked && styles.checkedBox]}>
        {isChecked && <Icons.checkmark fill={Colors.white} style={iconSizeStyles.small} />}
      </View>
      <Text variant="labelBold" color={isChecked ? Colors.deepOcean : undefined} style={flexStyles.shrink1}>
        {text}
      </Text>
    </Pressable>
  );
}

/**
 * The keys square and circle must match the values of checkboxType, which is used to look them up.
 * The circle's radius of 10 is half the box's 20, so a change of the box size has to change it
 * too.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing8,
    maxWidth: '100%',
    minHeight: 44,
    paddingHorizontal: styleConsts.spacing12,
    borderWidth: 1,
    borderColor: Colors.dolphinGrey,
    borderRadius: styleConsts.borderRadius8,
  },
  checkedButton: { borderColor: Colors.deepOcean },
  pressed: { backgroundColor: Colors.clearBlue },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.whaleGrey,
  },
  square: { borderRadius: styleConsts.borderRadius4 },
  circle: { borderRadius: 10 },
  checkedBox: { borderColor: Colors.deepOcean, backgroundColor: Colors.deepOcean },
});
