/**
 * The way of a paid ticket from the press on "Activate" to its barcode:
 *
 *     (none) ──► asked ──┬─► (none): it is activated, and the purchase says so
 *       ▲                ├─► accepted ──► (none): the barcode has come
 *       │                ├─► unanswered ──► accepted, or (none)
 *       └── refused ─────┘
 *
 * For as long as there is an activation, the app asks the back office what has become of the ticket.
 */
export interface Activation {
  /** Of the purchase. */
  id: string;
  state: ActivationState;
}

export type ActivationState =
  /** The request is on its way. */
  | 'asked'
  /** The request or its answer got lost: nobody knows whether the ticket's time runs. */
  | 'unanswered'
  /** The ticket's time runs, and its barcode could not be fetched yet. */
  | 'accepted';
