import { StyleSheet } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { Colors } from '../colors/Colors';
import type { IconProps } from '../icons/IconComponent';

export function OvpayLogo({ style, testID }: IconProps) {
  return (
    <Svg viewBox="0 0 40 40" style={StyleSheet.flatten(style)} testID={testID}>
      <Circle cx={20} cy={20} r={20} fill={Colors.ovPayPink} />
      <Circle cx={12.5} cy={20} r={3.5} fill={Colors.white} />
      <Path
        d="M19 13a10 10 0 0 1 0 14M25 9a16 16 0 0 1 0 22"
        fill="none"
        stroke={Colors.white}
        strokeWidth={3.5}
        strokeLinecap="round"
      />
    </Svg>
  );
}
