import { useContext, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSheetAhead } from '@/design-system/bottom-sheet/useSheetAhead';
import { Colors } from '@/design-system/colors/Colors';
import { RefreshContext, RefreshProvider } from '@/design-system/hooks/RefreshProvider';
import { BrandGradientView } from '@/design-system/screens/BrandGradientView';
import { Screen } from '@/design-system/screens/Screen';
import { brandRefreshControl } from '@/design-system/scroll/brandRefreshControl';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { PlannerDateTimePicker } from '../public/form/PlannerDateTimePicker';
import { PlannerRoutePicker } from '../public/form/PlannerRoutePicker';
import { TravelOptionsButton } from '../public/options/TravelOptionsButton';
import { usePlanner } from '../public/planning/PlannerContext';
import { FirstLastMileButtons } from './FirstLastMileButtons';
import { JourneyList } from './JourneyList';
import { MissingPlace } from './MissingPlace';

export function PlannerScreen() {
  useSheetAhead();
  return (
    <Screen testID="planner-screen">
      <RefreshProvider>
        <RefreshableJourneys />
      </RefreshProvider>
    </Screen>
  );
}

function RefreshableJourneys() {
  const { locationFrom, locationTo, timeOptions, journeyOptions } = usePlanner();
  const registry = useContext(RefreshContext);
  const scrollView = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={scrollView}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      stickyHeaderIndices={[1]}
      refreshControl={registry && brandRefreshControl(registry.isRefreshing, registry.refresh)}
      testID="planner-scroll-view"
    >
      <BrandGradientView style={styles.places}>
        <PlannerRoutePicker />
      </BrandGradientView>
      <View style={styles.time}>
        <View style={[flexStyles.row, flexStyles.gap12]}>
          <PlannerDateTimePicker />
          <TravelOptionsButton />
        </View>
      </View>
      <FirstLastMileButtons />
      {locationFrom && locationTo ? (
        <JourneyList settings={{ locationFrom, locationTo, timeOptions, journeyOptions }} scrollView={scrollView} />
      ) : (
        <MissingPlace type={locationFrom ? 'to' : 'from'} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  places: { padding: styleConsts.spacing16, paddingBottom: 0 },
  time: {
    paddingHorizontal: styleConsts.spacing16,
    paddingVertical: styleConsts.spacing12,
    backgroundColor: Colors.deepOcean,
  },
});
