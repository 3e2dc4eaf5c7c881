import { StyleSheet } from 'react-native';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { DashboardPlanner } from '@/features/planner/form/DashboardPlanner';
import {
  MovingScrollView,
  MovingView,
  useMovingNumber,
  useMovingStyle,
  useScrollOffset,
} from '@/platform/motion/motion';
import { withoutAnchoring } from '@/platform/scroll/withoutAnchoring';
import { DashboardSlogan } from './DashboardSlogan';
import { heightGivenUp } from './headerSizes';

/** The home screen. Each block below the planner decides by itself whether it has something to show. */
export function DashboardScreen() {
  const scrollOffset = useMovingNumber(0);
  const onScroll = useScrollOffset(scrollOffset);
  const headerTop = useMovingNumber(0);
  const sloganHeight = useMovingNumber(0);
  const place = { scrollOffset, headerTop };
  // Takes the place of what the header gives up. A short page would else stop being scrollable, jump back and begin anew.
  const roomStyle = useMovingStyle(() => {
    'worklet';
    return { height: heightGivenUp(place, sloganHeight) };
  });

  return (
    <Screen useSafeInset testID="dashboard-screen">
      <MovingScrollView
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
        <MovingView style={roomStyle} />
      </MovingScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: styleConsts.screenBottomPadding },
});
