/*
 * Drives the barcode store through a real test app and a test gateway that stands in for the back
 * office, so that payments, activations, lost answers and restarts go through the same code as in
 * use. Each test buys tickets through `buy`, disturbs the gateway or the clock, and then reads the
 * outcome from the store's selectors. App and gateway share one frozen Luxon clock, so dates come
 * out exactly and time passes just when a test says so. The setup loads the products before
 * anything is bought, because a purchase takes its product from the list in the store.
 */
import { DateTime, Settings } from 'luxon';
import { LocalNotificationsService } from '@/features/disruptions/public/notifications/LocalNotificationsService';
import { moveOn } from '@/testing/moveOn';
import { startTestApp, type TestApp } from '@/testing/startTestApp';
import { Payments } from '../../../../../gateway/orders/Payments';
import { startTestGateway, type TestGateway } from '../../../../../gateway/testGateway';
import { TicketLedger } from '../../../../../gateway/tickets/TicketLedger';
import { AmyyonApi } from '../amyyon/AmyyonApi';
import { barcodeSelectors } from './barcodeSelectors';
import { barcodeStore } from './barcodeStore';

/**
 * The paths by which the tests give the gateway another answer, or look up what it was asked.
 */
const ticketInfo = '/tickets/amyapi.GetTicketInfo';
const activation = '/tickets/amyapi.ActivateTicket';

let gateway: TestGateway;
let app: TestApp;
let actions: ReturnType<typeof barcodeStore>['actions'];

beforeEach(async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  // Without an offset this is local time; the expiry of `+01:00` expected below holds in a zone
  // that is one hour ahead of UTC in March.
  const start = DateTime.fromISO('2026-03-02T08:15').toMillis();
  Settings.now = () => start;
  gateway = await startTestGateway({ clock: { now: () => DateTime.now() } });
  app = await startTestApp({ gateway });
  ({ actions } = app.injector.resolve(barcodeStore));
  await app.store.dispatch(actions.refreshProducts());
});

afterEach(async () => {
  // `Settings` is global to Luxon and was changed by plain assignment, which `restoreAllMocks`
  // doesn't undo.
  Settings.now = () => Date.now();
  jest.restoreAllMocks();
  await gateway.close();
});

/** Orders one ticket, and has its payment end this way. */
async function buy(productId: string, outcome?: 'successful' | 'failed') {
  // The order matters: the ticket is sold against an open payment and put in the store as pending,
  // and only then is the payment settled, so that the refresh is what brings the outcome. Without
  // an outcome the purchase stays pending.
  const payments = gateway.resolve(Payments);
  const payment = payments.open([{ description: { nl: '', en: '' }, cents: 1 }], { successful: '', failed: '' });
  const { id } = gateway.resolve(TicketLedger).sell(productId, payment.id);
  app.store.dispatch(actions.addPurchases([{ ticketId: id, productId }]));
  if (outcome) payments.settle(payment, outcome);
  await app.store.dispatch(actions.refreshPaymentPendingPurchases());
  return id;
}

/** The section of My Tickets in which a purchase stands. */
function listOf(id: string) {
  const lists = ['ordered', 'unactivated', 'activated', 'history'] as const;
  // The selector's name is built from the list's name, as `historyPurchases` from `history`. A
  // purchase that stands in none of the four gives undefined.
  return lists.find((list) => barcodeSelectors[`${list}Purchases`](app.store.getState()).some((one) => one.id === id));
}

const stateOf = (id: string) => barcodeSelectors.getActivation(id)(app.store.getState());

test('purchases move through the lists with their payment, their activation and the time', async () => {
  const [failed, unused, used] = [
    await buy('2000', 'failed'),
    await buy('2001', 'successful'),
    await buy('2000', 'successful'),
  ];
  // Read anew at each call, since the same purchases change lists by the clock alone, without a
  // dispatch.
  const lists = () => [failed, unused, used].map((id) => listOf(id));
  await app.store.dispatch(actions.activatePurchase(used));
  expect(lists()).toEqual(['ordered', 'unactivated', 'activated']);

  // The steps add up: after 1 hour the used ticket has run out, after 7 days and 1 hour the failed
  // payment is no longer listed at all, and after 30 days and 1 hour the unused ticket has become
  // history too.
  moveOn({ hours: 1 });
  expect(lists()).toEqual(['ordered', 'unactivated', 'history']);
  moveOn({ days: 7 });
  expect(lists()).toEqual([undefined, 'unactivated', 'history']);
  moveOn({ days: 23 });
  expect(lists()).toEqual([undefined, 'history', 'history']);
});

