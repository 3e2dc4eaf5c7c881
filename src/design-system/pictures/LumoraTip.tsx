import { StyleSheet } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { Colors } from '../colors/Colors';
import type { IconProps } from '../icons/IconComponent';
import { Lumora } from './Lumora';

/** The mascot with a tip, on a route that runs on. */
export function LumoraTip({ style, testID }: IconProps) {
  return (
    <Svg viewBox="0 0 160 105" style={StyleSheet.flatten(style)} testID={testID}>
      <Path d="M12 98h136" stroke={Colors.royalBlue} strokeWidth={4} strokeLinecap="round" />
      <Circle cx={24} cy={98} r={5} fill={Colors.white} stroke={Colors.royalBlue} strokeWidth={3} />
      <Circle cx={136} cy={98} r={5} fill={Colors.white} stroke={Colors.royalBlue} strokeWidth={3} />
      <Lumora pose="point" x={33} y={2} scale={0.9} />
      <Path d="M122 36v-8M130 40l6-6M133 49h8" stroke={Colors.attentionOrange} strokeWidth={3} strokeLinecap="round" />
    </Svg>
  );
}
