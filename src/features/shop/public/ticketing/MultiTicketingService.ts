/*
 * Stands between the ticketing endpoints and the rest of the shop, translating answers into the
 * app's own types and drafts or cart lines into requests. Placing an order is the main path: the
 * cart lines are split into two lists, sent as one order, and the returned tickets filtered before
 * `Ordering` stores them. It keeps no state, so repeating an order or remembering its outcome is
 * up to the caller. Failures of the requests pass through unhandled.
 */
import { Log } from '@/app/log/Log';
import { Service } from '@/app/registry/Injector';
import type { OrderedTicket } from '@/features/tickets/public/store/barcodeSlice';
import { i18n } from '@/localisation/v1/i18n';
import { type Availability, endOfDay, mapTicketAvailabilityToAvailability } from '../attractions/availability';
import { type GlobalResellerVenue, mapGlobalResellerFieldsToDomain } from '../attractions/globalResellerVenue';
import { type MultiTicketingProduct, mapUserToProduct } from '../attractions/multiTicketingProduct';
import type { Reservation, ReservationDraft, ReservationTicketType } from '../attractions/reservation';
import { type CartItem, getMultiTicketItems, getVelunoItems, TicketKind } from '../cart/cartItem';
import type { InvoiceContactInfo } from '../invoice/invoiceStore';
import {
  type CreateReservationResponseDto,
  MultiTicketingApi,
  type ReservationInfoDto,
  type TicketTypeDto,
} from './MultiTicketingApi';

/** The product of the reseller's tickets in the answer to an order. */
const GlobalResellerProductId = 'PD01';
/** In place of the payment page of an order that costs nothing. */
export const PaymentUrlNoPayment = 'NOPAYMENT';

/**
 * `paymentUri` can be undefined or `PaymentUrlNoPayment`; `Ordering` takes both to mean that there
 * is nothing to pay.
 */
export interface OrderResult {
  amyyonTickets: OrderedTicket[];
  paymentUri: string | undefined;
}

@Service(MultiTicketingApi)
export class MultiTicketingService {
  constructor(private readonly api: MultiTicketingApi) {}

  async getProducts(): Promise<MultiTicketingProduct[]> {
    return (await this.api.getUsers()).map(mapUserToProduct);
  }

  /**
   * What the app calls a product is a user to the reseller, so `productId` goes out as the
   * `userId` of the request.
   */
  async getTicketTypes(productId: number, day: string): Promise<ReservationTicketType[]> {
    return (await this.api.getTicketTypes(productId, day)).map(mapTicketType);
  }

  /**
   * An answer of null, or one without an `availabilityType`, gives an empty list instead of
   * reaching the mapper.
   */
  async getAvailability(productId: number, startDate: string, endDate: string): Promise<Availability[]> {
    const answer = await this.api.getTicketAvailability(productId, startDate, endDate);
    return answer?.availabilityType ? mapTicketAvailabilityToAvailability(answer) : [];
  }

  async getGlobalResellerVenues(): Promise<GlobalResellerVenue[]> {
    const { items } = await this.api.getGlobalResellerVenues(i18n.getLanguage());
    return items.map(mapGlobalResellerFieldsToDomain);
  }

  /**
   * Ticket types with an amount of zero are left out: amounts of 2, 0 and 1 give two entries. A
   * day without a timeslot is sent with `endOfDay` as its time.
   */
  createReservation({
    product,
    availability,
    tickets,
    contactInfo,
  }: ReservationDraft): Promise<CreateReservationResponseDto> {
    return this.api.createReservation({
      userId: product.id,
      tickets: tickets
        .filter(({ amount }) => amount > 0)
        .map(({ id, amount }) => ({ ticketTypeId: id, ticketNumber: amount })),
      ticketDate: availability.day,
      ticketTime: availability.timeslot ?? endOfDay,
      firstName: contactInfo?.firstName,
      lastName: contactInfo?.surName,
      email: contactInfo?.emailAddress,
    });
  }

  async cancelReservation({ id }: Reservation): Promise<boolean> {
    return (await this.api.cancelReservation(id)).success;
  }

  /**
   * Sends the id of the order unchanged, which lets `Ordering` call this again for the same order
   * without creating a second one.
   */
  async placeOrder(
    { id, lines }: { id: string; lines: CartItem[] },
    invoiceContactInfo: InvoiceContactInfo = {},
  ): Promise<OrderResult> {
    // `findRefusedLine` applies the same two selections to find a line by its position, so sorting
    // or filtering here would make it point at the wrong one. The `actionCode` key is absent, not
    // undefined, for other kinds of items.
    const ticketLines = getVelunoItems(lines).map((item) => ({
      productId: item.productId,
      quantity: item.count,
      ...(item.kind === TicketKind.itemWithActionCode && { actionCode: item.actionCode }),
    }));
    const reservationLines = getMultiTicketItems(lines).map(({ reservation }) => ({ reservationId: reservation.id }));
    const template = 'Placing order with {AmyyonLines} amyyon orderlines and {MultiTicketLines} multi-ticket lines';
    Log.info(template, ticketLines.length, reservationLines.length);

    const answer = await this.api.placeOrder(id, ticketLines, reservationLines, invoiceContactInfo);
    const { tickets, paymentPageUri } = answer;
    // The declared type proves nothing at run time. This is a plain error, not a
    // `MultiTicketingError`, so `Ordering` logs it as an answer that can not be read.
    if (!Array.isArray(tickets)) throw new Error('property tickets is missing');
    Log.info('Placed order, got Tickets: {Tickets}', tickets);
    // Such a ticket is only reported; it stays in the result.
    for (const { ticketId } of tickets.filter(({ productId }) => !productId)) {
      Log.warn('Ticket order returned ticket without productId; ticketId: {TicketId}', ticketId);
    }
    // The reseller's tickets are dropped because `Ordering` stores the reservations of the order
    // for them. Of tickets with the products `X1`, `PD01` and none, the first and the last remain.
    const amyyonTickets = tickets.filter(({ productId }) => productId !== GlobalResellerProductId);
    return { amyyonTickets, paymentUri: paymentPageUri };
  }

  getReservationInfo(reservationId: string): Promise<ReservationInfoDto> {
    return this.api.getReservationInfo(reservationId);
  }
}

function mapTicketType(dto: TicketTypeDto): ReservationTicketType {
  return {
    id: dto.ticketTypeId,
    name: dto.ticketTypeName,
    price: dto.ticketTypePrice,
    cancellationPolicy: dto.cancelationPolicy,
  };
}
