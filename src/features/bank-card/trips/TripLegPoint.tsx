/*
 * Draws one end of a trip as a row with a time, a piece of the route line and a text. The type
 * picks the end of the trip, the shape of the line segment and the wording, while the status
 * decides the colour and which text appears. BearerTripView puts two of these rows below each
 * other, departure first.
 */
import { StyleSheet, View } from 'react-native';
import { formatTime } from '@/app/formatting/dateTexts';
import { Colors } from '@/design-system/colors/Colors';
import { RouteCircleEndSegment, RouteCircleStartSegment } from '@/design-system/route-line/segments';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { fontScale } from '@/platform/text-size/fontScale';
import type { StopAtTime, Trip, TripSide } from '../public/trips/Trip';

/**
 * Multiplied by the font scale, so a scale of 1.3 gives 49.4. As a minimum it also holds the
 * column open when there is no time, which keeps the circles of both rows in line.
 */
const timeWidth = 38;
/** So the longest street names stay whole on the smallest phones. */
const largestFontScale = 1.3;

/** The check-in or the check-out of a trip. */
export function TripLegPoint({ trip, type }: { trip: Trip; type: TripSide }) {
  // The values of TripSide are also the names of Trip's fields, so the type can serve as the key.
  const point = trip[type];
  const Segment = type === 'departure' ? RouteCircleStartSegment : RouteCircleEndSegment;
  return (
    <View style={styles.row}>
      <Text variant="label" align="right" style={[styles.time, { minWidth: timeWidth * fontScale() }]}>
        {point.dateTime && formatTime(point.dateTime)}
      </Text>
      <View style={styles.line}>
        <Segment circleSize="normal" circleColor={point.status === 'missing' ? Colors.warningRed : Colors.royalBlue} />
      </View>
      <View style={styles.details}>
        <TripLegPointText point={point} type={type} />
      </View>
    </View>
  );
}

/**
 * The status goes before the name: a missing or pending point shows its status text even if a name
 * is known.
 */
function TripLegPointText({ point: { status, name }, type }: { point: StopAtTime; type: TripSide }) {
  const { missed, pending, unknown } = i18n.emv.missedCkiCko;
  if (status === 'missing') {
    return (
      <Text variant="labelBold" color={Colors.warningRed}>
        {missed[type]}
      </Text>
    );
  }
  if (status === 'pending') return <Text variant="label">{pending[type]}</Text>;
  // Reached only by a complete point, whose stop has no name.
  if (!name) return <Text variant="label">{unknown[type]}</Text>;
  return (
    <Text variant="labelBold" maxFontSizeMultiplier={largestFontScale}>
      {name}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: styleConsts.spacing8 },
  time: { alignSelf: 'center' },
  line: { width: 18, alignItems: 'center' },
  details: { flex: 1, justifyContent: 'center', paddingVertical: 6 },
});
