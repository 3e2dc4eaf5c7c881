import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { fontScale } from './fontScale';

/**
 * Gives a text the browser form of what phones do by themselves: it grows with the chosen text size, but no further
 * than `maxMultiplier` times (0 or none: no limit), and one that may shrink also breaks within its longest word.
 */
export function scaleTextStyle(style: StyleProp<TextStyle>, maxMultiplier?: number | null): StyleProp<TextStyle> {
  const { fontSize, lineHeight, flex, flexShrink, minWidth } = StyleSheet.flatten(style) ?? {};
  const scale = maxMultiplier ? Math.min(fontScale(), maxMultiplier) : fontScale();
  return [
    style,
    scale !== 1 && fontSize !== undefined && { fontSize: fontSize * scale },
    scale !== 1 && lineHeight !== undefined && { lineHeight: lineHeight * scale },
    Boolean(flexShrink || flex) && minWidth === undefined && breakable,
  ];
}

const breakable = { minWidth: 0 };
