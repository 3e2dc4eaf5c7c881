import type { ColorValue, ViewProps, ViewStyle } from 'react-native';
import { PreRedesignColors } from '../colors/PreRedesignColors';
import { SafeInsetTop } from './SafeInsetTop';

export interface InsetTopProps extends ViewProps {
  backGroundColor?: ColorValue;
}

/** The band of the older screens, which brings a colour of its own. */
export function InsetTop({ backGroundColor, style, ...rest }: InsetTopProps) {
  const backgroundColor = backGroundColor ?? colorOf(style) ?? PreRedesignColors.brandBlue;
  return <SafeInsetTop {...rest} style={[style, { backgroundColor }]} />;
}

function colorOf(style: ViewProps['style']): ColorValue | undefined {
  return style && !Array.isArray(style) ? (style as ViewStyle).backgroundColor : undefined;
}
