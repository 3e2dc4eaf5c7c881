import { ScrollView, StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { PreRedesignMarkdown } from '@/design-system/markdown/PreRedesignMarkdown';
import { Modal } from '@/design-system/modals/Modal';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { Reservation } from '@/features/shop/public/attractions/reservation';
import { i18n } from '@/localisation/v2/i18n';
import { getTicketsOfReservation } from './reservationBarcodes';
import { reservationErrorText } from './reservationTexts';

interface Props {
  reservation: Reservation;
  onClose: () => void;
}

/** The numbers that customer service asks for, and what went wrong. */
export function ReservationSummarizedTicketDetailsModal({ reservation, onClose }: Props) {
  const { id, product, errorCode } = reservation;
  const { ticketDetails, reservationNumber, barcodeNumbers } = i18n.shop.myTickets.reservationSummarizedTicket;
  const numbers = getTicketsOfReservation(reservation)
    .map(({ barcodeNumber }) => barcodeNumber)
    .filter(Boolean);
  return (
    <Modal
      isVisible
      backdropColor={Colors.deepOcean}
      onBackdropPress={onClose}
      accessibilityLabel={product.name}
      testID={`reservation-summarized-ticket-${id}`}
    >
      <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
        <View>
          <Text variant="heading3" accessibilityRole="header">
            {product.name}
          </Text>
          <Text>{ticketDetails}</Text>
        </View>
        <Numbers label={reservationNumber} numbers={[id]} />
        {numbers.length > 0 && <Numbers label={barcodeNumbers} numbers={numbers} />}
        {errorCode ? <PreRedesignMarkdown value={reservationErrorText(errorCode)} /> : null}
        <TextButton variant="outline" text={i18n.general.close} onPress={onClose} />
      </ScrollView>
    </Modal>
  );
}

function Numbers({ label, numbers }: { label: string; numbers: string[] }) {
  return (
    <View>
      <Text variant="paragraphBold">{label}:</Text>
      <Text selectable>{numbers.join('\n')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexGrow: 0, borderRadius: styleConsts.borderRadius12, backgroundColor: Colors.white },
  content: { gap: styleConsts.spacing12, padding: styleConsts.spacing16 },
});
