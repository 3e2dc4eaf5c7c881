import { StyleSheet } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { Colors } from '../colors/Colors';
import type { IconProps } from '../icons/IconComponent';

const letters = [
  'M2.5 8.5 6.5 18l4-9.5',
  'M14.5 13.2h9.5a4.8 4.8 0 1 0-1.6 3.7',
  'M28.5 2.5V15.5a2.5 2.5 0 0 0 2.5 2.5',
  'M35 8.5v5.2a4.3 4.3 0 0 0 8.6 0M43.6 8.5V18',
  'M48.5 18V8.5M48.5 12.8a4.3 4.3 0 0 1 8.6 0V18',
];

/** The operator's name, written as one of its lines: it ends at a stop. */
export function VelunoLogo({ fill = Colors.brandBlue, style, testID }: IconProps) {
  return (
    <Svg viewBox="0 0 73 21" style={StyleSheet.flatten(style)} testID={testID}>
      <Path
        d={letters.join('')}
        fill="none"
        stroke={fill}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={66} cy={13.2} r={4.8} fill="none" stroke={fill} strokeWidth={3} />
    </Svg>
  );
}
