/*
 * Keeps the orders that `Ordering` still has to follow, in a slice persisted through encrypted
 * storage. An order enters through `keep` as sent, may be kept again as unpaid, and leaves through
 * `forget`. The selectors split the one list by state, and for unpaid orders they also consult the
 * purchases and reservations.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { addMissingEntries } from '@/app/store/persistence/addMissingEntries';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { isPendingPurchase } from '@/features/tickets/public/records/purchasePredicates';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';
import { multiTicketingSelectors } from '../attractions/multiTicketingSelectors';
import type { Order, SentOrder, UnpaidOrder } from './order';

interface OrderState {
  orders: Order[];
}

declare module '@/app/store/RootState' {
  interface RootState {
    orders: Persisted<OrderState>;
  }
}

const initialState: OrderState = { orders: [] };

const persistence = {
  key: '@veluno-redux/orders',
  storage: encryptedStorage,
  version: 1,
  migrations: {},
  takeInKeptAside: addMissingEntries,
};

export const orderSelectors = {
  sentOrders: ({ orders }: RootState) => orders.orders.filter((order): order is SentOrder => order.state === 'sent'),
  /** Those that can still be paid, as far as the app knows. */
  unpaidOrders: (state: RootState) => {
    // A reservation that carries an error code no longer counts as pending, so an order that hangs
    // on it drops out of the unpaid ones. It stays in the state until `Ordering` writes down its
    // next order.
    const pending = [
      ...state.barcodes.purchases.filter(isPendingPurchase),
      ...multiTicketingSelectors.getPendingReservations(state).filter(({ errorCode }) => !errorCode),
    ];
    return state.orders.orders
      .filter((order): order is UnpaidOrder => order.state === 'unpaid')
      .filter(({ ticketId }) => pending.some(({ id }) => id === ticketId));
  },
};

/** The orders that the traveller or the back office still has something to do for. */
export function orderStore() {
  const slice = createSlice({
    name: 'orders',
    initialState,
    reducers: {
      // Replaces by id, so an order that goes from sent to unpaid stays a single entry, which
      // moves to the end.
      keep(state, { payload: order }: PayloadAction<Order>) {
        state.orders = [...state.orders.filter(({ id }) => id !== order.id), order];
      },
      // Compares ids, not objects: passing the sent version also removes an unpaid one with the
      // same id.
      forget(state, { payload: forgotten }: PayloadAction<Order[]>) {
        state.orders = state.orders.filter((order) => !forgotten.some(({ id }) => id === order.id));
      },
    },
  });
  return { reducer: persistReducer(persistence, slice.reducer), actions: slice.actions, selectors: orderSelectors };
}
