/*
 * Keeps the contact methods and the questions in a persisted slice of the app's store. Each
 * refresh thunk fetches one list through its service, and its success writes that list to the
 * state. The selectors then sort, search or filter what is there, so screens never handle the
 * services themselves.
 */
import { createSelector, createSlice } from '@reduxjs/toolkit';
import type { Injector } from '@/app/registry/Injector';
import { createAppThunk } from '@/app/store/createAppThunk';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { plainStorage } from '@/platform/storage/plainStorage';
import { type ContactMethod, ContactService } from './ContactService';
import { FAQService, type FaqCategory, type FaqQuestion } from './FAQService';

/** Both lists are in the order of the CMS. */
interface CustomerSupportState {
  contactMethods: ContactMethod[];
  faq: FaqQuestion[];
}

declare module '@/app/store/RootState' {
  interface RootState {
    customerSupport: Persisted<CustomerSupportState>;
  }
}

/** The last help that the CMS gave, so that it is there at once, and without a connection. */
export function customerSupportStore(injector: Injector) {
  const initialState: CustomerSupportState = { contactMethods: [], faq: [] };

  // The service is resolved when the thunk runs, not when the store is built.
  const refreshContactMethods = createAppThunk('customerSupport/refreshContactMethods', () =>
    injector.resolve(ContactService).getContactMethods(),
  );
  const refreshFAQ = createAppThunk('customerSupport/refreshFAQ', () => injector.resolve(FAQService).getFAQ());

  const slice = createSlice({
    name: 'customerSupport',
    initialState,
    reducers: {},
    extraReducers: (builder) => {
      // Success replaces the whole list. There is no case for a rejected refresh, so a failure
      // leaves the earlier list in place.
      builder.addCase(refreshContactMethods.fulfilled, (state, { payload }) => {
        state.contactMethods = payload;
      });
      builder.addCase(refreshFAQ.fulfilled, (state, { payload }) => {
        state.faq = payload;
      });
    },
  });

  // The migration ignores what was stored before version 1 and starts from the empty lists.
  const persistence = {
    key: '@veluno-redux/customerSupport',
    storage: plainStorage,
    version: 1,
    migrations: { 1: () => initialState },
  };

  const storedMethods = (state: RootState) => state.customerSupport.contactMethods;
  // `contactMethods` sorts a copy, because `sort` works in place and would touch the store's own
  // array. `faq` without a category gives all questions.
  return {
    reducer: persistReducer(persistence, slice.reducer),
    actions: { refreshContactMethods, refreshFAQ },
    selectors: {
      contactMethods: createSelector(storedMethods, (methods) => [...methods].sort((a, b) => a.order - b.order)),
      // Case doesn't matter, so "WhatsApp" matches, and `?.` passes over an entry without a name.
      whatsAppContactMethod: (state: RootState) =>
        storedMethods(state).find(({ name }) => name?.toLowerCase() === 'whatsapp'),
      faq: createSelector(
        [(state: RootState) => state.customerSupport.faq, (_: RootState, category?: FaqCategory) => category],
        (questions, category) => questions.filter((question) => !category || question.category === category),
      ),
    },
  };
}
