import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable, type PressableProps } from './Pressable';

interface PressableWithOnPressedStyleProps extends PressableProps {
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
      style={(state) => {
        const ownStyle = typeof style === 'function' ? style(state) : style;
        if (!state.pressed) return ownStyle;
        const color = onPressedColor !== undefined && { backgroundColor: onPressedColor };
        // As one style, so that an unset value of the pressed style clears it in the browser too.
        return StyleSheet.flatten([ownStyle, color, onPressedStyle]);
      }}
    />
  );
}
