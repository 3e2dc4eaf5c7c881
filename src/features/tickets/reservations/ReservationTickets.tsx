import { StyleSheet, View } from 'react-native';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import {
  countOfBarcodes,
  countOfLines,
  lacksBarcodes,
  type Reservation,
} from '@/features/shop/public/attractions/reservation';
import { i18n } from '@/localisation/v2/i18n';
import { BarcodeActivated, BarcodeToCome } from '../my-tickets/barcodeStubs';
import { CardFact } from '../my-tickets/CardFact';
import { SmallTicket } from '../public/cards/SmallTicket';
import { SmallTicketBodyName } from '../public/cards/smallTicketTexts';
import { reservationDateText } from './reservationTexts';

interface Props {
  reservation: Reservation;
  onPress: () => void;
  testID?: string;
}

/** The card of a paid reservation whose day has not passed. What barcodes there are can be shown already. */
export function ReservationTickets({ reservation, onPress, testID }: Props) {
  const { product, availability, tickets } = reservation;
  const { totalTickets, of } = i18n.shop.ticketCarousel;
  const { validTill } = i18n.shop.carouselReservationTicket;
  const barcodeCount = countOfBarcodes(reservation);
  const total = countOfLines(tickets);
  const body = (
    <>
      <SmallTicketBodyName name={product.name} />
      <View style={styles.facts} testID="reservation_middle">
        <CardFact label={totalTickets} value={lacksBarcodes(reservation) ? `${barcodeCount}${of}${total}` : total} />
        <CardFact label={validTill[availability.availabilityType]} value={reservationDateText(availability)} />
      </View>
    </>
  );
  return (
    <SmallTicket
      icon={Icons.barcodeTicket}
      body={body}
      right={
        barcodeCount > 0 ? (
          <BarcodeActivated name={product.name} onPress={onPress} testID={testID} />
        ) : (
          <BarcodeToCome />
        )
      }
      testID={`ticket_${product.id}`}
    />
  );
}

const styles = StyleSheet.create({
  facts: { flexGrow: 1, justifyContent: 'flex-end', marginTop: styleConsts.spacing4 },
});
