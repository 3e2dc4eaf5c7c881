import { notEmpty } from '@/app/lists/lists';
import { Log } from '@/app/log/Log';
import type { Injector } from '@/app/registry/Injector';
import { createAppThunk } from '@/app/store/createAppThunk';
import { Persistor } from '@/app/store/persistence/Persistor';
import { persistReducer } from '@/app/store/persistence/persistReducer';
import type { RootState } from '@/app/store/RootState';
import { toPlainError } from '@/app/store/toPlainError';
import { LocalNotificationsService } from '@/features/disruptions/public/notifications/LocalNotificationsService';
import { AmyyonService } from '../amyyon/AmyyonService';
import { isBarcodeDelayed } from '../amyyon/BarcodeDelayedError';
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

/** The operator's barcode tickets: what is on sale, and every purchase made on this device. */
export function barcodeStore(injector: Injector) {
  const amyyon = injector.resolve(AmyyonService);
  const reminders = injector.resolve(LocalNotificationsService);
  const { addPurchases, productsReceived, purchasesReceived } = barcodeSlice.actions;

  /** By purchase id, the activations that brought no barcode though the ticket's time runs, or may run. */
  const unfinished = new Map<string, 'accepted' | 'unanswered'>();
  const awaitsBarcode = (purchase: AnyPurchase) => unfinished.has(purchase.id) && isUnactivatedPurchase(purchase);

  async function updatePurchase(purchase: AnyPurchase): Promise<AnyPurchase | undefined> {
    Log.debug('Updating purchase {PurchaseId}', purchase.id);
    try {
      return await amyyon.getUpdatedPurchase(purchase);
    } catch (error) {
      Log.error(error, 'Could not update purchase {PurchaseId}: {ErrorMessage}', purchase.id, messageOf(error));
      return undefined;
    }
  }

  /** Goes by what is stored, and isn't waited for: a reminder is never worth a ticket. */
  function remindOf(received: AnyPurchase[], { barcodes }: RootState): void {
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

  const refreshPurchases = createAppThunk(
    'barcodes/refreshPurchases',
    async (purchases: AnyPurchase[], { dispatch, getState }) => {
      const results = await Promise.all(purchases.map(updatePurchase));
      const received = results.filter(notEmpty);
      dispatch(purchasesReceived(received));
      remindOf(received, getState());
      return purchases.map((purchase, position) => results[position] ?? purchase);
    },
  );

  const refreshOf = (type: string, isWanted: (purchase: AnyPurchase) => boolean) =>
    createAppThunk(type, (_, { dispatch, getState }) =>
      dispatch(refreshPurchases(getState().barcodes.purchases.filter(isWanted))).unwrap(),
    );
  const refreshAllPurchases = refreshOf('barcodes/refreshAllPurchases', isNotExpiredPurchase);
  const refreshPaymentPendingPurchases = refreshOf(
    'barcodes/refreshPaymentPendingTickets',
    (purchase) => isPendingPurchase(purchase) || awaitsBarcode(purchase),
  );

  const activatePurchase = createAppThunk(
    'barcodes/activateTicket',
    async (id: string, { dispatch, getState, rejectWithValue }) => {
      const stored = () => getState().barcodes.purchases.find((one) => one.id === id);
      const purchase = stored();
      if (!purchase) throw new Error('Purchase not found');
      if (isActivatedPurchase(purchase)) return purchase;

      try {
        const activated = await (unfinished.get(id) === 'accepted'
          ? amyyon.getActivatedPurchase(purchase)
          : amyyon.activatePurchase(purchase));
        dispatch(purchasesReceived([activated]));
        remindOf([activated], getState());
        await flush();
        return activated;
      } catch (error) {
        const refreshed = stored();
        if (refreshed && isActivatedPurchase(refreshed)) return refreshed;

        const failure = toPlainError(error);
        if (isBarcodeDelayed(failure)) unfinished.set(id, 'accepted');
        else if (!failure.resultCode) unfinished.set(id, 'unanswered');
        Log.error(error, 'Could not activate purchase {PurchaseId}: {ErrorMessage}', id, failure.message);
        return rejectWithValue(failure);
      }
    },
  );

  /** The ticket's time runs whatever storage does, and the write is tried again. */
  async function flush(): Promise<void> {
    const flushing = injector.resolve(Persistor).flush('barcodes');
    await flushing.catch((error) => Log.error(error, 'An activated ticket is not in storage yet'));
  }

  const refreshScheduledPushNotifications = createAppThunk(
    'barcodes/refreshScheduledPushNotifications',
    (_, { getState }) =>
      reminders.schedulePurchaseNotifications(getState().barcodes.purchases.filter(isSuccessfulPurchase)),
  );

  const refreshAll = createAppThunk('barcodes/refreshAll', async (_, { dispatch }) => {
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
