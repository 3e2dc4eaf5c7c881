import type { StyleProp, TextStyle } from 'react-native';

/** Phones enlarge text themselves, within the text view's `maxFontSizeMultiplier`. */
export function scaleTextStyle(style: StyleProp<TextStyle>, _maxMultiplier?: number | null): StyleProp<TextStyle> {
  return style;
}
