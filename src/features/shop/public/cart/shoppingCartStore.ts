import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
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
  holdOf,
  TicketKind,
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

const emptied = (stored: object) => ({ ...stored, items: [] });
const persistence = {
  key: '@veluno-redux/shoppingCart',
  storage: plainStorage,
  version: 2,
  migrations: { 1: emptied, 2: emptied },
};

const totalOf = ({ items }: ShoppingCartState) =>
  items.filter(filterExpiredItems).reduce((sum, { count }) => sum + count, 0);
const isFull = (cart: ShoppingCartState) => totalOf(cart) >= capacity;

function keepOnly(cart: ShoppingCartState, stays: (item: CartItem) => boolean): void {
  if (!cart.items.every(stays)) cart.items = cart.items.filter(stays);
}

/** These go by the clock: a line stops counting the moment that its hold ends. */
export const shoppingCartSelectors = {
  totalItems: ({ shoppingCart }: RootState) => totalOf(shoppingCart),
  cartIsFull: ({ shoppingCart }: RootState) => isFull(shoppingCart),
  cartIsEmpty: ({ shoppingCart }: RootState) => totalOf(shoppingCart) === 0,
  /** What the cart shows and orders. */
  allItems: ({ shoppingCart, barcodes }: RootState) =>
    shoppingCart.items
      .filter(
        (item) => item.kind === TicketKind.itemMultiTicket || barcodes.products.some(({ id }) => id === item.productId),
      )
      .filter(filterExpiredItems)
      .filter(filterItemsWithoutTickets),
  hasMultiTicketItemsAtVenue:
    (productId: number | undefined) =>
    ({ shoppingCart }: RootState) =>
      Boolean(productId) &&
      getMultiTicketItems(shoppingCart.items).some(({ reservation }) => reservation.product.id === productId),
};

/** What the traveller is about to buy in one order. A full cart takes nothing more. */
export function shoppingCartStore() {
  const slice = createSlice({
    name: 'shoppingCart',
    initialState,
    reducers: {
      addItem(cart, { payload: productId }: PayloadAction<string>) {
        if (isFull(cart)) return;
        const [line] = getRegularItemsWithId(cart.items, productId);
        if (line) line.count++;
        else cart.items.push({ kind: TicketKind.itemWithoutActionCode, productId, count: 1 });
      },
      removeItem(cart, { payload: productId }: PayloadAction<string>) {
        const line = getRegularItemsWithId(cart.items, productId).find(filterItemsWithoutTickets);
        if (line) line.count--;
      },
      addFromActionCode(cart, { payload }: PayloadAction<ActionCodeDiscount>) {
        if (isFull(cart)) return;
        cart.items.push({
          kind: TicketKind.itemWithActionCode,
          added: DateTime.now().toMillis(),
          ...payload,
          count: 1,
        });
      },
      addFromMultiTicket(cart, { payload: reservation }: PayloadAction<Reservation>) {
        if (!isFull(cart)) cart.items.push({ kind: TicketKind.itemMultiTicket, reservation, count: 1 });
      },
      removeMultiTicket(cart, { payload: { id } }: PayloadAction<Reservation>) {
        keepOnly(cart, (item) => item.kind !== TicketKind.itemMultiTicket || item.reservation.id !== id);
      },
      removeExpiredItems(cart) {
        keepOnly(cart, filterExpiredItems);
      },
      /** After an order of these lines. Codes and places that were reserved while it was under way stay. */
      emptyCart(cart, { payload: ordered }: PayloadAction<CartItem[]>) {
        const orderedHolds = ordered.map(holdOf);
        keepOnly(cart, (item) => holdOf(item) !== undefined && !orderedHolds.includes(holdOf(item)));
      },
      showCart(cart) {
        cart.showing = true;
      },
      hideCart(cart) {
        cart.showing = false;
        keepOnly(cart, filterItemsWithoutTickets);
      },
    },
  });

  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: slice.actions,
    selectors: shoppingCartSelectors,
  };
}
