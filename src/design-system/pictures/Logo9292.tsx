import { StyleSheet } from 'react-native';
import { Rect, Svg, Text } from 'react-native-svg';
import { Colors } from '../colors/Colors';
import type { IconProps } from '../icons/IconComponent';
import { Fonts } from '../typography/Fonts';

export function Logo9292({ style, testID }: IconProps) {
  return (
    <Svg viewBox="0 0 30 30" style={StyleSheet.flatten(style)} accessibilityLabel="9292" testID={testID}>
      <Rect width={30} height={30} rx={6} fill={Colors.white} />
      {[14, 26].map((y) => (
        <Text key={y} x={15} y={y} textAnchor="middle" fontFamily={Fonts.bold} fontSize={15} fill={Colors.brandBlue}>
          92
        </Text>
      ))}
    </Svg>
  );
}
