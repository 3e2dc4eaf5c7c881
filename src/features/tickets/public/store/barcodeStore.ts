/*
 * Keeps products and purchases in step with the back office, and carries an activation through to
 * a stored barcode. The refreshes all come down to `refreshPurchases`, which asks about each
 * purchase, hands the answers to the slice and then sets reminders from what was stored.
 * `activatePurchase` sends its request and then uses the same refresh to learn what became of it,
 * since a failed request may still have arrived. Until that is certain an entry in `activations`
 * is kept, moving from `asked` to `unanswered` or `accepted`, and the poll for pending payments
 * asks about those purchases as well.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { notEmpty } from '@/app/lists/lists';
import { Log } from '@/app/log/Log';
import type { Injector } from '@/app/registry/Injector';
import { createAppThunk } from '@/app/store/createAppThunk';
import { Persistor } from '@/app/store/persistence/Persistor';
import { persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { type PlainError, toPlainError } from '@/app/store/toPlainError';
import { delay } from '@/app/time/waiting';
import { LocalNotificationsService } from '@/features/disruptions/public/notifications/LocalNotificationsService';
import { isUnanswered } from '@/features/shop/public/ticketing/describeError';
import { AmyyonService } from '../amyyon/AmyyonService';
import { BarcodeDelayedError } from '../amyyon/BarcodeDelayedError';
import type { AnyPurchase } from '../records/purchase';
import {
  isActivatedPurchase,
  isNotExpiredPurchase,
  isPendingPurchase,
  isSuccessfulPurchase,
  isUnactivatedPurchase,
} from '../records/purchasePredicates';
import { barcodePersistence } from './barcodePersistence';
import { barcodeSelectors } from './barcodeSelectors';
import { barcodeSlice } from './barcodeSlice';

/** Before each attempt to fetch the barcode of a ticket that has just been activated. */
const barcodePausesMillis = [0, 500, 1500];

