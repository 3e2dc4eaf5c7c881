import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { Pressable, type PressableProps } from './Pressable';

export interface PressableWithOnPressedStyleProps extends PressableProps {
  /** Background while pressed. */
  onPressedColor?: ColorValue;
  /** Laid over everything else while pressed. */
  onPressedStyle?: StyleProp<ViewStyle>;
}

export function PressableWithOnPressedStyle({
  onPressedColor,
  onPressedStyle,
  style,
  ...rest
}: PressableWithOnPressedStyleProps) {
  return (
    <Pressable
      {...rest}
      style={(state) => [
        typeof style === 'function' ? style(state) : style,
        state.pressed && onPressedColor !== undefined && { backgroundColor: onPressedColor },
        state.pressed && onPressedStyle,
      ]}
    />
  );
}
