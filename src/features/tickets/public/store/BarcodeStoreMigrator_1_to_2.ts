/*
 * Turns the flat tickets of version 1 into the purchases of version 2, one purchase with one
 * ticket for each paid record. Each ticket first gets a product, from its own copy or from the
 * stored list, and then its type and payment status decide the kind of purchase. Doubtful states
 * and incomplete paid tickets become pending purchases. A ticket without id, type or product
 * cannot even become that: it is reported and left out, while the others go on.
 */
import { DateTime } from 'luxon';
import { hasField } from '@/app/lists/lists';
import { Log } from '@/app/log/Log';
import { maskSecrets } from '@/app/log/maskSecrets';
import { notifyCrashReporter } from '@/platform/crash-reporter/crashReporter';
import type { Product } from '../records/product';
import {
  ActivatedPurchase,
  type AnyPurchase,
  FailedPurchase,
  PendingPurchase,
  UnactivatedPurchase,
} from '../records/purchase';
import { ActivatedTicket, UnactivatedTicket } from '../records/ticket';
import { hydrateProduct, type StoredProduct } from './storedProduct';

/** Version 1 kept one flat record for each ticket. Any of its fields may be missing. */
interface FlatTicket {
  id: string;
  type: string;
  paymentStatus?: string;
  product?: StoredProduct;
  productId?: string;
  serviceId: string;
  purchaseDate: string;
  activateBefore: string;
  validFrom: string;
  expiresOn: string;
  barcode: string;
}

interface StateOfVersion1 {
  products?: Product[];
  tickets?: FlatTicket[];
}

export const BarcodeStoreMigrator_1_to_2 = {
  migrate({ tickets = [], products = [], ...others }: StateOfVersion1) {
    // `flatMap` drops the empty list that stands in for a failed ticket. The old `tickets` key is
    // not passed on, and missing lists count as empty.
    return { ...others, products, purchases: tickets.flatMap((ticket) => migrateTicket(products, ticket) ?? []) };
  },
};

function migrateTicket(products: Product[], ticket: FlatTicket): AnyPurchase | undefined {
  // Caught for each ticket apart, so that one unusable record does not stop the migration of the
  // rest.
  try {
    return tryMigrateTicket(products, ticket);
  } catch (error) {
    // The ticket is masked before it becomes text, because the same report goes to the console and
    // to the crash reporter.
    const report = `${error} - ${JSON.stringify(maskSecrets(ticket, 'ticket'))}`;
    console.warn(report);
    notifyCrashReporter(new Error(report));
    return undefined;
  }
}

/** A ticket that doesn't add up becomes a pending purchase: the next refresh brings its true state. */
function tryMigrateTicket(products: Product[], ticket: FlatTicket): AnyPurchase {
  // Checked before all else, as even a pending purchase needs the id.
  if (!hasRequiredFields(ticket, ['id', 'type'])) throw new Error('Missing required field in ticket');
  const { id, type, paymentStatus = '' } = ticket;
  const product = getProductFromOriginalTicket(products, ticket);
  // Dated now, as the flat record may lack a usable date. Without a reason there is no warning:
  // that is for a ticket that really was pending.
  const pending = (reason?: string) => {
    if (reason) console.warn(`${reason}; returning pending ticket`);
    return new PendingPurchase(id, DateTime.now(), product.id, product);
  };
  Log.debug('Attempting to migrate ticket {TicketId}', id);

  // A missing status was set to an empty text above, so it ends here too.
  if (!['failed', 'pending', 'successful'].includes(paymentStatus)) return pending('Payment status invalid');
  if (!['ordered', 'purchased', 'activated'].includes(type)) return pending(`Unable to migrate type ${type}`);
  if (type === 'ordered' && paymentStatus === 'pending') return pending();
  if (type === 'ordered' && paymentStatus === 'failed')
    return new FailedPurchase(id, DateTime.now(), product.id, product);
  // What is left are pairs that contradict each other, such as `ordered` with `successful` or
  // `purchased` with `pending`.
  if (type === 'ordered' || paymentStatus !== 'successful') {
    return pending(`Payment status '${paymentStatus}' invalid for ${type} ticket`);
  }
  const paid = type === 'purchased' ? migratePurchased(ticket, product) : migrateActivated(ticket, product);
  return paid ?? pending('Some required fields are missing');
}

function migratePurchased(ticket: FlatTicket, product: Product): UnactivatedPurchase | undefined {
  const { id, serviceId } = ticket;
  const date = DateTime.fromISO(ticket.purchaseDate);
  // Luxon by default gives an invalid date for unreadable text instead of throwing, so `isValid`
  // must be asked. `undefined` makes the caller fall back to a pending purchase.
  if (!hasRequiredFields(ticket, ['serviceId', 'activateBefore']) || !date.isValid) return undefined;
  // The old `activateBefore` only has to be there; the new ticket works out its deadline from the
  // purchase date. Purchase and ticket share the one id.
  return new UnactivatedPurchase(id, date, product.id, product, [new UnactivatedTicket(id, serviceId, date)]);
}

function migrateActivated(ticket: FlatTicket, product: Product): ActivatedPurchase | undefined {
  const { id, serviceId, barcode } = ticket;
  const date = DateTime.fromISO(ticket.validFrom);
  if (!hasRequiredFields(ticket, ['serviceId', 'expiresOn', 'barcode']) || !date.isValid) return undefined;
  // The start of validity serves as the purchase date too, since an activated ticket is not
  // required to have one.
  return new ActivatedPurchase(id, date, product.id, product, [new ActivatedTicket(id, serviceId, date, barcode)]);
}

function getProductFromOriginalTicket(products: Product[], { product, productId }: FlatTicket): Product {
  // The ticket's own copy counts only when complete. A copy with just an id falls through to the
  // stored list, which is searched by `productId`. Without a category the selectors count the
  // product among the travel tickets.
  if (product && hasRequiredFields(product, ['id', 'displayName', 'description', 'validity', 'priceEuroCents'])) {
    return hydrateProduct({ ...product, category: undefined });
  }
  const stored = products.find(({ id }) => id === productId);
  if (!stored) throw new Error('Not enough information to find product for ticket');
  return stored;
}

function hasRequiredFields<Fields extends object>(record: Fields, names: (keyof Fields)[]): boolean {
  return names.every((name) => hasField(name, record));
}
