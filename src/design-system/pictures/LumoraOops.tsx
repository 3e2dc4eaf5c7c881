import { StyleSheet } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { Colors } from '../colors/Colors';
import type { IconProps } from '../icons/IconComponent';
import { Lumora } from './Lumora';

/** The mascot startled, its lamps out, on a route that breaks off. */
export function LumoraOops({ style, testID }: IconProps) {
  return (
    <Svg viewBox="0 0 160 105" style={StyleSheet.flatten(style)} testID={testID}>
      <Path d="M12 97h108M132 97h16" stroke={Colors.warningRed} strokeWidth={4} strokeLinecap="round" />
      <Path d="M120 92v10M132 92v10" stroke={Colors.warningRed} strokeWidth={4} strokeLinecap="round" />
      <Circle cx={24} cy={97} r={5} fill={Colors.white} stroke={Colors.warningRed} strokeWidth={3} />
      <Lumora pose="startled" x={33} y={2} scale={0.9} />
    </Svg>
  );
}
