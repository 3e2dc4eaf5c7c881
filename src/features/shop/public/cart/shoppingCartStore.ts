/*
 * Keeps the lines of the cart and whether it is showing, in a persisted slice. The reducers work
 * on the raw lines, which may include expired ones and lines with a count of zero. `allItems`
 * filters those out, along with lines whose product isn't loaded, and the total and the capacity
 * check build on it. `addItem` wraps `productAdded` with that check.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import type { AppDispatch } from '@/app/store/initializeStore';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import type { ActionCodeDiscount } from '@/features/tickets/public/amyyon/AmyyonService';
import { plainStorage } from '@/platform/storage/plainStorage';
import type { Reservation } from '../attractions/reservation';
import {
  type CartItem,
  filterExpiredItems,
  filterItemsWithoutTickets,
  getMultiTicketItems,
  getRegularItemsWithId,
  TicketKind,
  without,
} from './cartItem';

interface ShoppingCartState {
  items: CartItem[];
  showing: boolean;
}

declare module '@/app/store/RootState' {
  interface RootState {
    shoppingCart: Persisted<ShoppingCartState>;
  }
}

const capacity = 20;
const initialState: ShoppingCartState = { items: [], showing: false };

/**
 * Drops the stored lines and keeps the other fields of the record.
 */
const emptied = (stored: object) => ({ ...stored, items: [] });
const persistence = {
  key: '@veluno-redux/shoppingCart',
  storage: plainStorage,
  version: 2,
  migrations: { 1: emptied, 2: emptied },
};

const countOf = (items: CartItem[]) => items.reduce((sum, { count }) => sum + count, 0);

/** What the cart shows and orders. It goes by the clock: a line stops counting the moment that its hold ends. */
const allItems = ({ shoppingCart, barcodes }: RootState) =>
  shoppingCart.items
    .filter(
      (item) => item.kind === TicketKind.itemMultiTicket || barcodes.products.some(({ id }) => id === item.productId),
    )
    .filter(filterExpiredItems)
    .filter(filterItemsWithoutTickets);

const totalItems = (state: RootState) => countOf(allItems(state));
/**
 * Counts tickets of the lines in `allItems`, not lines. A visit counts as 1, however many people
 * it is for, and an expired line takes up no room.
 */
const cartIsFull = (state: RootState) => totalItems(state) >= capacity;

export const shoppingCartSelectors = {
  allItems,
  totalItems,
  cartIsFull,
  // Looks at the raw lines, so unlike `allItems` it also finds a reservation whose time to pay is
  // over.
  hasMultiTicketItemsAtVenue:
    (productId: number | undefined) =>
    ({ shoppingCart }: RootState) =>
      Boolean(productId) &&
      getMultiTicketItems(shoppingCart.items).some(({ reservation }) => reservation.product.id === productId),
};

/** What the traveller is about to buy in one order. */
export function shoppingCartStore() {
  const slice = createSlice({
    name: 'shoppingCart',
    initialState,
    reducers: {
      productAdded(cart, { payload: productId }: PayloadAction<string>) {
        const [line] = getRegularItemsWithId(cart.items, productId);
        // The line may stand at zero after `removeItem`; it is then used again and keeps its place
        // in the list.
        if (line) line.count++;
        else cart.items.push({ kind: TicketKind.itemWithoutActionCode, productId, count: 1 });
      },
      removeItem(cart, { payload: productId }: PayloadAction<string>) {
        const line = getRegularItemsWithId(cart.items, productId).find(filterItemsWithoutTickets);
        // A line that reaches zero stays in the state until `hideCart` clears it. The search above
        // skips such lines, so a count never drops below zero here.
        if (line) line.count--;
      },
      addFromActionCode(cart, { payload }: PayloadAction<ActionCodeDiscount>) {
        // Each code gets a line of its own, never merged with another, because its hold runs from
        // its own `added`.
        cart.items.push({
          kind: TicketKind.itemWithActionCode,
          added: DateTime.now().toMillis(),
          ...payload,
          count: 1,
        });
      },
      addFromMultiTicket(cart, { payload: reservation }: PayloadAction<Reservation>) {
        cart.items.push({ kind: TicketKind.itemMultiTicket, reservation, count: 1 });
      },
      /** Only these tickets leave, and not what was added to a line meanwhile. */
      takeOut(cart, { payload: lines }: PayloadAction<CartItem[]>) {
        cart.items = without(cart.items, lines);
      },
      showCart(cart) {
        cart.showing = true;
      },
      hideCart(cart) {
        cart.showing = false;
        // `filter` makes a new array each time. Assigning it only when there is something to clear
        // leaves `items` the same reference otherwise, so nothing that compares by reference sees
        // a change.
        if (!cart.items.every(filterItemsWithoutTickets)) cart.items = cart.items.filter(filterItemsWithoutTickets);
      },
    },
  });

  /** A full cart takes nothing more. Whoever reserves something for it looks first whether there is room. */
  const addItem = (productId: string) => (dispatch: AppDispatch, getState: () => RootState) => {
    // `productAdded` itself doesn't look at the capacity, so adding a product has to go through
    // here. At 19 tickets one more is added; at 20 nothing is dispatched, and the caller isn't
    // told.
    if (!cartIsFull(getState())) dispatch(slice.actions.productAdded(productId));
  };

  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: { ...slice.actions, addItem },
    selectors: shoppingCartSelectors,
  };
}
