import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { DashboardEventBanner } from '@/features/events/public/DashboardEventBanner';
import { DashboardTrevvoStatus } from '@/features/menu/public/trevvo/DashboardTrevvoStatus';
import { DashboardPlanner } from '@/features/planner/public/form/DashboardPlanner';
import { BigWaitCta } from '@/features/wait/public/BigWaitCta';
import { withoutAnchoring } from '@/platform/scroll/withoutAnchoring';
import { DashboardEmvDebt, DashboardMissedCkiCko } from './cards/bankCardWarnings';
import { DashboardTicketButton } from './cards/DashboardTicketButton';
import { DashboardSlogan } from './DashboardSlogan';
import { heightGivenUp } from './headerSizes';
import { DashboardNotification } from './notices/DashboardNotification';
import { DashboardWidgets } from './widgets/DashboardWidgets';

/** The home screen. Each block below the planner decides by itself whether it has something to show. */
export function DashboardScreen() {
  const [isTouched, setIsTouched] = useState(false);
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // A browser reports the end of a scroll a moment later. Covered by then, the page has no size and reads as unscrolled.
    if (layoutMeasurement.height > 0) scrollOffset.set(contentOffset.y);
  });
  const headerTop = useSharedValue(0);
  const sloganHeight = useSharedValue(0);
  const place = { scrollOffset, headerTop };
  // Takes the place of what the header gives up. A short page would else stop being scrollable, jump back and begin anew.
  const roomStyle = useAnimatedStyle(() => ({ height: heightGivenUp(place, sloganHeight) }));

  return (
    <Screen
      useSafeInset
      onTouchStart={() => setIsTouched(true)}
      onTouchEnd={() => setIsTouched(false)}
      onTouchCancel={() => setIsTouched(false)}
      testID="dashboard-screen"
    >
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
        <View onLayout={({ nativeEvent }) => headerTop.set(nativeEvent.layout.height)}>
          <DashboardNotification isTouched={isTouched} />
        </View>
        <DashboardSlogan place={place} sloganHeight={sloganHeight} />
        <DashboardPlanner />
        <DashboardTrevvoStatus />
        <View style={styles.blocks}>
          <DashboardEmvDebt />
          <DashboardMissedCkiCko />
          <DashboardEventBanner />
          <DashboardTicketButton />
          <BigWaitCta />
          <DashboardWidgets />
        </View>
        <Animated.View style={roomStyle} />
      </Animated.ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: styleConsts.screenBottomPadding },
  blocks: { gap: styleConsts.spacing16, paddingHorizontal: styleConsts.spacing16, paddingTop: styleConsts.spacing16 },
});
