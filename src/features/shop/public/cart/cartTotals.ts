/*
 * Adds up the cart in cents: every line goes into the subtotal at its full price, and discounts
 * are summed apart.
 */
import type { Product } from '@/features/tickets/public/records/product';
import { centsOfLines } from '../attractions/reservation';
import { type CartItem, TicketKind } from './cartItem';

/** In whole euro cents. */
export interface Totals {
  subTotal: number;
  discount: number;
  total: number;
}

export function calculateTotals(items: CartItem[], products: Product[]): Totals {
  let [subTotal, discount] = [0, 0];
  for (const item of items) {
    const price = priceOf(item, products);
    subTotal += price;
    // A discount pays for its own ticket at most.
    if (item.kind === TicketKind.itemWithActionCode) discount += Math.min(price, item.discountAmountCents);
  }
  // A ticket of 400 with a discount of 500 adds 400 to both sums, so the total never gets below
  // zero through a discount.
  return { subTotal, discount, total: subTotal - discount };
}

function priceOf(item: CartItem, products: Product[]): number {
  if (item.kind === TicketKind.itemMultiTicket) return centsOfLines(item.reservation.tickets);
  // A product that isn't in the list counts as 0. Three tickets of 250 make 750.
  return (products.find(({ id }) => id === item.productId)?.priceEuroCents ?? 0) * item.count;
}
