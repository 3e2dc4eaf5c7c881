/*
 * Holds the tickets of a paid purchase, before and after activation. Each works out its own end
 * date as it is made: the deadline from the purchase date, the expiry from the start and the
 * product's validity. A ticket may be made without a place; the purchase then calls `placedAt`,
 * which returns a new ticket and leaves the old one as it was.
 */
import type { DateTime } from 'luxon';
import type { Product } from './product';

const timeToActivate = { days: 30 };
const validityWithoutProduct = { days: 7 };

/** What a ticket knows of the purchase that holds it. */
export interface PlaceInPurchase {
  product: Product | undefined;
  index: number;
  totalNumberOfTickets: number;
}

/** One traveller's ticket within a paid purchase. */
export abstract class Ticket implements PlaceInPurchase {
  readonly product: Product | undefined;
  readonly index: number;
  readonly totalNumberOfTickets: number;

  constructor(
    readonly id: string,
    readonly serviceId: string,
    place?: PlaceInPurchase,
  ) {
    // Until a purchase places it, a ticket counts as the first and only one, without a product.
    this.product = place?.product;
    this.index = place?.index ?? 0;
    this.totalNumberOfTickets = place?.totalNumberOfTickets ?? 1;
  }
}

export class UnactivatedTicket extends Ticket {
  readonly activationStatus = 'unactivated';
  readonly activateBefore: DateTime;

  constructor(
    id: string,
    serviceId: string,
    readonly purchaseDate: DateTime,
    place?: PlaceInPurchase,
  ) {
    super(id, serviceId, place);
    // Bought on 1 March at 10:00, it must be activated before 31 March at 10:00.
    this.activateBefore = purchaseDate.plus(timeToActivate);
  }

  placedAt(place: PlaceInPurchase): UnactivatedTicket {
    return new UnactivatedTicket(this.id, this.serviceId, this.purchaseDate, place);
  }
}

export class ActivatedTicket extends Ticket {
  readonly activationStatus = 'activated';
  readonly expiresOn: DateTime;

  constructor(
    id: string,
    serviceId: string,
    readonly validFrom: DateTime,
    /** A PNG picture, as a data URI. */
    readonly barcode: string,
    place?: PlaceInPurchase,
  ) {
    super(id, serviceId, place);
    // Worked out anew at each placing, since the product may only be known then. From 1 March at
    // 10:00, `PT1H` ends it at 11:00 that day; without a product or validity it holds until 8
    // March at 10:00.
    this.expiresOn = validFrom.plus(place?.product?.validity ?? validityWithoutProduct);
  }

  placedAt(place: PlaceInPurchase): ActivatedTicket {
    return new ActivatedTicket(this.id, this.serviceId, this.validFrom, this.barcode, place);
  }
}
