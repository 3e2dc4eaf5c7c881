/*
 * Builds the brand logos as SVG components in two styles: a bare mark in one colour, and a mark on
 * a coloured tile. Both styles draw the same paths on the same ground, LogoGround, which sets the
 * size and the line ends. The components are made once, when the module loads.
 */
import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet } from 'react-native';
import { G, Path, Rect, Svg } from 'react-native-svg';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent, IconProps } from '@/design-system/icons/IconComponent';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { brandColors } from '../providers/brands';

/**
 * Paths for a 24 by 24 box, meant to be stroked and not filled.
 */
const marks = {
  donkey:
    'M9.5 10C7 8 6.5 5 7 2.5 9.5 4 11 6.5 11 9.5h2c0-3 1.5-5.5 4-7 .5 2.5 0 5.5-2.5 7.5l1.5 3-1 6.5c-.5 2.5-5.5 2.5-6 0L8 13ZM9 17.5h6',
  check: 'M3 13l6 6L21 6',
  ovFiets: 'M1.5 13a4.5 4.5 0 1 0 9 0 4.5 4.5 0 1 0-9 0M13.5 8.5l4.5 9 4.5-9M3 4.5h6',
};

export const plainLogos = {
  donkey: plainLogo(marks.donkey),
  check: plainLogo(marks.check),
  ovFiets: plainLogo(marks.ovFiets),
};

export const colorLogos = {
  donkey: colorLogo(marks.donkey, brandColors['Donkey Republic'], Colors.white),
  check: colorLogo(marks.check, brandColors.Check, Colors.white),
  ovFiets: colorLogo(marks.ovFiets, brandColors['OV-Fiets'], Colors.squidInk),
};

/**
 * Callers colour it through `fill`, as with other icons, but the colour goes to the stroke, since
 * the mark consists of lines.
 */
function plainLogo(mark: string): IconComponent {
  return ({ fill = Colors.squidInk, ...rest }) => (
    <LogoGround {...rest}>
      <Path d={mark} stroke={fill} strokeWidth={2} />
    </LogoGround>
  );
}

/**
 * Colours are fixed, so a `fill` from the caller has no effect. The mark shrinks to 24 * 0.7 =
 * 16.8, and a shift of (24 - 16.8) / 2 = 3.6 centres it on the tile. Its line of 2.4 ends up 1.68
 * wide.
 */
function colorLogo(mark: string, tileColor: ColorValue, markColor: ColorValue): IconComponent {
  return ({ style, testID }) => (
    <LogoGround style={style} testID={testID}>
      <Rect width={24} height={24} rx={6} fill={tileColor} />
      <G transform="translate(3.6 3.6) scale(0.7)">
        <Path d={mark} stroke={markColor} strokeWidth={2.4} />
      </G>
    </LogoGround>
  );
}

/**
 * The caller's style comes after the large default size and so can override it.
 */
function LogoGround({ style, testID, children }: IconProps & { children: ReactNode }) {
  return (
    <Svg
      viewBox="0 0 24 24"
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
      style={StyleSheet.flatten([iconSizeStyles.large, style])}
      testID={testID}
    >
      {children}
    </Svg>
  );
}
