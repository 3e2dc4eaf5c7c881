import type { ReservationInfoDto } from '../ticketing/MultiTicketingApi';
import { type Reservation, ReservationStatus } from './reservation';

/** The reservation as the reseller now reports it. A status that the app doesn't know changes nothing. */
export function withReservationInfo(reservation: Reservation, info: ReservationInfoDto): Reservation {
  const { status, errorCode, barcodes } = info;
  if (!Object.values(ReservationStatus).includes(status)) return reservation;
  if (status !== ReservationStatus.success) return { ...reservation, status, errorCode };

  if (!barcodes) throw new Error('property barcodes is missing');
  const tickets = reservation.tickets.map((line) => ({
    ...line,
    barcodes: barcodes.filter(({ ticketTypeId }) => ticketTypeId === line.id),
  }));
  return { ...reservation, status, errorCode, tickets };
}
