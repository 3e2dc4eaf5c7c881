/*
 * Converts purchases to plain records for storage and back to the class that fits their statuses.
 * The payment status picks the class, and for a paid purchase the activation status picks the kind
 * of its tickets as well. Reading is strict: an unknown status or unreadable date throws, and
 * `loggedTransform` logs the record and throws on.
 */
import { DateTime } from 'luxon';
import {
  ActivatedPurchase,
  type AnyPurchase,
  FailedPurchase,
  type PaidPurchase,
  PendingPurchase,
  type PurchaseIdentity,
  UnactivatedPurchase,
} from '../records/purchase';
import { isActivatedTicket, isSuccessfulPurchase } from '../records/purchasePredicates';
import { ActivatedTicket, UnactivatedTicket } from '../records/ticket';
import { loggedTransform } from './loggedTransform';
import { hydrateProduct, type StoredProduct, serializeProduct } from './storedProduct';

interface StoredTicket {
  id: string;
  serviceId: string;
  activationStatus: string;
  purchaseDate?: string | null;
  validFrom?: string | null;
  barcode?: string;
}

interface StoredPurchase {
  paymentStatus: string;
  id: string;
  productId: string;
  product?: StoredProduct;
  /** Absent in a record of version 2. */
  purchaseDate?: string | null;
  activationStatus?: string;
  /**
   * Written only for a successful purchase, together with `activationStatus`.
   */
  _tickets?: StoredTicket[];
}

export const purchasesTransform = loggedTransform('purchase', serializePurchase, tryHydratePurchase);

/**
 * The slice also compares purchases by this form, so a field that is left out here is neither
 * stored nor seen as news.
 */
export function serializePurchase(purchase: AnyPurchase): StoredPurchase {
  const { paymentStatus, id, productId, product, purchaseDate } = purchase;
  const stored = {
    paymentStatus,
    id,
    productId,
    product: product && serializeProduct(product),
    purchaseDate: purchaseDate.toISO(),
  };
  if (!isSuccessfulPurchase(purchase)) return stored;
  return { ...stored, activationStatus: purchase.activationStatus, _tickets: purchase.tickets.map(serializeTicket) };
}

/**
 * The kind of ticket decides which date goes along: an activated one has the start of its validity
 * and its barcode, an unactivated one its purchase date.
 */
function serializeTicket(ticket: ActivatedTicket | UnactivatedTicket): StoredTicket {
  const { id, serviceId, activationStatus } = ticket;
  return isActivatedTicket(ticket)
    ? { id, serviceId, activationStatus, barcode: ticket.barcode, validFrom: ticket.validFrom.toISO() }
    : { id, serviceId, activationStatus, purchaseDate: ticket.purchaseDate.toISO() };
}

function tryHydratePurchase(stored: StoredPurchase): AnyPurchase {
  const { id, productId, product, purchaseDate, paymentStatus } = stored;
  // A record without a date gets the moment of reading; one with a date that can't be read fails.
  const date = purchaseDate ? parseDate(purchaseDate) : DateTime.now();
  // A tuple in the order of the constructors' parameters, so that it can be spread into each of
  // the four classes.
  const identity: PurchaseIdentity = [id, date, productId, product ? hydrateProduct(product) : undefined];

  if (paymentStatus === 'pending') return new PendingPurchase(...identity);
  if (paymentStatus === 'failed') return new FailedPurchase(...identity);
  if (paymentStatus === 'successful') return tryHydrateSuccessfulPurchase(stored, identity);
  throw new Error(`Unknown paymentStatus ${paymentStatus}`);
}

function tryHydrateSuccessfulPurchase(stored: StoredPurchase, identity: PurchaseIdentity): PaidPurchase {
  const { activationStatus, _tickets = [] } = stored;
  if (activationStatus === 'unactivated') {
    const tickets = _tickets.map((one) => new UnactivatedTicket(one.id, one.serviceId, parseDate(one.purchaseDate)));
    return new UnactivatedPurchase(...identity, tickets);
  }
  if (activationStatus === 'activated') {
    const tickets = _tickets.map(
      (one) => new ActivatedTicket(one.id, one.serviceId, parseDate(one.validFrom), one.barcode ?? ''),
    );
    return new ActivatedPurchase(...identity, tickets);
  }
  throw new Error(`Unknown activationStatus ${activationStatus}`);
}

/**
 * Luxon returns an invalid date instead of throwing. The check stops it here, before it gets into
 * a purchase and spoils later comparisons of time.
 */
function parseDate(text: string | null | undefined): DateTime {
  const date = DateTime.fromISO(text ?? '');
  if (!date.isValid) throw new Error(`Not a date: ${text}`);
  return date;
}
