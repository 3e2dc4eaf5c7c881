/*
 * Puts together the screen of one stop: a map behind, a bottom sheet over it, and a header with
 * the stop's name and the heart. The stop code comes from the route and goes to the provider,
 * which loads the details. The view inside the provider reads them back for the header, the map
 * and the sheet, so it has to stay below the provider.
 */
import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { SharedRoutes } from '@/app/navigation/routes';
import { Colors } from '@/design-system/colors/Colors';
import { defaultNavigationHeaderTitleTextProps } from '@/design-system/navigation/navigationHeader';
import { Screen } from '@/design-system/screens/Screen';
import { Text } from '@/design-system/typography/Text';
import { FavoriteDepartureButton } from './FavoriteDepartureButton';
import { AccessibilityStopMap } from './maps/AccessibilityStopMap';
import { StopMap } from './maps/StopMap';
import { StopDetailsBottomSheet } from './StopDetailsBottomSheet';
import { StopDetailsProvider, TabId, useStopDetails } from './StopDetailsContext';

/** What the way back and the heart take of the header. */
const headerButtonsWidth = 125;

export function StopDetailsScreen({ route }: { route: RouteProp<SharedRoutes, 'stopDetailsScreen'> }) {
  const { stopCode } = route.params.options;
  const navigation = useNavigation();
  // The navigator draws the header outside the provider, so the button gets the stop code as a
  // prop instead of from the context. A layout effect sets it before the screen is painted.
  useLayoutEffect(
    () => navigation.setOptions({ headerRight: () => <FavoriteDepartureButton stopCode={stopCode} /> }),
    [navigation, stopCode],
  );
  return (
    <Screen style={styles.screen}>
      <StopDetailsProvider stopCode={stopCode}>
        <StopDetailsScreenView />
      </StopDetailsProvider>
    </Screen>
  );
}

function StopDetailsScreenView() {
  const { details } = useStopDetails();
  // The name is an empty string until the details are loaded, and the header then shows no title
  // text.
  useStopNameInHeader(details.data?.stop.stopName ?? '');
  return (
    <>
      <MapOfActiveTab />
      <StopDetailsBottomSheet stopDetails={details} />
    </>
  );
}

function MapOfActiveTab() {
  const { details, activeTab } = useStopDetails();
  // The sheet says whether it is still loading or has failed.
  if (!details.isSuccess) return null;
  const { stopCode, stopName, coordinate, stopCategories } = details.data.stop;
  if (activeTab === TabId.Accessibility) return <AccessibilityStopMap coordinate={coordinate} />;
  // Serves both the Departures and the Nearby tab, so switching between those two keeps the same
  // map. The first category stands for the stop, and is undefined when the stop has none.
  return <StopMap currentStop={{ stopCode, coordinate, name: stopName, transportType: stopCategories[0] }} />;
}

function useStopNameInHeader(stopName: string): void {
  const navigation = useNavigation();
  // The title may take what the buttons leave: on a window 390 wide that is 390 - 125 = 265. The
  // hook follows the window, so rotating the device sets the header again.
  const width = useWindowDimensions().width - headerButtonsWidth;
  useLayoutEffect(() => {
    const headerTitle = () =>
      stopName !== '' && (
        <Text {...defaultNavigationHeaderTitleTextProps} accessibilityRole="header" style={{ maxWidth: width }}>
          {stopName}
        </Text>
      );
    navigation.setOptions({ title: stopName, headerTitle });
  }, [navigation, stopName, width]);
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.heavenBlue },
});
