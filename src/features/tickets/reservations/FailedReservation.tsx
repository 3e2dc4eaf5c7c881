/*
 * Shows a reservation whose payment failed as a row in My Tickets, with its date and a button to
 * buy again. The row's test id joins product and reservation id, so two reservations of one
 * product stay apart.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Icons } from '@/design-system/icons/Icons';
import type { Reservation } from '@/features/shop/public/attractions/reservation';
import { i18n } from '@/localisation/v2/i18n';
import { SummaryRow } from '../my-tickets/SummaryRow';
import { reservationDateText } from './reservationTexts';

/** Its payment was broken off or came too late. The places have to be chosen anew. */
export function FailedReservation({ reservation: { id, product, availability } }: { reservation: Reservation }) {
  // The button passes on just the product, so nothing of the old date goes along.
  const navigator = useAppNavigator();
  const { paymentStatus, paymentStatuses, buyAgain } = i18n.shop.myTickets;
  return (
    <SummaryRow
      icon={Icons.barcodeTicket}
      name={product.name}
      detail={reservationDateText(availability)}
      status={{
        label: paymentStatus,
        value: paymentStatuses.failed,
        action: { text: buyAgain, onPress: () => navigator.showMultiTicketingModal(product) },
      }}
      testID={`ticket_${product.id}_${id}`}
    />
  );
}
