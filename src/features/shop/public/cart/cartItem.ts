/*
 * Defines the three kinds of cart line and the pure functions that sort, identify, subtract and
 * expire them. `kind` tells the types apart, and `keyOf` gives a line the identity by which
 * `without` takes tickets out of a list. The functions change no line in place.
 */
import { DateTime } from 'luxon';
import type { Reservation } from '../attractions/reservation';

export enum TicketKind {
  itemWithoutActionCode = 'ItemWithoutActionCode',
  itemWithActionCode = 'ItemWithActionCode',
  itemMultiTicket = 'ItemMultiTicket',
}

interface RegularItem {
  kind: TicketKind.itemWithoutActionCode;
  productId: string;
  count: number;
}

interface ActionCodeItem {
  kind: TicketKind.itemWithActionCode;
  /** In milliseconds since the epoch. */
  added: number;
  productId: string;
  actionCode: string;
  discountAmountCents: number;
  count: 1;
}

export interface MultiTicketItem {
  kind: TicketKind.itemMultiTicket;
  reservation: Reservation;
  /** However many tickets the reservation holds. */
  count: 1;
}

export type VelunoItem = RegularItem | ActionCodeItem;
export type CartItem = VelunoItem | MultiTicketItem;

/**
 * Ten minutes. A code added at 1,000,000 holds up to, but not including, 1,600,000.
 */
const actionCodeHoldMillis = 10 * 60_000;

export function getVelunoItems(items: CartItem[]): VelunoItem[] {
  return items.filter((item) => item.kind !== TicketKind.itemMultiTicket);
}

export function getMultiTicketItems(items: CartItem[]): MultiTicketItem[] {
  return items.filter((item) => item.kind === TicketKind.itemMultiTicket);
}

export function getRegularItemsWithId(items: CartItem[], productId: string): RegularItem[] {
  return items
    .filter((item) => item.kind === TicketKind.itemWithoutActionCode)
    .filter((item) => item.productId === productId);
}

/** The same for two records of one line. */
export function keyOf(item: CartItem): string {
  switch (item.kind) {
    case TicketKind.itemMultiTicket:
      return `visit ${item.reservation.id}`;
    case TicketKind.itemWithActionCode:
      // The moment of adding is part of the key, so one code added at two moments makes two lines
      // that can be taken out separately.
      return `code ${item.actionCode} ${item.added}`;
    default:
      return item.productId;
  }
}

/** What is left of a list without the tickets of these lines. */
export function without(items: CartItem[], taken: CartItem[]): CartItem[] {
  return items.flatMap((item) => {
    // Counts of all taken lines with the same key are added up. From a line of 5, taking 2 leaves
    // a copy with 3, and taking 5 or more drops the line. A line that isn't named in `taken` is
    // passed on as the same object.
    const count = taken.filter((one) => keyOf(one) === keyOf(item)).reduce((left, one) => left - one.count, item.count);
    if (count === item.count) return item;
    return count > 0 ? ({ ...item, count } as CartItem) : [];
  });
}

/** True for a line that still holds. */
export function filterExpiredItems(item: CartItem): boolean {
  const now = DateTime.now().toMillis();
  switch (item.kind) {
    case TicketKind.itemWithoutActionCode:
      return true;
    case TicketKind.itemWithActionCode:
      return now < item.added + actionCodeHoldMillis;
    case TicketKind.itemMultiTicket:
      // A `payBefore` that can't be parsed gives NaN, and the comparison is then false: the line
      // counts as expired.
      return now < Date.parse(item.reservation.payBefore);
    default:
      return false;
  }
}

export function filterItemsWithoutTickets({ count }: CartItem): boolean {
  return count > 0;
}
