/*
 * Draws bold text that can be pressed and that fades while it is pressed or disabled. What it
 * doesn't use itself goes on to the Pressable.
 */
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Pressable, type PressableProps } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';

interface Props extends Pick<PressableProps, 'onPress' | 'disabled' | 'hitSlop' | 'accessibilityLabel' | 'testID'> {
  text: string;
  color?: ColorValue;
  maxFontSizeMultiplier?: number;
  style?: StyleProp<ViewStyle>;
}

/** A button that is only its bold text. */
export function TextAction({
  text,
  color = Colors.royalBlue,
  maxFontSizeMultiplier,
  hitSlop = 12,
  style,
  ...rest
}: Props) {
  // The spread comes first, so that the hitSlop and style after it win. disabled stays in rest,
  // because it has to reach the Pressable as well as fade the text.
  return (
    <Pressable
      {...rest}
      hitSlop={hitSlop}
      style={({ pressed }) => [style, (pressed || rest.disabled) && { opacity: styleConsts.disabledOpacity }]}
    >
      <Text variant="paragraphBold" color={color} maxFontSizeMultiplier={maxFontSizeMultiplier}>
        {text}
      </Text>
    </Pressable>
  );
}
