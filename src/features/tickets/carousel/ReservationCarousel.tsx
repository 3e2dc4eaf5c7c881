/*
 * Feeds the tickets of a reservation to the shared pager and holds the index of the one in view,
 * which the pager reports back after each move. Screen brightness is boosted for as long as this
 * is mounted.
 */
import { useState } from 'react';
import type { Reservation } from '@/features/shop/public/attractions/reservation';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { useBrightnessBoost } from '../public/useBrightnessBoost';
import { ReservationActiveBigTicket } from '../reservations/ReservationActiveBigTicket';
import { getTicketsOfReservation } from '../reservations/reservationBarcodes';
import { TicketPager } from './TicketPager';
import { ticketAnimation } from './ticketAnimation';

/** The barcodes of one paid reservation. */
export function ReservationCarousel({ reservation, onCancel }: { reservation: Reservation; onCancel: () => void }) {
  // Lives only as long as the carousel is mounted, so a reservation that is opened again starts at
  // its first ticket.
  const [activeIndex, setActiveIndex] = useState(0);
  const itemAnimation = useTicketAnimation(deviceDimensions().windowWidth);
  useBrightnessBoost(true);

  return (
    <TicketPager
      data={getTicketsOfReservation(reservation)}
      keyExtractor={({ barcodeId }) => barcodeId}
      renderItem={(ticket) => <ReservationActiveBigTicket ticket={ticket} />}
      itemAnimation={itemAnimation}
      activeIndex={activeIndex}
      setActiveIndex={setActiveIndex}
      onCancel={onCancel}
    />
  );
}

/**
 * The returned function runs on the UI thread. It therefore captures the width as a plain number,
 * read beforehand, and ticketAnimation has to be a worklet too.
 */
function useTicketAnimation(windowWidth: number) {
  return (position: number) => {
    'worklet';
    return ticketAnimation(position, windowWidth);
  };
}
