import { StyleSheet } from 'react-native';
import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { Colors } from '../colors/Colors';
import type { IconProps } from '../icons/IconComponent';

export function WaitMagazines({ style, testID }: IconProps) {
  return (
    <Svg viewBox="0 0 120 120" style={StyleSheet.flatten(style)} testID={testID}>
      <G transform="rotate(-16 60 110)">
        <Rect x={28} y={20} width={62} height={84} rx={5} fill={Colors.successGreen} />
        <Path d="M36 32h32" stroke={Colors.white} strokeWidth={7} strokeLinecap="round" />
      </G>
      <G transform="rotate(12 60 110)">
        <Rect x={30} y={20} width={62} height={84} rx={5} fill={Colors.attentionOrange} />
        <Path d="M50 32h32" stroke={Colors.white} strokeWidth={7} strokeLinecap="round" />
      </G>
      <Rect x={28} y={24} width={64} height={86} rx={5} fill={Colors.bloodMoon} />
      <Path d="M37 37h46M37 49h26" stroke={Colors.white} strokeWidth={7} strokeLinecap="round" />
      <Circle cx={72} cy={80} r={15} fill={Colors.alertYellow} />
      <Path d="m28 110 24-34 22 30 8-9 10 13Z" fill={Colors.deepOcean} />
    </Svg>
  );
}
