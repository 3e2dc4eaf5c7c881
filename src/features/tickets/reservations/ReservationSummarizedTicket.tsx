import { useState } from 'react';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { isPendingReservation, type Reservation } from '@/features/shop/public/attractions/reservation';
import { i18n } from '@/localisation/v2/i18n';
import { SummaryRow } from '../my-tickets/SummaryRow';
import { ReservationSummarizedTicketDetailsModal } from './ReservationSummarizedTicketDetailsModal';
import { reservationDateText, reservationStatusText } from './reservationTexts';

/** The row of a reservation that awaits payment or lies in the past. It opens the reservation's details. */
export function ReservationSummarizedTicket({ reservation }: { reservation: Reservation }) {
  const [isOpen, setIsOpen] = useState(false);
  const { id, product, availability, errorCode } = reservation;
  const status = {
    label: i18n.shop.myTickets.paymentStatus,
    value: reservationStatusText(reservation),
    isWaiting: isPendingReservation(reservation) && !errorCode,
    testID: 'reservation-status',
  };
  return (
    <>
      <Pressable
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => pressed && { opacity: 0.7 }}
        testID={`ticket_${product.id}_${id}`}
      >
        <SummaryRow
          icon={Icons.barcodeTicket}
          name={product.name}
          detail={reservationDateText(availability)}
          status={status}
        />
      </Pressable>
      {isOpen && <ReservationSummarizedTicketDetailsModal reservation={reservation} onClose={() => setIsOpen(false)} />}
    </>
  );
}
