/*
 * Draws two still vector pictures for one maker's page: its logo, and a scene with a screen beside
 * a ticked panel. Both use the same teal.
 */
import { Circle, Path, Rect, Svg, Text } from 'react-native-svg';
import { Colors } from '@/design-system/colors/Colors';
import { Fonts } from '@/design-system/typography/Fonts';

const teal = '#0B7A75';

/**
 * The upper half disc turns by 18 degrees about its left corner, which brings its top to about y =
 * -8.5; the viewBox starts at -10 so that it is not cut off.
 */
export function OstraLogo() {
  return (
    <Svg width={220} height={200} viewBox="0 -10 220 200">
      <Path d="M50 70a60 60 0 0 1 120 0Z" fill={teal} transform="rotate(-18 50 70)" opacity={0.45} />
      <Path d="M50 76a60 44 0 0 0 120 0Z" fill={teal} />
      <Circle cx={122} cy={62} r={13} fill={Colors.attentionOrange} />
      <Text x={110} y={176} textAnchor="middle" fontFamily={Fonts.bold} fontSize={54} fill={teal}>
        ostra
      </Text>
    </Svg>
  );
}

export function OstraAtWork() {
  return (
    <Svg width={190} height={100} viewBox="0 0 190 100">
      <Rect x={18} y={6} width={120} height={78} rx={8} fill={Colors.squidInk} />
      <Path d="M4 92h148" stroke={Colors.dolphinGrey} strokeWidth={8} strokeLinecap="round" />
      <Path d="m58 32-14 13 14 13M98 32l14 13-14 13M84 28 72 62" {...code} />
      <Rect x={146} y={26} width={40} height={70} rx={8} fill={teal} />
      <Path d="m156 62 7 7 13-16" {...code} />
    </Svg>
  );
}

/**
 * The stroke of the brackets and the tick. It may stand below the component because it is read
 * only on rendering, after the module has loaded.
 */
const code = { fill: 'none', stroke: Colors.white, strokeWidth: 5, strokeLinecap: 'round' } as const;
