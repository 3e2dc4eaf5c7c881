import { StyleSheet } from 'react-native';
import Animated, { useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { DashboardPlanner } from '@/features/planner/public/form/DashboardPlanner';
import { withoutAnchoring } from '@/platform/scroll/withoutAnchoring';
import { DashboardSlogan } from './DashboardSlogan';
import { heightGivenUp } from './headerSizes';

/** The home screen. Each block below the planner decides by itself whether it has something to show. */
export function DashboardScreen() {
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => scrollOffset.set(event.contentOffset.y));
  const headerTop = useSharedValue(0);
  const sloganHeight = useSharedValue(0);
  const place = { scrollOffset, headerTop };
  // Takes the place of what the header gives up. A short page would else stop being scrollable, jump back and begin anew.
  const roomStyle = useAnimatedStyle(() => ({ height: heightGivenUp(place, sloganHeight) }));

  return (
    <Screen useSafeInset testID="dashboard-screen">
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        stickyHeaderIndices={[0]}
        style={withoutAnchoring}
        contentContainerStyle={styles.content}
      >
        <DashboardSlogan
          place={place}
          sloganHeight={sloganHeight}
          onLayout={({ nativeEvent }) => headerTop.set(nativeEvent.layout.y)}
        />
        <DashboardPlanner />
        <Animated.View style={roomStyle} />
      </Animated.ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: styleConsts.screenBottomPadding },
});
