/*
 * Draws a square icon button on the shared `Pressable`, with colours that follow its pressed and
 * disabled states.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Pressable, type PressableProps } from '@/design-system/pressable/Pressable';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';

interface Props extends Pick<PressableProps, 'onPress' | 'disabled' | 'testID'> {
  icon: IconComponent;
  /**
   * Required because the button shows an icon without words, which leaves a screen reader nothing
   * else to speak.
   */
  accessibilityLabel: string;
}

/** The small square button that adds or takes away. */
export function CounterButton({ icon: Icon, disabled, ...rest }: Props) {
  // A disabled button takes the grey ground of a pressed one, plus a paler border and icon. The
  // hit slop of 6 on each side widens the touch area from 36 to 48 points.
  return (
    <Pressable
      {...rest}
      disabled={disabled}
      hitSlop={6}
      style={({ pressed }) => [styles.button, (pressed || disabled) && styles.grey, disabled && styles.disabled]}
    >
      <Icon fill={disabled ? Colors.dolphinGrey : Colors.squidInk} style={iconSizeStyles.normal} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.squidInk,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.white,
  },
  grey: { backgroundColor: Colors.grey },
  disabled: { borderColor: Colors.dolphinGrey },
});