test('an activated group is in storage, with a barcode each, by the time that it is reported', async () => {
  const id = await buy('GT2009', 'successful');
  await app.store.dispatch(actions.activatePurchase(id));

  // Nothing is flushed by the test itself, so the new app finds the purchase only if
  // `activatePurchase` had it written before it resolved.
  const restarted = await startTestApp({ keepsStorage: true });
  const [purchase] = barcodeSelectors.activatedPurchases(restarted.store.getState());
  expect(purchase?.expiresOn.toISO()).toBe('2026-03-03T08:15:00.000+01:00');
  // A set drops duplicates, so a size of 3 means three different barcodes.
  expect(new Set(purchase?.tickets.map(({ barcode }) => barcode)).size).toBe(3);
});

test('a poll without news changes nothing, and asks nothing once all is paid', async () => {
  await buy('2000', 'successful');
  // Empties the log of what `buy` asked, so that only the poll below counts.
  gateway.requests.length = 0;
  await app.store.dispatch(actions.refreshPaymentPendingPurchases());
  expect(gateway.asked(ticketInfo)).toEqual([]);

  // This one stays unpaid, so that the refresh really has an answer to compare. `toBe` then
  // demands the very same state object: an equal copy would make views draw and storage write
  // again.
  await buy('2000');
  const before = app.store.getState().barcodes;
  await app.store.dispatch(actions.refreshAllPurchases());
  await app.store.dispatch(actions.refreshProducts());
  expect(app.store.getState().barcodes).toBe(before);
});

test('a payment for a ticket that the back office no longer knows has failed after a day', async () => {
  // Goes straight into the store and never through the ledger, so the gateway doesn't know this
  // ticket.
  app.store.dispatch(actions.addPurchases([{ ticketId: '0a1b2c3d-4e5f-4a6b-8c7d-9e0f1a2b3c4d', productId: '2000' }]));
  const statuses = () =>
    barcodeSelectors.orderedPurchases(app.store.getState()).map(({ paymentStatus }) => paymentStatus);
  // The two checks stand at 23 and 25 hours after the order, on either side of the day.
  moveOn({ hours: 23 });
  await app.store.dispatch(actions.refreshPaymentPendingPurchases());
  expect(statuses()).toEqual(['pending']);
  moveOn({ hours: 2 });
  await app.store.dispatch(actions.refreshPaymentPendingPurchases());
  expect(statuses()).toEqual(['failed']);
});

test('no failing reminder withholds a ticket', async () => {
  const reminders = app.injector.resolve(LocalNotificationsService);
  const schedule = jest.spyOn(reminders, 'schedulePurchaseNotification').mockRejectedValue(new Error('No'));
  const id = await buy('2000', 'successful');
  await app.store.dispatch(actions.activatePurchase(id)).unwrap();
  expect(listOf(id)).toBe('activated');
  // Once when the payment came in during `buy`, and once when the activation did.
  expect(schedule).toHaveBeenCalledTimes(2);
});

test('an answer that was overtaken by an activation takes nothing back', async () => {
  const id = await buy('2000', 'successful');
  const api = app.injector.resolve(AmyyonApi);
  // Fetched before the activation, so it still tells of an unactivated ticket.
  const stale = await api.getTicketInfo(id);
  let answer = (_: typeof stale) => {};
  // Holds back just the first question, that of the refresh; the one that follows the activation
  // gets a real answer. A promise runs its executor at once, so `answer` can already resolve it
  // when the refresh starts.
  jest.spyOn(api, 'getTicketInfo').mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );

  const refresh = app.store.dispatch(actions.refreshAllPurchases());
  await app.store.dispatch(actions.activatePurchase(id));
  answer(stale);
  await refresh;
  expect(listOf(id)).toBe('activated');
});

