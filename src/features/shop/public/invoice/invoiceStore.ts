/*
 * Holds what the traveller wants of an invoice in a Redux slice that is persisted through
 * encrypted storage. The setters store what they are given and check nothing, so whoever edits the
 * contact details must also set the validity flag. When an order is sent, `contactInfoOf` reduces
 * this state to the fields that go with it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';

export interface InvoiceContactInfo {
  email?: string;
  firstName?: string;
  prefix?: string;
  lastName?: string;
  street?: string;
  houseNumber?: string;
  postalCode?: string;
  city?: string;
  country?: string;
}

export interface InvoiceState {
  isInvoiceWanted: boolean;
  /** Made out to the traveller's name and address, not only to an e-mail address. */
  isInvoiceToName: boolean;
  hasValidContactInfo: boolean;
  contactInfo: InvoiceContactInfo;
}

declare module '@/app/store/RootState' {
  interface RootState {
    invoice: Persisted<InvoiceState>;
  }
}

const initialState: InvoiceState = {
  isInvoiceWanted: true,
  isInvoiceToName: false,
  hasValidContactInfo: false,
  contactInfo: {},
};

const persistence = {
  key: '@veluno-redux/invoice',
  storage: encryptedStorage,
  version: 2,
  migrations: {
    1: () => initialState,
    // Keeps the stored contact details but resets both choices: a state stored with
    // `isInvoiceWanted: false` and an e-mail address comes out with `true` and the same address.
    2: (stored: object) => ({ ...stored, isInvoiceWanted: true, isInvoiceToName: false }),
  },
};

/**
 * These read the root state under `invoice`, so the reducer has to be mounted under that key.
 */
export const invoiceSelectors = {
  isInvoiceWanted: ({ invoice }: RootState) => invoice.isInvoiceWanted,
  isInvoiceToName: ({ invoice }: RootState) => invoice.isInvoiceToName,
  hasValidContactInfo: ({ invoice }: RootState) => invoice.hasValidContactInfo,
  contactInfo: ({ invoice }: RootState) => invoice.contactInfo,
};

/** Whether and how the traveller wants an invoice, kept from one order to the next. */
export function invoiceStore() {
  const slice = createSlice({
    name: 'invoice',
    initialState,
    reducers: {
      setIsInvoiceWanted(state, { payload }: PayloadAction<boolean>) {
        state.isInvoiceWanted = payload;
      },
      setIsInvoiceToName(state, { payload }: PayloadAction<boolean>) {
        state.isInvoiceToName = payload;
      },
      setHasValidContactInfo(state, { payload }: PayloadAction<boolean>) {
        state.hasValidContactInfo = payload;
      },
      // Replaces the details as a whole: a payload of only an e-mail address drops a name and
      // street entered before.
      setInvoiceContactInfo(state, { payload }: PayloadAction<InvoiceContactInfo>) {
        state.contactInfo = payload;
      },
    },
  });

  return { reducer: persistReducer(persistence, slice.reducer), actions: slice.actions, selectors: invoiceSelectors };
}
