/*
 * Draws a trip with a second panel below it for what is still owed and the name of the card used.
 * The upper part is the ordinary BearerTripView, which shows the fare; the amount here is
 * debtInCents, a separate field.
 */
import { StyleSheet, View } from 'react-native';
import { toEuro } from '@/app/formatting/money';
import { Colors } from '@/design-system/colors/Colors';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { TripWithDebt } from '../public/trips/Trip';
import { BearerTripView } from '../trips/BearerTripView';

interface Props {
  trip: TripWithDebt;
  bearerName: string;
  hideCkiCkoInfo?: boolean;
}

/**
 * Without a bearerName its column is left out, and the amount has the whole row to itself.
 */
export function BearerDebtTripView({ trip, bearerName, hideCkiCkoInfo }: Props) {
  const { outstandingAmount, traveledWith } = i18n.emv.debt.trips;
  return (
    <View>
      <BearerTripView trip={trip} hideCkiCkoInfo={hideCkiCkoInfo} />
      <View style={styles.panel}>
        <View style={flexStyles.flex1}>
          <Text variant="labelBold">{outstandingAmount}</Text>
          <Text color={Colors.warningRed}>{toEuro(trip.debtInCents, true)}</Text>
        </View>
        {bearerName ? (
          <View style={flexStyles.flex1}>
            <Text variant="labelBold">{traveledWith}</Text>
            <Text>{bearerName}</Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * There is no padding at the top: the trip's panel above is white too and brings its own, so the
 * two look like one.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    gap: styleConsts.spacing12,
    paddingHorizontal: styleConsts.spacing16,
    paddingBottom: styleConsts.spacing12,
    backgroundColor: Colors.white,
  },
});
