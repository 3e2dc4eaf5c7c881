/*
 * Models an order as immutable records, one class for each state: pending, failed, paid but not
 * activated, and activated. The two paid kinds share a base that sorts their tickets and tells
 * each one its product and its place among the others. Dates such as the deadline and the expiry
 * are read from the first ticket, so they follow from what the tickets hold. The literal
 * `paymentStatus` and `activationStatus` fields let the predicates tell the kinds apart.
 */
import type { DateTime } from 'luxon';
import type { NotEmptyArray } from '@/app/lists/lists';
import { Log } from '@/app/log/Log';
import type { Product } from './product';
import type { ActivatedTicket, PlaceInPurchase, UnactivatedTicket } from './ticket';

export type PaymentStatus = 'pending' | 'failed' | 'successful';

export type AnyPurchase = PendingPurchase | FailedPurchase | UnactivatedPurchase | ActivatedPurchase;
export type PaidPurchase = UnactivatedPurchase | ActivatedPurchase;
export type WithProduct<Holder> = Holder & { product: Product };

/** What every version of a purchase has in common: the first arguments of each kind. */
export type PurchaseIdentity = [id: string, purchaseDate: DateTime, productId: string, product: Product | undefined];

/** One ordered ticket, from the order until long after it has expired. A change of state makes a new record. */
export abstract class Purchase {
  abstract readonly paymentStatus: PaymentStatus;

  constructor(
    readonly id: string,
    readonly purchaseDate: DateTime,
    readonly productId: string,
    readonly product: Product | undefined,
  ) {
    // A missing or different product is only logged, so such a purchase can still be made.
    // `productId` keeps the ordered id in both cases.
    if (!product) {
      Log.debug('Ticket created without product; ticketId: {TicketId}, productId: {ProductId}', id, productId);
    } else if (product.id !== productId) {
      const template =
        'Ticket created product, productId different from product.id; ticketId: {TicketId}, productId: {ProductId}, product.id: {Product.Id}';
      Log.debug(template, id, productId, product.id);
    }
  }

  /**
   * In the order of the constructor's arguments, so that it can be spread into a record of another
   * state: `new FailedPurchase(...purchase.identity)`.
   */
  get identity(): PurchaseIdentity {
    return [this.id, this.purchaseDate, this.productId, this.product];
  }

  abstract cloneWithNewProduct(product: Product): Purchase;
}

export class PendingPurchase extends Purchase {
  readonly paymentStatus = 'pending';

  cloneWithNewProduct(product: Product): PendingPurchase {
    return new PendingPurchase(this.id, this.purchaseDate, this.productId, product);
  }
}

export class FailedPurchase extends Purchase {
  readonly paymentStatus = 'failed';

  cloneWithNewProduct(product: Product): FailedPurchase {
    return new FailedPurchase(this.id, this.purchaseDate, this.productId, product);
  }
}

abstract class SuccessfulPurchase<
  Held extends { id: string; placedAt(place: PlaceInPurchase): Held },
> extends Purchase {
  readonly paymentStatus = 'successful';
  /** One for each traveller, in the order of their ids. */
  readonly tickets: NotEmptyArray<Held>;

  constructor(
    id: string,
    purchaseDate: DateTime,
    productId: string,
    product: Product | undefined,
    tickets: readonly Held[],
  ) {
    super(id, purchaseDate, productId, product);
    // Copied first, because `sort` works in place and the list may belong to another purchase, as
    // it does in `cloneWithNewProduct`. Ids compare as text, so "10" comes before "9". Tickets b
    // and a become a with index 0 and b with index 1, both with a total of 2.
    const [first, ...others] = [...tickets]
      .sort((one, other) => one.id.localeCompare(other.id))
      .map((ticket, index) => ticket.placedAt({ product, index, totalNumberOfTickets: tickets.length }));
    // An empty list leaves `first` undefined. The check also proves to the type that `tickets[0]`
    // exists, on which the date getters of the subclasses rely.
    if (!first) throw new Error('A paid purchase holds at least one ticket');
    this.tickets = [first, ...others];
  }
}

export class UnactivatedPurchase extends SuccessfulPurchase<UnactivatedTicket> {
  readonly activationStatus = 'unactivated';

  get activateBefore(): DateTime {
    return this.tickets[0].activateBefore;
  }

  /** The day to tell the traveller: on the next one the deadline passes at some hour. */
  get lastFullDay(): DateTime {
    // With a deadline of 31 May at 14:00 this is 30 May at 14:00, of which only the day matters.
    return this.activateBefore.minus({ days: 1 });
  }

  cloneWithNewProduct(product: Product): UnactivatedPurchase {
    // The constructor places the tickets again, which is how they too get the new product.
    return new UnactivatedPurchase(this.id, this.purchaseDate, this.productId, product, this.tickets);
  }
}

export class ActivatedPurchase extends SuccessfulPurchase<ActivatedTicket> {
  readonly activationStatus = 'activated';

  get validFrom(): DateTime {
    return this.tickets[0].validFrom;
  }

  get expiresOn(): DateTime {
    return this.tickets[0].expiresOn;
  }

  cloneWithNewProduct(product: Product): ActivatedPurchase {
    // The new product can move `expiresOn`, as the tickets work it out again from its validity: a
    // ticket that had no product goes from 7 days to, say, 24 hours. `validFrom` stays.
    return new ActivatedPurchase(this.id, this.purchaseDate, this.productId, product, this.tickets);
  }
}
