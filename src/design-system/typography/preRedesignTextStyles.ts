import { StyleSheet, type TextStyle } from 'react-native';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';
import { PreRedesignColors } from '../colors/PreRedesignColors';
import { Fonts } from './Fonts';

const caption = { fontFamily: Fonts.default, fontSize: 13 };
const captionSmall = { fontFamily: Fonts.default, fontSize: 11 };

export const styles = StyleSheet.create({
  text: { fontFamily: Fonts.default, fontSize: 16 },
  headline1: { fontFamily: Fonts.bold, fontSize: 35 },
  headline2: { fontFamily: Fonts.bold, fontSize: 25 },
  headline3: { fontFamily: Fonts.bold, fontSize: 20 },
  regular: { fontFamily: Fonts.default, fontSize: 16 },
  semiBigger: { fontFamily: Fonts.default, fontSize: 18 },
  semiBiggerBold: { fontFamily: Fonts.bold, fontSize: 18 },
  bigger: { fontFamily: Fonts.default, fontSize: 20 },
  bold: { fontFamily: Fonts.bold, fontSize: 16, fontWeight: operatingSystem() === 'android' ? 'normal' : 'bold' },
  semibold: { fontFamily: Fonts.semiBold, fontSize: 16 },
  small: { fontFamily: Fonts.default, fontSize: 14 },
  smaller: { fontFamily: Fonts.default, fontSize: 12 },
  smallBold: { fontFamily: Fonts.bold, fontSize: 14 },
  smallSemibold: { fontFamily: Fonts.semiBold, fontSize: 14 },
  captionMedium: caption,
  captionSmallMedium: captionSmall,
  caption,
  captionSmall,
});

const colors = {
  default: PreRedesignColors.deepGrey,
  brand: PreRedesignColors.brandBlue,
  deepOcean: PreRedesignColors.deepOcean,
  pacificBlue: PreRedesignColors.pacificBlue,
  bloodOrange: PreRedesignColors.bloodOrange,
  warningRed: PreRedesignColors.warningRed,
  skyBlue: PreRedesignColors.skyBlue,
  squidInk: PreRedesignColors.squidInk,
  white: PreRedesignColors.white,
  grey: PreRedesignColors.grey,
  dolphinGrey: PreRedesignColors.dolphinGrey,
  deepGrey: PreRedesignColors.deepGrey,
};

/** Line heights as multiples of the font size. */
export const spacings = { default: 1, normal: 1.2, spacious: 1.5 };

export interface PreRedesignTextLook {
  size?: keyof typeof styles;
  color?: keyof typeof colors;
  align?: 'left' | 'center' | 'right';
  spacing?: keyof typeof spacings;
}

export function getStyle({
  size = 'regular',
  color = 'default',
  align = 'left',
  spacing = 'normal',
}: PreRedesignTextLook) {
  const sizeStyle: TextStyle & { fontSize: number } = styles[size];
  return {
    ...styles.text,
    ...sizeStyle,
    color: colors[color],
    textAlign: align,
    lineHeight: sizeStyle.fontSize * spacings[spacing],
  };
}
