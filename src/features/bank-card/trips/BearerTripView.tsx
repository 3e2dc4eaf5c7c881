/*
 * Draws one trip as a white panel: the line with its icon and fare, then the check-in and the
 * check-out through TripLegPoint, then perhaps a link to a refund. That link needs two things at
 * once: an end of the trip that is missing, and a caller that hasn't set hideCkiCkoInfo.
 * Everything comes from the props and the texts; nothing is loaded or remembered here.
 */
import { StyleSheet, View } from 'react-native';
import { formatToLineTransportString } from '@/app/formatting/lineNames';
import { toEuro } from '@/app/formatting/money';
import { capitalizeFirstLetter } from '@/app/formatting/texts';
import { TextLink } from '@/design-system/buttons/TextLink';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { ModeOfTransportIcon } from '@/design-system/icons/ModeOfTransportIcon';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import type { Trip } from '../public/trips/Trip';
import { TripLegPoint } from './TripLegPoint';

interface Props {
  trip: Trip;
  /** Leaves out the link to a refund. */
  hideCkiCkoInfo?: boolean;
}

export function BearerTripView({ trip, hideCkiCkoInfo }: Props) {
  // A line with several modes of transport gets the icon and the name of the first one.
  const [mode] = trip.line.modesOfTransport;
  // The mode 'subway' is shown as Metro; other modes just get a capital, so 'tram' becomes 'Tram'.
  const transportType = mode === 'subway' ? 'Metro' : capitalizeFirstLetter(mode);
  // A pending end doesn't count, since it may still come in: a trip with a complete check-in and a
  // pending check-out gets no refund link.
  const hasMissedEnd = trip.departure.status === 'missing' || trip.arrival.status === 'missing';

  // The fare is compared with undefined because 0 is a fare too: a trip of 0 cents shows its
  // amount, and only an unknown fare leaves the place empty. The line name takes up the remaining
  // width, which keeps the fare at the right edge.
  return (
    <View style={styles.panel} testID="bearer-trip">
      <View style={styles.top}>
        <View style={styles.tile}>
          <ModeOfTransportIcon mode={mode} fill={Colors.squidInk} style={iconSizeStyles.normal} />
        </View>
        <Text variant="labelBold" style={flexStyles.flex1}>
          {formatToLineTransportString(trip.line.lineName, transportType)}
        </Text>
        {trip.fareInCents !== undefined && <Text variant="label">{toEuro(trip.fareInCents, true)}</Text>}
      </View>
      <TripLegPoint trip={trip} type="departure" />
      <TripLegPoint trip={trip} type="arrival" />
      {hasMissedEnd && !hideCkiCkoInfo && (
        <View style={flexStyles.alignEnd}>
          <TextLink
            text={i18n.emv.missedCkiCko.trips.refundButton.text}
            icon={Icons.externalLink}
            accessibilityRole="link"
            onPress={() => openAddress(i18n.emv.missedCkiCko.refundUrl)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    paddingHorizontal: styleConsts.spacing16,
    paddingVertical: styleConsts.spacing12,
    backgroundColor: Colors.white,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8, marginBottom: styleConsts.spacing4 },
  tile: { padding: styleConsts.spacing4, borderRadius: styleConsts.borderRadius4, backgroundColor: Colors.heavenBlue },
});