/** The operator's barcode tickets: what is on sale, and every purchase made on this device. */
export function barcodeStore(injector: Injector) {
  const amyyon = injector.resolve(AmyyonService);
  const reminders = injector.resolve(LocalNotificationsService);
  const { addPurchases, productsReceived, purchasesReceived, activationMoved, activationEnded } = barcodeSlice.actions;

  /** The purchase as the back office knows it. Nothing where that can't be told. */
  async function updatePurchase(purchase: AnyPurchase, dispatch: Dispatch): Promise<AnyPurchase | undefined> {
    const { id } = purchase;
    Log.debug('Updating purchase {PurchaseId}', id);
    try {
      return await amyyon.getUpdatedPurchase(purchase);
    } catch (error) {
      Log.error(error, 'Could not update purchase {PurchaseId}: {ErrorMessage}', id, messageOf(error));
      // For a purchase that was still unactivated here, a delayed barcode means that the
      // activation did come through. Marking it `accepted` keeps the poll asking until the barcode
      // is there.
      const isRunning = error instanceof BarcodeDelayedError && isUnactivatedPurchase(purchase);
      if (isRunning) dispatch(activationMoved({ id, state: 'accepted' }));
      return undefined;
    }
  }

  // Hands the failure back instead of throwing it, because `activatePurchase` must first ask what
  // the back office knows.
  async function requestActivation(purchase: AnyPurchase): Promise<PlainError | undefined> {
    try {
      await amyyon.activatePurchase(purchase);
      return undefined;
    } catch (error) {
      Log.error(error, 'Could not activate purchase {PurchaseId}: {ErrorMessage}', purchase.id, messageOf(error));
      return toPlainError(error);
    }
  }

  /** Goes by what is stored, and isn't waited for: a reminder is never worth a ticket. */
  function remindOf(received: AnyPurchase[], { barcodes }: RootState): void {
    // An answer may have been turned down by the slice, so the reminder follows the stored
    // purchase of the same id and not the answer.
    const stored = barcodes.purchases.filter((purchase) => received.some(({ id }) => id === purchase.id));
    for (const purchase of stored.filter(isSuccessfulPurchase)) {
      reminders.schedulePurchaseNotification(purchase).catch((error) => {
        Log.error(error, 'Could not schedule the reminder of purchase {PurchaseId}', purchase.id);
      });
    }
  }

  const refreshProducts = createAppThunk('barcodes/refreshProducts', async (_, { dispatch, rejectWithValue }) => {
    try {
      return dispatch(productsReceived(await amyyon.getBarcodeProducts())).payload;
    } catch (error) {
      Log.error(error, 'Could not refresh products {ErrorMessage}', messageOf(error));
      return rejectWithValue(toPlainError(error));
    }
  });

  /** Results in the purchases that the back office has told about. */
  const refreshPurchases = createAppThunk(
    'barcodes/refreshPurchases',
    async (purchases: AnyPurchase[], { dispatch, getState }) => {
      // Taken before the questions go out. An activation that is `asked` now may reach the back
      // office after this question does, so an answer of "unactivated" proves nothing about it.
      const waiting = getState().barcodes.activations.filter(({ state }) => state !== 'asked');
      // `updatePurchase` turns a failure into undefined, so one purchase without an answer doesn't
      // cost the others theirs.
      const answers = await Promise.all(purchases.map((purchase) => updatePurchase(purchase, dispatch)));
      const received = answers.filter(notEmpty);
      dispatch(purchasesReceived(received));
      for (const { id } of received.filter(isUnactivatedPurchase)) {
        // Only a question from after the activation tells that it has never arrived.
        if (waiting.some((activation) => activation.id === id)) dispatch(activationEnded(id));
      }
      // `getState` is called again here, as the state from before the dispatch lacks the answers.
      remindOf(received, getState());
      return received;
    },
  );

  const refreshOf = (type: string, isWanted: (purchase: AnyPurchase, state: RootState) => boolean) =>
    createAppThunk(type, (_, { dispatch, getState }) => {
      // The choice is made when the thunk runs, from one state for both the list and the test.
      const state = getState();
      return dispatch(refreshPurchases(state.barcodes.purchases.filter((one) => isWanted(one, state)))).unwrap();
    });
  const refreshAllPurchases = refreshOf('barcodes/refreshAllPurchases', isNotExpiredPurchase);
  const refreshPaymentPendingPurchases = refreshOf(
    'barcodes/refreshPaymentPendingTickets',
    (purchase, state) =>
      isPendingPurchase(purchase) || barcodeSelectors.getActivation(purchase.id)(state) !== undefined,
  );

  /** Results in the purchase, also while its activation has no end yet. Only a refusal rejects. */
  const activatePurchase = createAppThunk(
    'barcodes/activateTicket',
    async (id: string, { dispatch, getState, rejectWithValue }) => {
      // A function, because polls and refreshes may replace the purchase during the waits below.
      const stored = () => getState().barcodes.purchases.find((one) => one.id === id);
      const purchase = stored();
      if (!purchase) throw new Error('Purchase not found');
      // A ticket that already runs is returned without a second request.
      if (isActivatedPurchase(purchase)) return purchase;

      // Comes before the request, so that a refresh running meanwhile finds the activation under
      // way and doesn't end it.
      dispatch(activationMoved({ id, state: 'asked' }));
      const failure = await requestActivation(purchase);
      // After a failure it may be activated all the same: this time with the answer lost, or before.
      let answer: AnyPurchase | undefined;
      // After a success there are up to three questions, with 2000 milliseconds of pauses in all.
      // After a failure there is one, at once.
      for (const pause of failure ? [0] : barcodePausesMillis) {
        if (pause > 0) await delay(pause);
        // The list is empty if the question failed, which leaves `answer` undefined. Each attempt
        // overwrites the last, so an earlier answer doesn't count after a later silence.
        [answer] = await dispatch(refreshPurchases([purchase])).unwrap();
        if (answer && isActivatedPurchase(answer)) break;
      }

      // The store may know more than `answer`: another refresh can have brought the barcode while
      // this one failed.
      const refreshed = stored() ?? purchase;
      if (isActivatedPurchase(refreshed)) {
        // Waited for, so that the barcode has had its chance to be written before success is
        // reported.
        await flush();
      } else if (failure && answer && !isUnanswered(failure)) {
        // Rejecting takes three things: the request failed, the failure was itself an answer, and
        // the back office has since told that the ticket isn't activated. The entry goes, so that
        // the traveller can try again.
        dispatch(activationEnded(id));
        return rejectWithValue(failure);
      } else if (barcodeSelectors.getActivation(id)(getState()) === 'asked') {
        // Moves on only from `asked`. If a delayed barcode has already made it `accepted`, a
        // failed request must not turn that into `unanswered`.
        dispatch(activationMoved({ id, state: failure ? 'unanswered' : 'accepted' }));
      }
      return refreshed;
    },
  );

  /** The ticket's time runs whatever storage does, and the write is tried again. */
  async function flush(): Promise<void> {
    // A failed write is logged and not passed on, so the activation still counts as a success.
    const flushing = injector.resolve(Persistor).flush('barcodes');
    await flushing.catch((error) => Log.error(error, 'An activated ticket is not in storage yet'));
  }

  const refreshScheduledPushNotifications = createAppThunk(
    'barcodes/refreshScheduledPushNotifications',
    (_, { getState }) =>
      reminders.schedulePurchaseNotifications(getState().barcodes.purchases.filter(isSuccessfulPurchase)),
  );

  const refreshAll = createAppThunk('barcodes/refreshAll', async (_, { dispatch }) => {
    // These run side by side, so the reminders go by the purchases stored at the start; `remindOf`
    // sees to those that the refresh brings.
    await Promise.all([
      dispatch(refreshProducts()),
      dispatch(refreshAllPurchases()),
      dispatch(refreshScheduledPushNotifications()),
    ]);
  });

  return {
    reducer: persistReducer(barcodePersistence, barcodeSlice.reducer),
    selectors: barcodeSelectors,
    actions: {
      addPurchases,
      refreshProducts,
      refreshAllPurchases,
      refreshPaymentPendingPurchases,
      activatePurchase,
      refreshScheduledPushNotifications,
      refreshAll,
    },
  };
}

function messageOf(error: unknown): string {
  return toPlainError(error).message;
}
