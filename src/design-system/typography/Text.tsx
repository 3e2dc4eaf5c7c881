import {
  type ColorValue,
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  type TextStyle,
} from 'react-native';
import { spokenLanguage } from '@/platform/page-language/pageLanguage';
import { scaleTextStyle } from '@/platform/text-size/scaleTextStyle';
import { calculateMaxFontSizeMultiplier } from './calculateMaxFontSizeMultiplier';
import { type TextVariant, textVariantStyles } from './textVariantStyles';
import { breakAfterHyphens } from './zeroWidthSpaces';

export interface TextProps extends PlatformTextProps {
  variant?: TextVariant;
  color?: ColorValue;
  align?: TextStyle['textAlign'];
  lineHeight?: number;
}

const largestFontSize = textVariantStyles.heading1.fontSize;

export function Text({
  variant = 'paragraph',
  color,
  align,
  lineHeight,
  maxFontSizeMultiplier,
  style,
  children,
  ...rest
}: TextProps) {
  const variantStyle = textVariantStyles[variant];
  const multiplier = maxFontSizeMultiplier ?? calculateMaxFontSizeMultiplier(variantStyle.fontSize, largestFontSize);
  return (
    <PlatformText
      {...spokenLanguage()}
      {...rest}
      maxFontSizeMultiplier={multiplier}
      style={scaleTextStyle(
        [
          variantStyle,
          { color: color ?? variantStyle.color, lineHeight: lineHeight ?? variantStyle.lineHeight },
          align && { textAlign: align },
          style,
        ],
        multiplier,
      )}
    >
      {/* The invisible marks would be copied along with a selection. */}
      {rest.selectable ? children : breakAfterHyphens(children)}
    </PlatformText>
  );
}
