import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

interface TurningViewProps {
  style: ViewStyle;
  children: ReactNode;
}

/** Turns its content counter-clockwise, once a second. */
export function TurningView({ style, children }: TurningViewProps) {
  return <Animated.View style={[style, turning]}>{children}</Animated.View>;
}

/** One object for all, so that drawing a view again doesn't start its turn anew. */
const turning: CSSAnimationProperties = {
  animationName: { from: { transform: [{ rotate: '360deg' }] }, to: { transform: [{ rotate: '0deg' }] } },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
};
