import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Screen } from '@/design-system/screens/Screen';
import { useIsStopwiseEnabled } from '@/features/departures/public/stopwise/profile/stopwiseSettings';
import { JourneyDateTime } from '@/features/planner/public/planning/JourneyDateTime';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { MapView } from './nearby/MapView';
import { MapProvider } from './nearby/state/MapProvider';
import { AccessibilityMapView } from './quays/AccessibilityMapView';
import type { SwipedLocations } from './swipe-planner/board/useBoardPlaces';
import { SwipePlanner } from './swipe-planner/SwipePlanner';
import type { TopTab } from './TabToggleHeader';
import { TabToggleHeader } from './TabToggleHeader';

export function MapScreen() {
  const [topTab, setTopTab] = useState<TopTab>('map');
  return (
    <Screen onStartShouldSetResponder={() => true} onResponderRelease={() => Keyboard.dismiss()}>
      <TabToggleHeader selected={topTab} onTabPress={setTopTab} />
      <View style={styles.body}>{topTab === 'map' ? <Nearby /> : <Highlights />}</View>
    </Screen>
  );
}

function Nearby() {
  const isStopwiseEnabled = useIsStopwiseEnabled();
  if (isStopwiseEnabled) return <AccessibilityMapView />;
  return (
    <MapProvider initialTab="publicTransport">
      <MapView />
    </MapProvider>
  );
}

function Highlights() {
  const planner = usePlanner();
  const navigator = useAppNavigator();

  function plan({ fromLocation, toLocation }: SwipedLocations) {
    planner.setLocationTo(toLocation);
    planner.setLocationFrom(fromLocation);
    planner.setTime(JourneyDateTime.Now);
    navigator.navigateToPlanner();
  }

  return <SwipePlanner onSelectLocations={plan} />;
}

const styles = StyleSheet.create({
  body: { flex: 1, overflow: 'hidden' },
});
