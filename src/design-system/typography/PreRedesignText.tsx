import { Text as PlatformText, type TextProps as PlatformTextProps, StyleSheet } from 'react-native';
import { spokenLanguage } from '@/platform/page-language/pageLanguage';
import { scaleTextStyle } from '@/platform/text-size/scaleTextStyle';
import { getStyle, type PreRedesignTextLook, spacings } from './preRedesignTextStyles';
import { breakAfterHyphens } from './zeroWidthSpaces';

export interface PreRedesignTextProps extends PlatformTextProps, PreRedesignTextLook {}

/** The text of the older components; new ones use `Text`. */
export function PreRedesignText({
  size,
  color,
  align,
  spacing = 'default',
  maxFontSizeMultiplier = 1.3,
  style,
  children,
  ...rest
}: PreRedesignTextProps) {
  const look = { ...getStyle({ size, color, align }), ...StyleSheet.flatten(style) };
  const lineHeight = look.fontSize * spacings[spacing];
  return (
    <PlatformText
      {...spokenLanguage()}
      {...rest}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      style={scaleTextStyle({ ...look, lineHeight }, maxFontSizeMultiplier)}
    >
      {breakAfterHyphens(children)}
    </PlatformText>
  );
}
