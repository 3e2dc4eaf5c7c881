/*
 * Lays out the sheet over the route map: a header about the line, an offer for ferries, the list
 * of stops and a further offer below it. It takes the props of header and list together and
 * divides them, so a screen can spread its line options straight into it. It keeps no state of its
 * own.
 */
import { StyleSheet, View } from 'react-native';
import type { Direction } from '@/app/travel-information/line';
import { BottomSheet } from '@/design-system/bottom-sheet/BottomSheet';
import { Colors } from '@/design-system/colors/Colors';
import { styleConsts } from '@/design-system/style/styleConsts';
import { BigWaitCta } from '@/features/wait/public/BigWaitCta';
import { DepartureFerryCTA } from '../../public/ferry/DepartureFerryCTA';
import { findSelectedIndex } from '../LineRouteStop';
import { DepartureRouteStops, type DepartureRouteStopsProps } from './DepartureRouteStops';
import { LineRouteHeader, type LineRouteHeaderProps } from './LineRouteHeader';

/**
 * Occupancy is left out of the props because the sheet derives it from the stops; a caller cannot
 * pass a value that contradicts them.
 */
interface Props extends Omit<LineRouteHeaderProps, 'occupancy'>, DepartureRouteStopsProps {
  dataOwnerCode: string;
  linePlanningNumber: string;
  direction: Direction;
}

/**
 * What is not named here goes to the header as a whole, so a new header prop needs no change in
 * this list.
 */
export function DepartureRouteBottomSheet({
  stops,
  selectedStopClusterCode,
  onStopPress,
  dataOwnerCode,
  linePlanningNumber,
  direction,
  ...header
}: Props) {
  // The crowding shown is that at the traveller's stop. Without a selected stop the index is -1,
  // stops[-1] is undefined, and the optional chaining makes the occupancy undefined too.
  const occupancy = stops[findSelectedIndex(stops, selectedStopClusterCode)]?.crowdingIndicator;
  return (
    <BottomSheet
      renderHeader={() => <LineRouteHeader {...header} occupancy={occupancy} />}
      style={styles.sheet}
      testID="departure-route-bottom-sheet"
    >
      <View style={styles.content}>
        {header.transportType === 'Ferry' && (
          <DepartureFerryCTA props={{ dataOwnerCode, linePlanningNumber, direction }} style={styles.offer} />
        )}
        <DepartureRouteStops
          stops={stops}
          transportType={header.transportType}
          selectedStopClusterCode={selectedStopClusterCode}
          onStopPress={onStopPress}
        />
        <BigWaitCta style={styles.offer} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.clearBlue },
  content: { gap: styleConsts.spacing12, paddingBottom: styleConsts.screenBottomPadding },
  offer: { marginHorizontal: styleConsts.spacing12 },
});
