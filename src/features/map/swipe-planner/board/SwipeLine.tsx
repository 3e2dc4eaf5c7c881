/*
 * Draws a thick line between two points held in derived values. The hooks read those values inside
 * worklets, so the line moves and fades without a new render.
 */
import { StyleSheet } from 'react-native';
import type { DerivedValue } from 'react-native-reanimated';
import Animated, { useAnimatedProps, useAnimatedStyle } from 'react-native-reanimated';
import { Line, Svg } from 'react-native-svg';
import { Colors } from '@/design-system/colors/Colors';
import type { Point } from './boardLayout';

interface Props {
  start: DerivedValue<Point>;
  end: DerivedValue<Point>;
  opacity: DerivedValue<number>;
}

const AnimatedLine = Animated.createAnimatedComponent(Line);

export function SwipeLine({ start, end, opacity }: Props) {
  const ends = useAnimatedProps(() => ({ x1: start.get().x, y1: start.get().y, x2: end.get().x, y2: end.get().y }));
  // The whole layer fades, so at an `opacity` of 1 the line still lets 30% of what is below shine
  // through.
  const visibility = useAnimatedStyle(() => ({ opacity: 0.7 * opacity.get() }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.layer, visibility]} testID="SwipeLine">
      <Svg width="100%" height="100%">
        <AnimatedLine animatedProps={ends} stroke={Colors.brandBlue} strokeWidth={20} strokeLinecap="round" />
      </Svg>
    </Animated.View>
  );
}

/**
 * The layer fills its parent and would otherwise catch the touches meant for the views beneath.
 */
const styles = StyleSheet.create({
  layer: { pointerEvents: 'none' },
});
