/*
 * Tells the kinds of purchases and tickets apart by their status fields, and narrows their types
 * along the way. The checks build on each other: activated or not presupposes paid, and expiry
 * presupposes both, since it needs the right end date. Expiry and hiding read the clock at each
 * call, so the same purchase can get another answer later.
 */
import { DateTime } from 'luxon';
import type {
  ActivatedPurchase,
  AnyPurchase,
  FailedPurchase,
  PaidPurchase,
  PendingPurchase,
  UnactivatedPurchase,
} from './purchase';
import type { ActivatedTicket, UnactivatedTicket } from './ticket';

type PurchaseOrTicket = AnyPurchase | ActivatedTicket | UnactivatedTicket;

const timeToShowFailure = { days: 7 };

export function isPendingPurchase(purchase: AnyPurchase): purchase is PendingPurchase {
  return purchase.paymentStatus === 'pending';
}

export function isFailedPurchase(purchase: AnyPurchase): purchase is FailedPurchase {
  return purchase.paymentStatus === 'failed';
}

/**
 * A ticket has no `paymentStatus`, so the `in` check turns it down before the field is read.
 */
export function isSuccessfulPurchase(purchase: PurchaseOrTicket): purchase is PaidPurchase {
  return 'paymentStatus' in purchase && purchase.paymentStatus === 'successful';
}

/**
 * Tickets carry an `activationStatus` as well; the payment check is what keeps them from passing
 * for a purchase.
 */
export function isUnactivatedPurchase(purchase: PurchaseOrTicket): purchase is UnactivatedPurchase {
  return isSuccessfulPurchase(purchase) && isUnactivatedTicket(purchase);
}

export function isActivatedPurchase(purchase: PurchaseOrTicket): purchase is ActivatedPurchase {
  return isSuccessfulPurchase(purchase) && isActivatedTicket(purchase);
}

export function isActivatedTicket(item: PurchaseOrTicket): item is ActivatedTicket | ActivatedPurchase {
  return 'activationStatus' in item && item.activationStatus === 'activated';
}

function isUnactivatedTicket(item: PurchaseOrTicket): item is UnactivatedTicket | UnactivatedPurchase {
  return 'activationStatus' in item && item.activationStatus === 'unactivated';
}

/** When a paid purchase is of no more use, activated or not. */
export function endOf(purchase: PaidPurchase): DateTime {
  return isActivatedPurchase(purchase) ? purchase.expiresOn : purchase.activateBefore;
}

/**
 * The end itself is already too late: a ticket that ends at 10:00 is expired at 10:00 sharp.
 * Pending and failed purchases have no end, so they do not expire.
 */
export function isExpiredPurchase(purchase: AnyPurchase): boolean {
  return isSuccessfulPurchase(purchase) && endOf(purchase) <= DateTime.now();
}

export function isNotExpiredPurchase(purchase: AnyPurchase): boolean {
  return !isExpiredPurchase(purchase);
}

function isHiddenPurchase(purchase: AnyPurchase): boolean {
  // A failure of 8 days ago is hidden, one of 6 days ago is not. A pending purchase stays in sight
  // however old it is.
  return isFailedPurchase(purchase) && purchase.purchaseDate < DateTime.now().minus(timeToShowFailure);
}

export function isNotHiddenPurchase(purchase: AnyPurchase): boolean {
  return !isHiddenPurchase(purchase);
}
