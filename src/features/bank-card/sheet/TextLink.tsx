/*
 * Draws a pressable text with an optional icon after it, both in the same colour. The press
 * handler, role, disabled state and test id pass straight through to Pressable.
 */
import { type ColorValue, StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Pressable, type PressableProps } from '@/design-system/pressable/Pressable';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props extends Pick<PressableProps, 'onPress' | 'accessibilityRole' | 'disabled' | 'testID'> {
  text: string;
  color?: ColorValue;
  /**
   * The component itself and not an element, so that the link can set its fill and size.
   */
  icon?: IconComponent;
}

/** A bold, underlined text that can be pressed. */
export function TextLink({ text, color = Colors.royalBlue, icon: Icon, ...pressable }: Props) {
  // The passed props are spread first, so the hitSlop and style set here win. hitSlop widens the
  // touch area without moving the layout, and the pressed style fades text and icon together.
  return (
    <Pressable
      {...pressable}
      hitSlop={styleConsts.spacing12}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Text variant="link" color={color}>
        {text}
      </Text>
      {Icon && <Icon fill={color} style={iconSizeStyles.small} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing4 },
  pressed: { opacity: 0.6 },
});
