import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { styleConsts } from '@/design-system/style/styleConsts';
import { withoutAnchoring } from '@/platform/scroll/withoutAnchoring';
import { DashboardSlogan } from './DashboardSlogan';
import { heightGivenUp, transitionDistance } from './headerSizes';

interface Props extends PropsWithChildren {
  /** Scrolls away before the header begins to shrink. */
  aboveHeader: ReactNode;
}

/** A page below the header with logo and slogan, which sticks to the top and shrinks while the traveller scrolls on. */
export function ShrinkingHeaderScrollView({ aboveHeader, children }: Props) {
  const scrollOffset = useSharedValue(0);
  const headerTop = useSharedValue(0);
  const sloganHeight = useSharedValue(0);
  const progress = useDerivedValue(() =>
    Math.min(Math.max((scrollOffset.value - headerTop.value) / transitionDistance, 0), 1),
  );
  const onScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // A browser reports the end of a scroll a moment later. Covered by then, the page has no size and reads as unscrolled.
    if (layoutMeasurement.height > 0) scrollOffset.set(contentOffset.y);
  });
  // Takes the place of what the header gives up. A short page would else stop being scrollable, jump back and begin anew.
  const fillerStyle = useAnimatedStyle(() => ({ height: heightGivenUp(progress.value, sloganHeight.value) }));

  return (
    <Animated.ScrollView
      onScroll={onScroll}
      scrollEventThrottle={16}
      bounces={false}
      overScrollMode="never"
      stickyHeaderIndices={[1]}
      style={withoutAnchoring}
      contentContainerStyle={styles.content}
    >
      {/* The header begins where this ends. A sticky view can't tell that itself: it is laid out inside a wrapper. */}
      <View onLayout={({ nativeEvent }) => headerTop.set(nativeEvent.layout.height)}>{aboveHeader}</View>
      <DashboardSlogan progress={progress} sloganHeight={sloganHeight} />
      {children}
      <Animated.View style={fillerStyle} />
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: styleConsts.screenBottomPadding },
});
