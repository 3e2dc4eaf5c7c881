import type { DateTime } from 'luxon';
import { type Customer, type FlexProduct, flexProductsOf } from './customer';
import { costsOf, type FlexTrip, flexTripsOf, monthsKept } from './flexTrips';

/** A month of one flex product: its price and its trips. */
export interface Invoice {
  number: string;
  product: FlexProduct;
  month: DateTime;
  /** The first day of the next month. */
  date: DateTime;
  /** The present month is listed with its costs so far, and has no document yet. */
  isIssued: boolean;
  trips: FlexTrip[];
  /** In cents. */
  total: number;
}

/** The latest first. */
export function invoicesOf(customer: Customer, now: DateTime): Invoice[] {
  const months = Array.from({ length: monthsKept + 1 }, (_, ago) => now.startOf('month').minus({ months: ago }));
  return months.flatMap((month) => flexProductsOf(customer).map((product) => drawUp(product, month, now)));
}

function drawUp(product: FlexProduct, month: DateTime, now: DateTime): Invoice {
  const trips = flexTripsOf(product, month, now);
  const date = month.plus({ months: 1 });
  const number = `${month.toFormat('yyyyMM')}-${product.id}`;
  return { number, product, month, date, isIssued: date <= now, trips, total: product.price + costsOf(trips) };
}
