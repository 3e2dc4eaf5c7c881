import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { Colors } from '../colors/Colors';
import { Lumora } from './Lumora';

interface TrevvoBackgroundProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Lines that meet at the mascot; fills its box, whatever the shape of that. */
export function TrevvoBackground({ style, testID }: TrevvoBackgroundProps) {
  return (
    <Svg viewBox="0 0 390 200" preserveAspectRatio="xMidYMid slice" style={StyleSheet.flatten(style)} testID={testID}>
      <Rect x={-200} width={790} height={200} fill={Colors.brandBlue} />
      <Path d="M-200 150H60c50 0 50-96 110-96h420" fill="none" stroke={Colors.heavenBlue} strokeWidth={7} />
      <Path d="M-200 60H40c70 0 60 104 150 104h400" fill="none" stroke={Colors.attentionOrange} strokeWidth={7} />
      <Path d="M-200 186h790" stroke={Colors.alertYellow} strokeWidth={7} />
      {[
        { x: 30, y: 150 },
        { x: 300, y: 54 },
        { x: 30, y: 60 },
        { x: 330, y: 164 },
        { x: 90, y: 186 },
      ].map(({ x, y }) => (
        <Circle key={`${x},${y}`} cx={x} cy={y} r={9} fill={Colors.white} stroke={Colors.squidInk} strokeWidth={5} />
      ))}
      <Circle cx={190} cy={104} r={64} fill={Colors.clearBlue} />
      <Lumora pose="wave" x={138} y={42} scale={1.05} />
    </Svg>
  );
}
