/*
 * Keeps reservations and decides whether a new one may be made. A request passes through check,
 * which looks at ticket types, opening, places left and contact details, before hold stores it
 * with a time limit. No status is stored: statusOf works it out from the payment, the cancellation
 * and the clock each time, so places come free by themselves when a hold runs out. The list lives
 * in the context's memory and is changed in place.
 */
import { DateTime } from 'luxon';
import type { OfficeContext } from '../office';
import { type PaymentLine, Payments } from '../orders/Payments';
import { Refusal } from '../Refusal';
import { type Attraction, findAttraction, type TicketType } from './attractions';
import { hasClosed, lastDayOfPeriod, openDays, placesOnSale } from './openings';

export interface ReservationRequest {
  userId: number;
  tickets: { ticketTypeId: number; ticketNumber: number }[];
  ticketDate: string;
  ticketTime: string;
  firstName?: string;
  lastName?: string;
  email?: string;
}

export interface Booking extends ReservationRequest {
  id: string;
  validUntil: string;
  isCancelled?: boolean;
  paymentId?: string;
  /** Somebody has asked for its barcodes. */
  isAskedFor?: boolean;
}

type BookingStatus = 'RESERVED' | 'PENDING' | 'EXPIRED' | 'SUCCESS';

const holdMinutes = 20;
/**
 * Ids count up from here by the number of bookings kept: the first is 73100001, the second
 * 73100002. They stay unique only as long as no booking is removed from the list, which is why
 * cancelling merely sets a mark.
 */
const firstId = 73_100_001;

/** The reseller's reservations. Their places are taken for as long as they are held, being paid or paid. */
export class ReservationBook {
  private readonly kept: Booking[];
  private readonly payments: Payments;

  constructor(private readonly context: OfficeContext) {
    this.kept = context.memory.keep('reservations', { all: [] as Booking[] }).all;
    this.payments = context.resolve(Payments);
  }

  get bookings(): readonly Booking[] {
    return this.kept;
  }

  daysOnSale(attraction: Attraction, first: DateTime, last: DateTime): string[] {
    return openDays(attraction, first, last).filter((day) => !hasClosed(attraction, day, this.context.clock.now()));
  }

  /**
   * Subtracts the tickets, not the bookings, that hold places in the slot. If a slot offers 3 and
   * one live booking has 2 tickets, 1 is left; when that booking expires, it is 3 again.
   * Attractions without time slots offer an infinite number, which stays infinite.
   */
  placesLeft(attraction: Attraction, day: string, time: string): number {
    const taken = this.kept
      .filter(
        ({ userId, ticketDate, ticketTime }) => userId === attraction.id && ticketDate === day && ticketTime === time,
      )
      .filter((booking) => this.statusOf(booking) !== 'EXPIRED')
      .reduce((sum, booking) => sum + countOf(booking), 0);
    return placesOnSale(attraction, day, time) - taken;
  }

  hold(request: ReservationRequest): Booking {
    // This must come before the push, or the new booking would count against its own places.
    this.check(request);
    const validUntil = this.context.clock.now().plus({ minutes: holdMinutes }).toISO()!;
    const booking = { ...request, id: String(firstId + this.kept.length), validUntil };
    this.kept.push(booking);
    return booking;
  }

  /** False for one that is no longer merely held. */
  cancel(id: string): boolean {
    // An unknown id is refused with 404 here, so false always concerns a booking that exists.
    const booking = this.find(id);
    if (this.statusOf(booking) !== 'RESERVED') return false;
    booking.isCancelled = true;
    return true;
  }

  find(id: string): Booking {
    const booking = this.kept.find((one) => one.id === id);
    if (!booking) throw new Refusal(4006, 'There is no such reservation', 404);
    return booking;
  }

  /**
   * Once a payment is found, it alone decides: an open or successful one keeps the places even
   * after validUntil has passed. Without one, a hold made at 12:00 is expired from 12:20 on, that
   * moment included.
   */
  statusOf({ isCancelled, paymentId, validUntil }: Booking): BookingStatus {
    const payment = paymentId && this.payments.find(paymentId);
    if (payment)
      return ({ open: 'PENDING', successful: 'SUCCESS', failed: 'EXPIRED' } as const)[this.payments.statusOf(payment)];
    return isCancelled || this.context.clock.now().toMillis() >= Date.parse(validUntil) ? 'EXPIRED' : 'RESERVED';
  }

  private check(request: ReservationRequest): void {
    const { userId, tickets, ticketDate, ticketTime, firstName, lastName, email } = request;
    const attraction = findAttraction(userId);
    for (const { ticketTypeId } of tickets) findTicketType(attraction, ticketTypeId);
    if (!this.isOnSale(attraction, ticketDate, ticketTime)) throw new Refusal(4003, 'This date or time is not on sale');
    if (countOf(request) > this.placesLeft(attraction, ticketDate, ticketTime)) {
      throw new Refusal(4004, 'There are not enough places left', 409);
    }
    // An empty string counts as missing too.
    if (attraction.needsContactInfo && !(firstName && lastName && email)) {
      throw new Refusal(4005, 'firstName, lastName and email are mandatory');
    }
  }

  private isOnSale(attraction: Attraction, day: string, time: string): boolean {
    const now = this.context.clock.now();
    if (attraction.opening.type === 'period') return day === lastDayOfPeriod(now);
    // The text has no offset, so it is read in the clock's zone. A time such as 25:00 makes an
    // invalid moment, whose comparison with now is false, and so it is not on sale.
    const moment = DateTime.fromISO(`${day}T${time}`, { zone: now.zone });
    return moment > now && this.daysOnSale(attraction, moment, moment).length > 0;
  }
}

/**
 * Makes one line for each ticket type ordered, priced for the whole line: two adults at the zoo
 * give 2 × 2450 = 4900 cents.
 */
export function paymentLinesOf({ userId, tickets }: Booking): PaymentLine[] {
  const attraction = findAttraction(userId);
  return tickets.map(({ ticketTypeId, ticketNumber }) => {
    const { name, cents } = findTicketType(attraction, ticketTypeId);
    const describe = (type: string) => `${ticketNumber} × ${attraction.name}, ${type}`;
    return { description: { nl: describe(name.nl), en: describe(name.en) }, cents: cents * ticketNumber };
  });
}

function countOf({ tickets }: ReservationRequest): number {
  return tickets.reduce((sum, { ticketNumber }) => sum + ticketNumber, 0);
}

function findTicketType({ ticketTypes }: Attraction, id: number): TicketType {
  const type = ticketTypes.find((one) => one.id === id);
  if (!type) throw new Refusal(4002, 'There is no such ticket type');
  return type;
}
