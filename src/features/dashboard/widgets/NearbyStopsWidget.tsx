/*
 * Draws a dashboard widget with the stops around the user's position. The position comes from the
 * location provider; once it counts as acquired, it feeds a query whose result goes to a shared
 * list, and that list draws its stops with the card defined here. Without such a position, a card
 * about the missing location takes the list's place inside the same titled frame.
 */
import { StyleSheet } from 'react-native';
import type { AcquiredGeoLocation } from '@/app/location/geoLocation';
import { isAcquiredGeoLocation } from '@/app/location/geoLocation';
import { useLocation } from '@/app/location/LocationProvider';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Colors } from '@/design-system/colors/Colors';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { styleConsts } from '@/design-system/style/styleConsts';
import { NoLocationLumoraCard } from '@/features/departures/public/stops/NoLocationLumoraCard';
import { StopCardHeader } from '@/features/departures/public/stops/StopCardHeader';
import type { StopControllerProps } from '@/features/departures/public/stops/StopControllerProps';
import { StopsList } from '@/features/departures/public/stops/StopsList';
import { useNearbyStopsQuery } from '@/features/departures/public/stops/stopQueries';
import { i18n } from '@/localisation/v2/i18n';
import { WidgetBase } from './WidgetBase';

const stopsShown = 5;

export function NearbyStopsWidget() {
  const { geoLocation } = useLocation();
  return (
    <WidgetBase widgetName={i18n.planner.widgets.nearbyStops.title}>
      {isAcquiredGeoLocation(geoLocation) ? <NearbyStops position={geoLocation} /> : <NoLocationLumoraCard />}
    </WidgetBase>
  );
}

/**
 * Kept as a component of its own so that the query hook runs only while there is a position: a
 * hook can't be called conditionally, but a component can be left out.
 */
function NearbyStops({ position }: { position: AcquiredGeoLocation }) {
  const stops = useNearbyStopsQuery(position);
  return <StopsList stopsResult={stops} limit={stopsShown} card={NearbyStopCard} />;
}

/**
 * Takes stopCode out of the props for the navigation and the test ID; the header gets the rest and
 * so never receives the code.
 */
function NearbyStopCard({ stopCode, ...stop }: StopControllerProps) {
  const navigator = useAppNavigator();
  return (
    <PressableWithOnPressedStyle
      onPress={() => navigator.navigateToStopDetailsScreen(stopCode)}
      onPressedColor={Colors.heavenBlue}
      style={styles.card}
      testID={`nearby-stop-${stopCode}`}
    >
      <StopCardHeader {...stop} />
    </PressableWithOnPressedStyle>
  );
}

const styles = StyleSheet.create({
  card: { padding: styleConsts.spacing12, borderRadius: styleConsts.borderRadius8, backgroundColor: Colors.white },
});
