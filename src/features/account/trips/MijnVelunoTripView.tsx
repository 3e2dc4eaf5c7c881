/*
 * Shows one trip as a card: the date of check-in, the two stops joined by a route line, and the
 * provider and prices below. Details that are missing from the trip get a placeholder, so a trip
 * without a check-out still has both stops. The layout of a stop adapts to the text size set on
 * the device.
 */
import { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { formatTime, toLocalString } from '@/app/formatting/dateTexts';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { HorizontalLine } from '@/design-system/route-line/lines';
import { RouteCircleEndSegment, RouteCircleStartSegment } from '@/design-system/route-line/segments';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { hasLargeText } from '@/design-system/typography/hasLargeText';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import { fontScale } from '@/platform/text-size/fontScale';
import type { MijnVelunoTrip } from '../public/records/trip';
import { accountStyles } from '../views/accountStyles';
import { formatEuros } from '../views/accountTexts';
import { Fact } from '../views/Fact';

export function MijnVelunoTripView({ trip }: { trip: MijnVelunoTrip }) {
  const texts = i18n.screens.mijnVeluno.trips;

  return (
    <Card style={accountStyles.card} testID={`TripView_${trip.checkInTime.toISO()}`}>
      <Text variant="paragraphBold" accessibilityRole="header">
        {toLocalString(trip.checkInTime, DateTime.DATE_FULL)}
      </Text>
      <View>
        <TripStop type="departure" time={trip.checkInTime} stopName={trip.checkInStation} />
        <TripStop type="arrival" time={trip.checkOutTime} stopName={trip.checkOutStation} />
      </View>
      <HorizontalLine color={Colors.grey} width={2} />
      <View style={accountStyles.columns}>
        <Fact label={texts.serviceProvider.title} value={trip.serviceProvider} />
        <Fact label={texts.discount.title} value={formatPrice(trip.discount)} />
        <Fact label={texts.amountExDiscount.title} value={formatPrice(trip.amount)} />
      </View>
    </Card>
  );
}

/**
 * Both may be absent, as for a trip that was never checked out, and show as '?' then.
 */
interface TripStopProps {
  type: 'departure' | 'arrival';
  time?: DateTime;
  stopName?: string;
}

function TripStop({ type, time, stopName }: TripStopProps) {
  // The start and end segments differ so that the two stops, drawn right below each other, read as
  // one line.
  const Segment = type === 'departure' ? RouteCircleStartSegment : RouteCircleEndSegment;
  // Covers a missing time as well as a Luxon DateTime that is invalid, which would otherwise be
  // formatted as if it were a time.
  const timeText = time?.isValid ? formatTime(time) : '?';
  // Large text needs the whole width for the name.
  const isStacked = hasLargeText();
  // The row is a single accessible element, so time and name are read out together. The time
  // stands in a column of its own or, when stacked, above the name.
  return (
    <View accessible style={[flexStyles.row, flexStyles.gap12]}>
      {!isStacked && <Text style={[styles.text, { width: timeWidth * fontScale() }]}>{timeText}</Text>}
      <View style={flexStyles.alignCenter}>
        <Segment circleColor={Colors.royalBlue} circleSize="normal" />
      </View>
      <View style={[styles.text, flexStyles.shrink1]}>
        {isStacked && <Text>{timeText}</Text>}
        <Text variant="paragraphBold" maxFontSizeMultiplier={1.4}>
          {stopName || '?'}
        </Text>
      </View>
    </View>
  );
}

/**
 * Zero counts as no price here: a discount of 0 shows ' - ', just as undefined does.
 */
function formatPrice(euros: number | undefined): string {
  return euros ? formatEuros(euros) : ' - ';
}

/**
 * Multiplied by the font scale, so the column grows with its text: at a scale of 1.5 it is 69
 * wide. Both stops get the same width, which keeps their circles aligned.
 */
const timeWidth = 46;

const styles = StyleSheet.create({
  text: { alignSelf: 'center', paddingVertical: styleConsts.spacing4 },
});
