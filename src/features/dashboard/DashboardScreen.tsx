import { StyleSheet } from 'react-native';
import Animated, { useAnimatedScrollHandler, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { DashboardPlanner } from '@/features/planner/form/DashboardPlanner';
import { DashboardSlogan } from './DashboardSlogan';

/** The home screen. Each block below the planner decides by itself whether it has something to show. */
export function DashboardScreen() {
  const scrollOffset = useSharedValue(0);
  const headerTop = useSharedValue(0);
  const headerInput = useDerivedValue(() => Math.max(0, scrollOffset.value - headerTop.value));
  const onScroll = useAnimatedScrollHandler((event) => {
    scrollOffset.value = event.contentOffset.y;
  });

  return (
    <Screen useSafeInset testID="dashboard-screen">
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        stickyHeaderIndices={[0]}
        contentContainerStyle={styles.content}
      >
        <DashboardSlogan
          headerInput={headerInput}
          onLayout={({ nativeEvent }) => headerTop.set(nativeEvent.layout.y)}
        />
        <DashboardPlanner />
      </Animated.ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: styleConsts.screenBottomPadding },
});
