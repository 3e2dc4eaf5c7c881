import Animated, {
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

// What moves in the first view goes through here: a browser moves it without loading the animation package.

export type MovingNumber = SharedValue<number>;

export const MovingView = Animated.View;
export const MovingScrollView = Animated.ScrollView;

export function useMovingNumber(initial: number): MovingNumber {
  return useSharedValue(initial);
}

/** A style for a `MovingView`, reckoned anew when the numbers in it change. `reckon` has to be a worklet. */
export const useMovingStyle = useAnimatedStyle;

/** Keeps the number at how far a `MovingScrollView` has been scrolled. */
export function useScrollOffset(offset: MovingNumber) {
  return useAnimatedScrollHandler((event) => {
    offset.set(event.contentOffset.y);
  });
}
