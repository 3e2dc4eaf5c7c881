/*
 * Draws one stop of the route in the sheet: its time at the left, a piece of the route line with a
 * circle, its name, and whatever the parent puts at the right. Where the stop stands on the route
 * decides which time is shown, how heavy the text is and which colours are used. A spoken sentence
 * is put together from the same values, so that a screen reader tells what sighted users see in
 * colour and icons.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { hasField } from '@/app/lists/lists';
import type { TransportType } from '@/app/travel-information/transportType';
import { Colors } from '@/design-system/colors/Colors';
import {
  RouteCircleEndSegment,
  RouteCircleMiddleSegment,
  RouteCircleStartSegment,
} from '@/design-system/route-line/segments';
import { Text } from '@/design-system/typography/Text';
import { RouteStopRow } from '@/features/journey-details/public/RouteStopRow';
import { formatRouteTime, RouteTimeText } from '@/features/journey-details/public/RouteTimeText';
import { i18n } from '@/localisation/v2/i18n';
import type { LineRouteStop } from '../LineRouteStop';
import { getStopColor, type StopIndexProps } from '../stopIndexProps';

interface Props {
  stop: LineRouteStop;
  stopIndexProps: StopIndexProps;
  /** Given when the vehicle is at this stop. */
  vehicle?: TransportType;
  /**
   * Left out when the stop has nothing to open.
   */
  onPress?(): void;
}

/** The children stand at its right. */
export function DepartureRouteStopRow({ children, onPress, ...row }: PropsWithChildren<Props>) {
  // The rest object keeps stop, place and vehicle together, because RouteSegment takes exactly
  // these.
  const { stop, stopIndexProps } = row;
  const { isFirst, isLast, isPrevious, isEven } = stopIndexProps;
  const isEnd = isFirst || isLast;
  // The last stop shows its arrival and the others their departure. A stop that is both first and
  // last counts as a start and shows its departure.
  const times =
    isLast && !isFirst
      ? { plannedTime: stop.plannedArrivalTime, actualTime: stop.actualArrivalTime }
      : { plannedTime: stop.plannedDepartureTime, actualTime: stop.actualDepartureTime };
  // Parts that do not apply are false or undefined and are filtered out before joining, so no
  // stray commas are spoken. A cancelled stop is announced as cancelled, and the vehicle is then
  // not mentioned.
  const spoken = [
    stop.name,
    times.plannedTime && formatRouteTime(times.plannedTime, times.actualTime),
    stop.isCancelled && i18n.departures.departureRoute.cancelledStop,
    !stop.isCancelled && row.vehicle && sayVehicleIsHere(row.vehicle),
  ];

  // In the style list of the name, the grey of a previous stop comes after the red of a cancelled
  // one and wins. The strike-through stays, so a cancelled stop that is already passed is grey and
  // struck through.
  return (
    <RouteStopRow
      leftSideElement={
        <RouteTimeText
          {...times}
          orientation="vertical"
          size={isEnd ? 'large' : 'normal'}
          isCancelled={stop.isCancelled}
          colorOverride={isPrevious ? Colors.dolphinGrey : undefined}
        />
      }
      routeCircleSegmentElement={<RouteSegment {...row} />}
      nameElement={
        <Text
          variant={isEnd ? 'paragraphBold' : 'labelBold'}
          style={[stop.isCancelled && styles.cancelled, isPrevious && styles.previous]}
        >
          {stop.name}
        </Text>
      }
      rightSideElement={children}
      onPress={onPress}
      spoken={spoken.filter(Boolean).join(', ')}
      style={isEven && styles.even}
      testID={`departure-route-stop-row-${stop.stopId}`}
    />
  );
}

/**
 * Falls back to the text for Unknown when the translations have no entry for this transport type,
 * so the sentence is never undefined.
 */
function sayVehicleIsHere(type: TransportType): string {
  const { vehicleIsHere } = i18n.departures.departureRoute;
  return vehicleIsHere[hasField(type, vehicleIsHere) ? type : 'Unknown'];
}

function RouteSegment({ stop, stopIndexProps, vehicle }: Props) {
  const { isFirst, isLast, isPrevious, isCurrent, isFirstNonHidden } = stopIndexProps;
  const circle = { circleColor: getStopColor(stopIndexProps, stop.isCancelled), transportType: vehicle };
  // The colour changes at the current stop: its line before is grey and its line after is blue. A
  // previous stop has both grey and a later one both blue, so the pieces of neighbouring rows join
  // without a jump.
  const beforeLineColor = isPrevious || isCurrent ? Colors.dolphinGrey : Colors.royalBlue;
  const afterLineColor = isPrevious ? Colors.dolphinGrey : Colors.royalBlue;

  // The first stop is tested before the last, so a single stop is drawn as a start, in keeping
  // with the time chosen for it.
  if (isFirst) return <RouteCircleStartSegment {...circle} afterLineColor={afterLineColor} />;
  if (isLast) return <RouteCircleEndSegment {...circle} beforeLineColor={beforeLineColor} />;
  // When earlier rows are hidden, the first visible one gets a gradient colour on its upper line,
  // so that the route seems to come from somewhere instead of being cut off.
  return (
    <RouteCircleMiddleSegment
      {...circle}
      beforeLineColor={beforeLineColor}
      beforeLineGradientColor={isFirstNonHidden ? Colors.heavenBlue : undefined}
      afterLineColor={afterLineColor}
    />
  );
}

const styles = StyleSheet.create({
  even: { backgroundColor: Colors.white },
  cancelled: { color: Colors.warningRed, textDecorationLine: 'line-through' },
  previous: { color: Colors.dolphinGrey },
});
