import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

const usualRootFontSize = 16;

/** The text size that the traveller chose in the browser's settings. */
const browserScale = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / usualRootFontSize || 1;

/** Enlarges text as the browser's text size asks, but no further than `maxMultiplier` times (0 or none: no limit). */
export function scaleTextStyle(style: StyleProp<TextStyle>, maxMultiplier?: number | null): StyleProp<TextStyle> {
  if (browserScale === 1) return style;
  const scale = maxMultiplier ? Math.min(browserScale, maxMultiplier) : browserScale;
  const { fontSize, lineHeight, ...rest } = StyleSheet.flatten(style) ?? {};
  return {
    ...rest,
    ...(fontSize !== undefined && { fontSize: fontSize * scale }),
    ...(lineHeight !== undefined && { lineHeight: lineHeight * scale }),
  };
}
