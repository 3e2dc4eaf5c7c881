import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import type { Persisted } from '@/app/store/persistence/persistReducer';
import type { Activation } from '../records/activation';
import type { Product } from '../records/product';
import { type AnyPurchase, PendingPurchase } from '../records/purchase';
import { findForbiddenChange } from '../records/purchaseChanges';
import { isActivatedPurchase } from '../records/purchasePredicates';
import { serializePurchase } from './storedPurchase';

interface BarcodeState {
  products: Product[];
  /** In the order in which they were bought. None is ever removed. */
  purchases: AnyPurchase[];
  /** Those whose end the traveller still waits for. */
  activations: Activation[];
}

export interface OrderedTicket {
  ticketId: string;
  productId: string;
}

declare module '@/app/store/RootState' {
  interface RootState {
    barcodes: Persisted<BarcodeState>;
  }
}

const initialState: BarcodeState = { products: [], purchases: [], activations: [] };

/** An answer without news leaves the state as it is: then nothing is drawn or written again. */
export const barcodeSlice = createSlice({
  name: 'barcode',
  initialState,
  reducers: {
    /** One that is here already stays as it is: an order may be answered twice. */
    addPurchases(state, { payload }: PayloadAction<OrderedTicket[]>) {
      for (const { ticketId, productId } of payload) {
        if (state.purchases.some(({ id }) => id === ticketId)) continue;
        const product = state.products.find(({ id }) => id === productId);
        put(state, new PendingPurchase(ticketId, DateTime.now(), productId, product));
      }
    },
    productsReceived(state, { payload }: PayloadAction<Product[]>) {
      if (!isSame(state.products, payload)) state.products = payload;
    },
    /** Answers may overtake each other, so each is held against the purchase as it is by now. */
    purchasesReceived(state, { payload }: PayloadAction<AnyPurchase[]>) {
      for (const received of payload) {
        const current = state.purchases.find(({ id }) => id === received.id);
        if (!current || isNews(current, received)) put(state, received);
        if (isActivatedPurchase(received)) end(state, received.id);
      }
    },
    activationMoved({ activations }, { payload }: PayloadAction<Activation>) {
      const known = activations.find(({ id }) => id === payload.id);
      if (known) known.state = payload.state;
      else activations.push(payload);
    },
    activationEnded(state, { payload: purchaseId }: PayloadAction<string>) {
      end(state, purchaseId);
    },
  },
});

function put({ purchases }: BarcodeState, purchase: AnyPurchase): void {
  const position = purchases.findIndex(({ id }) => id === purchase.id);
  purchases[position === -1 ? purchases.length : position] = purchase;
}

function end({ activations }: BarcodeState, purchaseId: string): void {
  const position = activations.findIndex(({ id }) => id === purchaseId);
  if (position !== -1) activations.splice(position, 1);
}

function isNews(current: AnyPurchase, received: AnyPurchase): boolean {
  return !findForbiddenChange(current, received) && !isSame(serializePurchase(current), serializePurchase(received));
}

function isSame(one: unknown, other: unknown): boolean {
  return JSON.stringify(one) === JSON.stringify(other);
}
