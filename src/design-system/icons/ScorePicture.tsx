import { StyleSheet } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { Colors } from '../colors/Colors';
import type { IconProps } from './IconComponent';

interface ScorePictureProps extends Omit<IconProps, 'fill'> {
  score: 0 | 1 | 2 | 3;
}

const grounds = [Colors.warningRed, Colors.darkOrange, Colors.pacificBlue, Colors.accessGreen];

/** As many full bars as points, or a cross for none, so that the colour isn't needed to tell them apart. */
export function ScorePicture({ score, style, testID }: ScorePictureProps) {
  return (
    <Svg viewBox="0 0 24 24" style={StyleSheet.flatten(style)} testID={testID}>
      <Circle cx={12} cy={12} r={12} fill={grounds[score]} />
      {score === 0 ? (
        <Path d="m8 8 8 8m0-8-8 8" stroke={Colors.white} strokeWidth={2.5} strokeLinecap="round" />
      ) : (
        [1, 2, 3].map((bar) => (
          <Rect
            key={bar}
            x={2.25 + bar * 4}
            y={15.5 - bar * 3}
            width={3.5}
            height={1.5 + bar * 3}
            rx={1}
            fill={Colors.white}
            fillOpacity={bar <= score ? 1 : 0.35}
          />
        ))
      )}
    </Svg>
  );
}
