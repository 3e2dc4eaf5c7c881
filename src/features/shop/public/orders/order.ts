import type { CartItem } from '../cart/cartItem';

/**
 * An order of this device, from the press on the button until nothing has to be done for it any more:
 *
 *     sent ──► unpaid ──► paid, or failed
 *      └─────► free, refused, given up, or taken out of the cart
 *
 * Only the first two are kept. The tickets that come of an order are in My Tickets.
 */
export type Order = SentOrder | UnpaidOrder;

interface Ordered {
  /** The app's own. The back office answers an order that comes again under its id with the same one. */
  id: string;
  lines: CartItem[];
  /** In euro cents, at the prices of that moment. */
  total: number;
}

/** Written down before it leaves. Its answer is on the way, or lost: then the order is sent again. */
export interface SentOrder extends Ordered {
  state: 'sent';
  /** In milliseconds since the epoch. A free order has none: its tickets may exist, and are worth asking for at any time. */
  giveUpAt?: number;
}

/** Its lines have left the cart, and its tickets wait for their payment. */
export interface UnpaidOrder extends Ordered {
  state: 'unpaid';
  paymentPage: string;
  /** One of its tickets tells for all: they are paid together. */
  ticketId?: string;
}

/** What has become of an order that was sent. */
export type Outcome =
  | UnpaidOrder
  | { state: 'free' }
  /** Another answer to the same order came first, or the traveller no longer wants it. */
  | { state: 'overtaken' }
  | OrderFailure;

export interface OrderFailure {
  state: 'failed';
  /** Without an answer nobody knows whether the order exists. `notKept`: storage refuses the order or its tickets. */
  reason: 'refused' | 'unanswered' | 'notKept';
  error?: unknown;
  /** The one that the back office objects to, where it has named one. */
  line?: CartItem;
}
