import { DateTime } from 'luxon';
import { euroAmountToCents } from '@/app/formatting/money';
import type { Availability } from './availability';
import type { MultiTicketingProduct } from './multiTicketingProduct';

/** A reservation has to be paid this long before the reseller lets go of it. */
export const ReservationPaySlackMinutes = 5;
export const MaxGlobalResellerTickets = 10;

export enum ReservationStatus {
  reserved = 'RESERVED',
  pending = 'PENDING',
  expired = 'EXPIRED',
  success = 'SUCCESS',
}

export enum BarcodeType {
  QR = 'QR',
  code128 = 'CODE128',
  aztec = 'Aztec',
}

export interface ReservationTicketType {
  id: number;
  name: string;
  /** In euros. */
  price: number;
  cancellationPolicy: {
    cancelCompleteReservationMinutesBeforeTicketDate: number;
    cancelCompleteReservationMinutesAfterReservationDate: number;
  };
}

export interface ReservationBarcode {
  ticketTypeId: number;
  barcode: string;
  barcodeType: BarcodeType;
  barcodeBase64: string;
}

export interface ReservationTicketLine {
  id: number;
  name: string;
  amount: number;
  /** In euros, for one ticket. */
  price: number;
  /** Once the reservation has succeeded. */
  barcodes?: ReservationBarcode[];
}

export interface ReservationContactInfo {
  firstName: string;
  surName: string;
  emailAddress: string;
}

/** What the traveller has chosen, before the reseller holds it. */
export interface ReservationDraft {
  product: MultiTicketingProduct;
  availability: Availability;
  tickets: ReservationTicketLine[];
  contactInfo?: ReservationContactInfo;
}

export interface Reservation extends ReservationDraft {
  id: string;
  validUntil: string;
  payBefore: string;
  status: ReservationStatus;
  errorCode?: string;
}

export function centsOfLines(lines: Pick<ReservationTicketLine, 'price' | 'amount'>[]): number {
  return lines.reduce((sum, { price, amount }) => sum + euroAmountToCents(price) * amount, 0);
}

export function countOfLines(lines: ReservationTicketLine[]): number {
  return lines.reduce((sum, { amount }) => sum + amount, 0);
}

export const isSuccessfulReservation = ({ status }: Reservation) => status === ReservationStatus.success;
export const isReservedReservation = ({ status }: Reservation) => status === ReservationStatus.reserved;
export const isPendingReservation = ({ status }: Reservation) => status === ReservationStatus.pending;
/** The reseller has let go of it. Whether its day has passed is `isExpired`. */
export const isExpiredReservation = ({ status }: Reservation) => status === ReservationStatus.expired;

/** A reservation for today holds until midnight, whatever its time slot. */
export function isExpired({ availability }: Reservation): boolean {
  return availability.day < DateTime.now().toISODate();
}

/** It was ordered and not paid, less than a week ago. */
export function hasJustFailed({ status, validUntil }: Reservation): boolean {
  const weekAgo = DateTime.now().minus({ weeks: 1 }).toMillis();
  return status === ReservationStatus.expired && Date.parse(validUntil) > weekAgo;
}

export function needsPayment(reservation: Reservation): boolean {
  return (isPendingReservation(reservation) || isReservedReservation(reservation)) && !isExpired(reservation);
}

export function countOfBarcodes({ tickets }: Reservation): number {
  return tickets.reduce((sum, { barcodes = [] }) => sum + barcodes.length, 0);
}

/** It is paid, and the venue still makes its barcodes: one for each visitor. */
export function lacksBarcodes(reservation: Reservation): boolean {
  const isIncomplete = reservation.tickets.some(({ amount, barcodes = [] }) => barcodes.length < amount);
  return isSuccessfulReservation(reservation) && isIncomplete && !isExpired(reservation);
}
