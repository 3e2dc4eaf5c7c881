import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

interface SwipeDownAreaProps {
  onSwipeDown: () => void;
  children: ReactNode;
}

const swipeDistance = 80;

export function SwipeDownArea({ onSwipeDown, children }: SwipeDownAreaProps) {
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetY(20)
    .failOffsetX([-20, 20])
    .onEnd(({ translationY }) => {
      if (translationY > swipeDistance) onSwipeDown();
    });
  return (
    <GestureDetector gesture={swipe}>
      <View>{children}</View>
    </GestureDetector>
  );
}