test.each([
  ['a payment that is taken back', { paymentStatus: 'failed' }],
  ['a start that has moved', { validityStart: '2026-03-01T08:15:00+01:00' }],
  ['another service number', { serviceId: '1' }],
  ['an empty group', { GroupTicket: 'g', Tickets: [] }],
])('%s leaves the stored purchase as it is', async (_, change) => {
  const id = await buy('2000', 'successful');
  const before = app.store.getState().barcodes;
  // A sound answer with one thing changed, so that nothing but that change can be the reason for
  // leaving the purchase alone.
  gateway.order(ticketInfo, { status: 200, body: { ...gateway.resolve(TicketLedger).infoOf(id), ...change } });
  await app.store.dispatch(actions.refreshAllPurchases());
  expect(app.store.getState().barcodes).toBe(before);
});

describe('an activation', () => {
  test('that is refused fails with the reason', async () => {
    const id = await buy('2000', 'successful');
    // The gateway answers with status 200, so the refusal lies in the result code. The ticket info
    // asked for afterwards still says unactivated, which makes the failure final.
    gateway.order(activation, { status: 200, body: { Resultcode: 8112, ResultDescription: 'Too late' } });
    const failure = { resultCode: 8112, message: 'Too late' };
    await expect(app.store.dispatch(actions.activatePurchase(id)).unwrap()).rejects.toMatchObject(failure);
    expect(listOf(id)).toBe('unactivated');
  });

  test('whose answer got lost succeeds all the same', async () => {
    const id = await buy('2000', 'successful');
    // The back office has activated the ticket, though the app's own request will break. The
    // question after the failure finds that out.
    gateway.resolve(TicketLedger).activate(id);
    gateway.order(activation, 'broken connection');
    await app.store.dispatch(actions.activatePurchase(id)).unwrap();
    expect(listOf(id)).toBe('activated');
  });

  test('that was accepted just before the tunnel is found after it, also when the app was closed', async () => {
    const id = await buy('2000', 'successful');
    // Neither the activation nor the question after it gets an answer, so the purchase can only be
    // kept as `unanswered`. The flush below puts that in storage for the next start.
    gateway.order(activation, 'lost answer');
    gateway.order(ticketInfo, 'broken connection');
    await app.store.dispatch(actions.activatePurchase(id)).unwrap();
    await app.persistor.flush();

    app = await startTestApp({ gateway, keepsStorage: true });
    ({ actions } = app.injector.resolve(barcodeStore));
    // The connection is still broken at this first poll, and no answer must not be taken for a no.
    await app.store.dispatch(actions.refreshPaymentPendingPurchases());
    expect(stateOf(id)).toBe('unanswered');
    gateway.mend();
    await app.store.dispatch(actions.refreshPaymentPendingPurchases());
    expect([listOf(id), stateOf(id)]).toEqual(['activated', undefined]);
  });

  test('that never arrived can be tried again once the back office has said so', async () => {
    const id = await buy('2000', 'successful');
    gateway.order(activation, 'broken connection');
    await app.store.dispatch(actions.activatePurchase(id)).unwrap();
    // The question right after the failure did get an answer, but it doesn't end the activation,
    // which was still `asked` when that question went out. The next poll starts from `unanswered`
    // and may end it.
    expect(stateOf(id)).toBe('unanswered');
    await app.store.dispatch(actions.refreshPaymentPendingPurchases());
    expect([listOf(id), stateOf(id)]).toEqual(['unactivated', undefined]);
  });

  test('is not called failed once a refresh has brought its barcode', async () => {
    const id = await buy('2000', 'successful');
    // Within the request, a refresh stores the barcode, and then all ticket calls break and the
    // request fails. The later question brings nothing, so success can only come from reading the
    // store again.
    jest.spyOn(app.injector.resolve(AmyyonApi), 'activateTicket').mockImplementation(async () => {
      gateway.resolve(TicketLedger).activate(id);
      await app.store.dispatch(actions.refreshAllPurchases());
      gateway.order('/tickets', 'broken connection');
      throw new Error('Network request failed');
    });
    await expect(app.store.dispatch(actions.activatePurchase(id)).unwrap()).resolves.toMatchObject({ id });
  });

  test('whose barcode stays away is not called failed, and the next poll brings it', async () => {
    const id = await buy('2000', 'successful');
    gateway.order('/tickets/amyapi.GetBarcode', { status: 500 });
    await app.store.dispatch(actions.activatePurchase(id)).unwrap();
    // The request itself succeeded, so what is missing is the barcode and not the activation.
    expect(stateOf(id)).toBe('accepted');

    gateway.mend();
    await app.store.dispatch(actions.refreshPaymentPendingPurchases());
    expect(listOf(id)).toBe('activated');
  });
});
