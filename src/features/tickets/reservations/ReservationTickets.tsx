import { StyleSheet, View } from 'react-native';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { countOfLines, type Reservation } from '@/features/shop/public/attractions/reservation';
import { i18n } from '@/localisation/v2/i18n';
import { BarcodeActivated } from '../my-tickets/barcodeStubs';
import { CardFact } from '../my-tickets/CardFact';
import { SmallTicket } from '../public/cards/SmallTicket';
import { SmallTicketBodyName } from '../public/cards/smallTicketTexts';
import { reservationDateText } from './reservationTexts';

interface Props {
  reservation: Reservation;
  onPress: () => void;
  testID?: string;
}

/** The card of a paid reservation whose day has not passed. */
export function ReservationTickets({ reservation: { product, availability, tickets }, onPress, testID }: Props) {
  const { totalTickets, validFor } = i18n.shop.ticketCarousel;
  const body = (
    <>
      <SmallTicketBodyName name={product.name} />
      <View style={styles.facts} testID="reservation_middle">
        <CardFact label={totalTickets} value={countOfLines(tickets)} />
        <CardFact label={validFor} value={reservationDateText(availability)} />
      </View>
    </>
  );
  return (
    <SmallTicket
      icon={Icons.barcodeTicket}
      body={body}
      right={<BarcodeActivated name={product.name} onPress={onPress} testID={testID} />}
      testID={`ticket_${product.id}`}
    />
  );
}

const styles = StyleSheet.create({
  facts: { flexGrow: 1, justifyContent: 'flex-end', marginTop: styleConsts.spacing4 },
});
