import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSAnimationProperties, useReducedMotion } from 'react-native-reanimated';
import { Svg } from 'react-native-svg';
import { Colors } from '../../colors/Colors';

export interface MovingPictureProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface Layer {
  drawing: ReactNode;
  motion?: CSSAnimationProperties;
}

interface Props extends MovingPictureProps {
  width: number;
  height: number;
  /** From back to front; all are drawn on the same ground of `width` by `height`. */
  layers: Layer[];
}

/** A picture whose layers move by themselves, over and over; they rest when the phone asks for less motion. */
export function MovingPicture({ width, height, layers, style, testID }: Props) {
  // Reanimated heeds the phone's setting for its own animations, but not for these.
  const isStill = useReducedMotion();
  return (
    <View style={[styles.picture, { aspectRatio: width / height }, style]} testID={testID}>
      {layers.map(({ drawing, motion }, index) => (
        <Animated.View key={index} style={[styles.layer, !isStill && motion]}>
          <Svg viewBox={`0 0 ${width} ${height}`} style={styles.drawing}>
            {drawing}
          </Svg>
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { overflow: 'hidden', backgroundColor: Colors.white },
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  drawing: { width: '100%', height: '100%' },
});
