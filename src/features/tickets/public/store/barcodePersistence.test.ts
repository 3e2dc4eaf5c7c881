/*
 * Tests how stored tickets survive a start of the app, from old versions as well as from damaged
 * or unreadable records. Each test writes a record straight into the encrypted storage, starts the
 * app on it and looks at the purchases through the selectors or the store. Two of them also buy a
 * ticket and flush, to see what is written back. The crash reporter is mocked, so that its reports
 * can be read.
 */
import { waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { notifyCrashReporter } from '@/platform/crash-reporter/crashReporter';
import { encryptedStorage } from '@/platform/storage/encryptedStorage';
import { startTestApp } from '@/testing/startTestApp';
import { barcodeSelectors } from './barcodeSelectors';
import { barcodeStore } from './barcodeStore';

jest.mock('@/platform/crash-reporter/crashReporter');

/**
 * The prefix `persist:` and the `key` of `barcodePersistence`; with another name the app would
 * start without the record.
 */
const name = 'persist:@veluno-redux/barcode';
const now = DateTime.now().toISO();
const barcode = 'data:image/png;base64,c2VjcmV0';
/**
 * As it is stored: the validity is still ISO text, not a `Duration`.
 */
const product = { id: '2000', displayName: 'Hour', description: 'Hour', validity: 'PT1H', priceEuroCents: 330 };
const pending = (id: string) => ({ id, paymentStatus: 'pending', productId: '2000', product, purchaseDate: now });

async function startFrom(version: number, state: object) {
  // The version in `_persist` decides which migrations the record goes through.
  await encryptedStorage.setItem(name, JSON.stringify({ ...state, _persist: { version } }));
  const app = await startTestApp({ keepsStorage: true });
  return { ...app, purchases: () => barcodeSelectors.allPurchases(app.store.getState()) };
}

// The tests share one storage key, so what an earlier test left must go first. The console is
// silenced because the migration warns on purpose.
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
  await encryptedStorage.clear();
});

// Ticket a has only the id of a product and must find the price of 330 in the list. Ticket d lacks
// a barcode and turns pending; e lacks a type and drops out, so four of the five remain.
test('the flat tickets of version 1 become purchases, and one that cannot is reported without its barcode', async () => {
  const paid = { paymentStatus: 'successful', product, serviceId: '7' };
  const { purchases } = await startFrom(1, {
    products: [product],
    tickets: [
      { id: 'a', type: 'ordered', paymentStatus: 'failed', product: { id: '2000' }, productId: '2000' },
      { ...paid, id: 'b', type: 'purchased', purchaseDate: now, activateBefore: now },
      { ...paid, id: 'c', type: 'activated', validFrom: now, expiresOn: now, barcode },
      { ...paid, id: 'd', type: 'activated', validFrom: now, expiresOn: now },
      { ...paid, id: 'e', barcode },
    ],
  });

  expect(purchases()).toMatchObject([
    { id: 'a', paymentStatus: 'failed', product: { priceEuroCents: 330 } },
    { id: 'b', activationStatus: 'unactivated' },
    { id: 'c', activationStatus: 'activated', tickets: [{ id: 'c', barcode }] },
    { id: 'd', paymentStatus: 'pending' },
  ]);
  // Only e makes the migration throw. It carries the barcode, so its report shows whether the
  // masking works.
  const report = String(jest.mocked(notifyCrashReporter).mock.lastCall?.[0]);
  expect(report).toContain('Missing required field in ticket');
  expect(report).not.toContain('c2VjcmV0');
});

test('a purchase of version 2 gets a date', async () => {
  const { purchases } = await startFrom(2, { products: [], purchases: [{ ...pending('a'), purchaseDate: undefined }] });
  // The record had no date at all, so a valid one can only have been filled in while restoring.
  expect(purchases()[0]?.purchaseDate.isValid).toBe(true);
});

// Purchase b has an unknown payment status and the third entry is `null`; neither may take a down
// with it.
test('a purchase that cannot be read costs no other, and is written back as it was', async () => {
  const strange = { ...pending('b'), paymentStatus: 'refunded' };
  const app = await startFrom(3, { products: [], purchases: [pending('a'), strange, null] });
  // The new purchase changes the list, so that the flush has to write it again, with the
  // unreadable one included.
  app.store.dispatch(app.injector.resolve(barcodeStore).actions.addPurchases([{ ticketId: 'c', productId: '2000' }]));
  await app.persistor.flush('barcodes');

  expect(app.purchases().map(({ id }) => id)).toEqual(['a', 'c']);
  expect(JSON.parse((await encryptedStorage.getItem(name))!).purchases).toContainEqual(strange);
});

// Version 4 is above the 3 that the app knows, so the record is put aside under a key of its own
// and the app starts with no purchases.
test('the tickets of a record that was kept aside join those bought since, once it can be read', async () => {
  const record = { products: [], purchases: [pending('old')] };
  const { store, injector, persistor } = await startFrom(4, record);
  store.dispatch(injector.resolve(barcodeStore).actions.addPurchases([{ ticketId: 'new', productId: '2000' }]));
  await persistor.flush('barcodes');

  const keptAside = (await encryptedStorage.getAllKeys()).find((key) => key.startsWith(`${name}#`))!;
  // The same contents under version 3 can be read, which stands for an app that has caught up with
  // the record.
  await encryptedStorage.setItem(keptAside, JSON.stringify({ ...record, _persist: { version: 3 } }));
  const restarted = await startTestApp({ keepsStorage: true });
  // The old purchase may join after the start, hence the wait. It comes behind the new one, as the
  // missing entries are added at the end.
  await waitFor(() =>
    expect(restarted.store.getState().barcodes.purchases).toMatchObject([{ id: 'new' }, { id: 'old' }]),
  );
});

// Without a product the ticket holds for 7 days from now, and the selector fills in a substitute
// product so that views have one to read.
test('an activated ticket without a product still has a barcode to show', async () => {
  const _tickets = [{ id: 'a', serviceId: '7', validFrom: now, barcode }];
  const activated = { ...pending('a'), paymentStatus: 'successful', activationStatus: 'activated', _tickets };
  const { store } = await startFrom(3, { products: [], purchases: [{ ...activated, product: undefined }] });
  const ticket = barcodeSelectors.getPurchaseOrActivatedTicket('a')(store.getState());
  expect(ticket).toMatchObject({ barcode, product: { id: 'missingProduct' } });
});
