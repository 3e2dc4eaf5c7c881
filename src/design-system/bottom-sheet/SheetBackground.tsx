import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { styleConsts } from '../style/styleConsts';

/** Its corners are square while the sheet fills its area. */
export function SheetBackground({ animatedPosition, pointerEvents, style }: BottomSheetBackgroundProps) {
  const corners = useAnimatedStyle(() => {
    const radius = animatedPosition.value <= 0 ? 0 : styleConsts.bottomSheet.borderRadius;
    const animated = withTiming(radius, { duration: 100 });
    return { borderTopLeftRadius: animated, borderTopRightRadius: animated };
  });
  return <Animated.View pointerEvents={pointerEvents} style={[style, corners]} />;
}
