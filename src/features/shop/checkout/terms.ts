/*
 * Works out from the lines of an order which conditions apply, for the row that shows them and the
 * button that waits for them.
 */
import { onlyUniqueProp } from '@/app/lists/lists';
import type { MultiTicketingProduct } from '../public/attractions/multiTicketingProduct';
import { type CartItem, getMultiTicketItems, getVelunoItems } from '../public/cart/cartItem';

/** Whose conditions the traveller has to accept for an order. */
export interface Terms {
  hasVelunoTickets: boolean;
  listMultiTicketProducts: MultiTicketingProduct[];
  /**
   * False means there is nothing to tick, and the order button doesn't wait for it.
   */
  hasTerms: boolean;
}

export function termsOf(items: CartItem[]): Terms {
  const hasVelunoTickets = getVelunoItems(items).length > 0;
  // Two reservations for the same product give one link. A product without an address for its
  // conditions asks for no acceptance.
  const listMultiTicketProducts = getMultiTicketItems(items)
    .map(({ reservation }) => reservation.product)
    .filter(onlyUniqueProp(({ id }) => id))
    .filter(({ termsAndConditionsUrl }) => termsAndConditionsUrl);
  return {
    hasVelunoTickets,
    listMultiTicketProducts,
    hasTerms: hasVelunoTickets || listMultiTicketProducts.length > 0,
  };
}
