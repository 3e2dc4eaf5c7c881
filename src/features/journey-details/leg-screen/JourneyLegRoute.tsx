import { StyleSheet, View } from 'react-native';
import { parseMoment } from '@/app/formatting/dateTexts';
import { sayTime } from '@/app/formatting/spokenTimes';
import type { LegCall } from '@/app/travel-information/journey';
import { Colors } from '@/design-system/colors/Colors';
import {
  RouteCircleEndSegment,
  RouteCircleMiddleSegment,
  RouteCircleStartSegment,
} from '@/design-system/route-line/segments';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { RouteStopRow } from '../public/RouteStopRow';
import { RouteTimeText } from '../public/RouteTimeText';

/** The stops of a leg: when it leaves the first, and when it reaches each of the others. */
export function JourneyLegRoute({ calls }: { calls: LegCall[] }) {
  return (
    <View style={styles.list}>
      {calls.map((call, position) => (
        <CallRow key={position} call={call} position={position} isLast={position === calls.length - 1} />
      ))}
    </View>
  );
}

function CallRow({ call, position, isLast }: { call: LegCall; position: number; isLast: boolean }) {
  const isFirst = position === 0;
  const isEnd = isFirst || isLast;
  const EndSegment = isFirst ? RouteCircleStartSegment : RouteCircleEndSegment;
  const plannedTime = parseMoment(isFirst ? call.departureDatetime : call.arrivalDatetime);
  const actualTime = parseMoment(isFirst ? call.departureRealDatetime : call.arrivalRealDatetime);
  return (
    <RouteStopRow
      leftSideElement={
        <RouteTimeText
          plannedTime={plannedTime}
          actualTime={actualTime}
          orientation="vertical"
          size={isEnd ? 'large' : 'normal'}
        />
      }
      routeCircleSegmentElement={isEnd ? <EndSegment /> : <RouteCircleMiddleSegment />}
      nameElement={<Text variant={isEnd ? 'paragraphBold' : 'labelBold'}>{call.location.displayName}</Text>}
      spoken={`${call.location.displayName}, ${sayTime(plannedTime, actualTime)}`}
      style={{ backgroundColor: position % 2 === 0 ? Colors.white : Colors.clearBlue }}
      testID={`journey-leg-route-stop-row-${position}`}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: styleConsts.spacing24 + styleConsts.screenBottomPadding },
});
