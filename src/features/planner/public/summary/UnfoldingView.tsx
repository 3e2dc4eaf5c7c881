import type { ReactNode } from 'react';
import Animated, { css, cubicBezier } from 'react-native-reanimated';

interface UnfoldingViewProps {
  /** Whether it grows to its height when it comes in. */
  unfolds: boolean;
  children: ReactNode;
}

export function UnfoldingView({ unfolds, children }: UnfoldingViewProps) {
  return <Animated.View style={unfolds && animations.unfolding}>{children}</Animated.View>;
}

const animations = css.create({
  unfolding: {
    animationName: { from: { maxHeight: 0, overflow: 'hidden' }, to: { maxHeight: 300, overflow: 'hidden' } },
    animationDuration: '600ms',
    // Most of the content is there in its first frame, so that a traveller can read, and press, at once.
    animationDelay: '-16ms',
    animationTimingFunction: cubicBezier(0.05, 0.9, 0.2, 1),
  },
});
