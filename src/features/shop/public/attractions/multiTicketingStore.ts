/*
 * Keeps the reseller's products, the CMS venues and the ordered reservations in one persisted
 * slice. Three thunks fetch through the service, and the slice takes in their results when they
 * are fulfilled. Products are joined with the venues whenever either of the two arrives, so the
 * stored products carry the CMS fields in whichever order they load. Reservations enter as pending
 * through `addReservations`, and later refreshes move them on only where `isNews` allows it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { notEmpty } from '@/app/lists/lists';
import { Log } from '@/app/log/Log';
import type { Injector } from '@/app/registry/Injector';
import { createAppThunk } from '@/app/store/createAppThunk';
import { addMissingEntries } from '@/app/store/persistence/addMissingEntries';
import { type Persisted, persistReducer } from '@/app/store/persistence/persistReducer';
import { toPlainError } from '@/app/store/toPlainError';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';
import { MultiTicketingService } from '../ticketing/MultiTicketingService';
import type { GlobalResellerVenue } from './globalResellerVenue';
import { type MultiTicketingProduct, withVenue } from './multiTicketingProduct';
import { multiTicketingSelectors } from './multiTicketingSelectors';
import { countOfBarcodes, lacksBarcodes, needsPayment, type Reservation, ReservationStatus } from './reservation';
import { withReservationInfo } from './withReservationInfo';

interface MultiTicketingState {
  products: MultiTicketingProduct[];
  /** From the order on, the earliest visit first. */
  reservations: Reservation[];
  globalResellerVenues: GlobalResellerVenue[];
}

declare module '@/app/store/RootState' {
  interface RootState {
    multiTicketing: Persisted<MultiTicketingState>;
  }
}

const initialState: MultiTicketingState = { products: [], reservations: [], globalResellerVenues: [] };

const persistence = {
  // The blank belongs to the name under which phones have their reservations.
  key: ' @veluno-redux/multiTicketing',
  storage: encryptedStorage,
  version: 1,
  migrations: { 1: () => initialState },
  idFields: { globalResellerVenues: 'globalResellerVenueName' },
  takeInKeptAside: addMissingEntries,
};

/** The reseller's venues, and the traveller's ordered reservations. */
export function multiTicketingStore(injector: Injector) {
  const service = injector.resolve(MultiTicketingService);

  // Makes a thunk that logs a failure and then rejects with a plain version of the error.
  // `unwrap()` throws that value, which is how `refreshAttractions` stops after a failed first
  // step.
  const refreshOf = <Result>(name: string, what: string, load: () => Promise<Result>) =>
    createAppThunk<Result, void>(`multiTicketing/${name}`, (_, { rejectWithValue }) =>
      load().catch((error) => {
        const failure = toPlainError(error);
        Log.error(error, `Could not refresh ${what} of GlobalReseller: {ErrorMessage}`, failure.message);
        return rejectWithValue(failure);
      }),
    );
  const refreshProducts = refreshOf('refreshProducts', 'products', () => service.getProducts());
  const refreshGlobalResellerVenues = refreshOf('refreshGlobalResellerVenues', 'venues', () =>
    service.getGlobalResellerVenues(),
  );

  // Never rejects: a failure is logged and becomes undefined. That also covers the error that
  // `withReservationInfo` throws when a successful answer has no barcodes. `refreshReservations`
  // runs these side by side in `Promise.all`, where a single rejection would lose the answers for
  // all the others.
  async function refreshReservation(reservation: Reservation): Promise<Reservation | undefined> {
    const { id, status } = reservation;
    try {
      return withReservationInfo(reservation, await service.getReservationInfo(id));
    } catch (error) {
      const template = 'Failed to getReservationInfo for {ReservationId} with status {Status}: {ErrorMessage}';
      Log.error(error, template, id, status, toPlainError(error).message);
      return undefined;
    }
  }

  const refreshReservations = createAppThunk('multiTicketing/refreshReservations', async (_, { getState }) => {
    // Only reservations that can still change are asked for: unpaid ones, and paid ones with fewer
    // barcodes than tickets. Both checks leave out a reservation whose day has passed.
    const awaited = getState().multiTicketing.reservations.filter((one) => needsPayment(one) || lacksBarcodes(one));
    return (await Promise.all(awaited.map(refreshReservation))).filter(notEmpty);
  });

  const slice = createSlice({
    name: 'multiTicketing',
    initialState,
    reducers: {
      /** One that is here already stays as it is: an order may be answered twice. */
      addReservations({ reservations }, { payload }: PayloadAction<Reservation[]>) {
        const added = payload.filter(({ id }) => !reservations.some((known) => known.id === id));
        // Whatever status it came with, a reservation starts here as pending, which makes the next
        // refresh ask for it.
        reservations.push(...added.map((reservation) => ({ ...reservation, status: ReservationStatus.pending })));
        reservations.sort(
          (one, other) => Date.parse(one.availability.dateTime) - Date.parse(other.availability.dateTime),
        );
      },
    },
    extraReducers: (builder) =>
      builder
        .addCase(refreshProducts.fulfilled, (state, { payload }) => {
          // Fresh products come without CMS fields, so the venues known so far are applied at
          // once; otherwise the extra fields would be gone until the venues are loaded again.
          state.products = payload.map((product) => withVenue(product, state.globalResellerVenues));
        })
        .addCase(refreshGlobalResellerVenues.fulfilled, (state, { payload }) => {
          state.globalResellerVenues = payload;
          state.products = state.products.map((product) => withVenue(product, payload));
        })
        .addCase(refreshReservations.fulfilled, ({ reservations }, { payload }) => {
          for (const received of payload) {
            const position = reservations.findIndex(({ id }) => id === received.id);
            // The answers belong to the list as it was when the refresh began, so each is compared
            // with the reservation as it is now. An unknown id gives position -1, which reads as
            // undefined and is refused by `isNews`.
            if (isNews(reservations[position], received)) reservations[position] = received;
          }
        }),
  });

  return {
    reducer: persistReducer(persistence, slice.reducer),
    selectors: multiTicketingSelectors,
    actions: { ...slice.actions, refreshProducts, refreshGlobalResellerVenues, refreshReservations },
  };
}

/** An answer that was overtaken by a later one takes nothing back: no payment, and no barcode. */
function isNews(current: Reservation | undefined, received: Reservation): boolean {
  if (!current) return false;
  // Paid but incomplete: only more barcodes count. With three tickets and one barcode here, an
  // answer with two is taken, and one with one or none is dropped, even if its status differs.
  if (lacksBarcodes(current)) return countOfBarcodes(received) > countOfBarcodes(current);
  const hasMoved = current.status !== received.status || current.errorCode !== received.errorCode;
  // An unpaid reservation takes a new status or error code, such as pending to success. One that
  // is complete, expired by status or past its day is left as it is.
  return needsPayment(current) && hasMoved;
}
