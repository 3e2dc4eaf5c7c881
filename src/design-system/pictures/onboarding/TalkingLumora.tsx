import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { G, Path, Rect, Svg, Text } from 'react-native-svg';
import { Colors } from '../../colors/Colors';
import type { IconProps } from '../../icons/IconComponent';
import { Fonts } from '../../typography/Fonts';
import { Lumora, type LumoraPose } from '../Lumora';

interface TalkingLumoraProps extends Omit<IconProps, 'fill'> {
  words: string;
  pose: LumoraPose;
  /** On which side of the picture the mascot stands. */
  side: 'left' | 'right';
  /** What it holds: drawn around the point 0,0 in its right hand. */
  children?: ReactNode;
}

const letterWidth = 13;

export function TalkingLumora({ words, pose, side, children, style, testID }: TalkingLumoraProps) {
  const width = Math.max(words.length * letterWidth, 44) + 28;
  const lumoraX = side === 'right' ? 122 : 10;
  const bubbleX = side === 'right' ? 158 - width : 162;
  const tail = side === 'right' ? 'M120 72l32 26-8-30Z' : 'M200 72l-32 26 8-30Z';
  return (
    <Svg viewBox="0 0 320 270" style={StyleSheet.flatten(style)} testID={testID}>
      <Lumora pose={pose} x={lumoraX} y={66} scale={1.88} />
      <G transform={`translate(${lumoraX + 173} 192)`}>{children}</G>
      <Path d={tail} fill={Colors.white} />
      <Rect x={bubbleX} y={16} width={width} height={58} rx={18} fill={Colors.white} />
      <Text
        x={bubbleX + width / 2}
        y={54}
        textAnchor="middle"
        fontFamily={Fonts.bold}
        fontSize={25}
        fill={Colors.squidInk}
      >
        {words}
      </Text>
    </Svg>
  );
}
