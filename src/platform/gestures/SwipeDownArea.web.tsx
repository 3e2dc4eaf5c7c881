import { PanResponder, View } from 'react-native';
import type * as Phone from './SwipeDownArea';

const swipeDistance = 80;

export const SwipeDownArea: typeof Phone.SwipeDownArea = ({ onSwipeDown, children }) => {
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 20 && Math.abs(dx) < 20,
    onPanResponderRelease: (_, { dy }) => {
      if (dy > swipeDistance) onSwipeDown();
    },
  });
  return <View {...panHandlers}>{children}</View>;
};
