/*
 * Reduces reservations and purchases to the few fields worth sending and writes them, with the
 * device's id and the traveller's own words, as indented JSON. Fields are picked by name, so a new
 * field on a record stays out until it is added here.
 */
import type { Reservation, ReservationTicketLine } from '@/features/shop/public/attractions/reservation';
import { uniqueId } from '@/platform/device/device';
import type { AnyPurchase } from '../public/records/purchase';
import { isSuccessfulPurchase } from '../public/records/purchasePredicates';

/** What customer service needs to trace a ticket, as JSON text. It holds no barcode picture. */
export function debugDataText(userInfo: string, reservations: Reservation[], purchases: AnyPurchase[]): string {
  const data = {
    user: uniqueId(),
    userInfo,
    reservations: reservations.map(ofReservation),
    tickets: purchases.map(ofPurchase),
  };
  return JSON.stringify(data, null, 2);
}

/**
 * Undefined without a list of barcodes, in which case JSON.stringify leaves the field out. Numbers
 * 12 and 34 give "12, 34".
 */
export function barcodeNumbersOf({ barcodes }: ReservationTicketLine): string | undefined {
  return barcodes?.map(({ barcode }) => barcode).join(', ');
}

/**
 * Keeps lines with an amount of 0 too, which the reservation's card hides.
 */
function ofReservation({ id, product, status, tickets }: Reservation) {
  return {
    id,
    productId: product.id,
    status: status.toLowerCase(),
    tickets: tickets.map((line) => ({
      id: line.id,
      amount: line.amount,
      name: line.name,
      price: line.price,
      barcodes: barcodeNumbersOf(line),
    })),
  };
}

/**
 * An unsuccessful purchase is still listed, with an empty list of tickets.
 */
function ofPurchase(purchase: AnyPurchase) {
  const tickets = isSuccessfulPurchase(purchase) ? purchase.tickets : [];
  return {
    id: purchase.id,
    productId: purchase.productId,
    status: purchase.paymentStatus,
    tickets: tickets.map(({ id, serviceId, totalNumberOfTickets, activationStatus }) => ({
      id,
      serviceId,
      amount: totalNumberOfTickets,
      status: activationStatus,
    })),
  };
}
