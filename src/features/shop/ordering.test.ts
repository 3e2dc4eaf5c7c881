/*
 * Runs the shop's ordering from cart to barcodes, with a started app that talks to a test gateway.
 * Each test begins with a new folder and a clock that stands still, which app and gateway share
 * through luxon. The app, the gateway and the cart actions are shared variables that a restart
 * replaces, so the small helpers look them up at each call. Tests steer the gateway by telling it
 * how to answer a path, and read its books to compare both sides.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { waitFor } from '@testing-library/react-native';
import { DateTime, Settings } from 'luxon';
import { AmyyonService } from '@/features/tickets/public/amyyon/AmyyonService';
import { barcodeSelectors } from '@/features/tickets/public/store/barcodeSelectors';
import { barcodeStore } from '@/features/tickets/public/store/barcodeStore';
import { serializePurchase } from '@/features/tickets/public/store/storedPurchase';
import { moveOn } from '@/testing/moveOn';
import { startTestApp, type TestApp } from '@/testing/startTestApp';
import { Payments, totalOf } from '../../../gateway/orders/Payments';
import { ReservationBook } from '../../../gateway/reseller/ReservationBook';
import { startTestGateway, type TestGateway } from '../../../gateway/testGateway';
import { TicketLedger } from '../../../gateway/tickets/TicketLedger';
import { addActionCode } from './action-code/addActionCode';
import { multiTicketingSelectors } from './public/attractions/multiTicketingSelectors';
import { multiTicketingStore } from './public/attractions/multiTicketingStore';
import { refreshAttractions } from './public/attractions/refreshAttractions';
import { countOfBarcodes } from './public/attractions/reservation';
import { calculateTotals } from './public/cart/cartTotals';
import { shoppingCartSelectors, shoppingCartStore } from './public/cart/shoppingCartStore';
import { invoiceStore } from './public/invoice/invoiceStore';
import { Ordering } from './public/orders/Ordering';
import type { UnpaidOrder } from './public/orders/order';
import { describeError } from './public/ticketing/describeError';
import { MultiTicketingService } from './public/ticketing/MultiTicketingService';
import { reserveForCart } from './wizard/reserveForCart';

const [planetarium, saltMuseum, dyeMuseum, outOfOrder] = [11, 13, 14, 16];

let folder: string;
let gateway: TestGateway;
let app: TestApp;
let cart: ReturnType<typeof shoppingCartStore>['actions'];

// The clock is set before anything starts, so that both sides begin at 08:15. Products and
// attractions are fetched last, because the totals need the prices and reserve looks up its
// product in the store.
beforeEach(async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  const start = DateTime.fromISO('2026-03-02T08:15').toMillis();
  Settings.now = () => start;
  folder = mkdtempSync(join(tmpdir(), 'ordering-'));
  await startBoth({ keepsStorage: false });
  await app.store.dispatch(app.injector.resolve(barcodeStore).actions.refreshProducts());
  await refreshAttractions(app.injector);
});

afterEach(async () => {
  // Assigned by hand and not spied on, so restoreAllMocks would leave the clock standing still.
  Settings.now = () => Date.now();
  jest.restoreAllMocks();
  // The gateway's memory file lies in the folder, so the gateway is closed before the folder goes.
  await gateway.close();
  rmSync(folder, { recursive: true });
});

/**
 * The gateway comes first because the app is started with it. The memory file has the same path
 * throughout a test, which lets a new gateway go on where the last one stopped.
 */
async function startBoth({ keepsStorage }: { keepsStorage: boolean }) {
  const memoryFile = join(folder, 'memory.json');
  gateway = await startTestGateway({ clock: { now: () => DateTime.now() }, memoryFile });
  app = await startTestApp({ gateway, keepsStorage });
  cart = app.injector.resolve(shoppingCartStore).actions;
}

/**
 * Flushing comes first: what the old app had not yet written would be missing from the new one.
 * Objects taken from the old app or gateway, such as its actions, must be resolved again
 * afterwards.
 */
async function restartBoth() {
  await app.persistor.flush();
  await gateway.close();
  moveOn({ minutes: 1 });
  await startBoth({ keepsStorage: true });
}

/**
 * Functions and not values, as a value would keep pointing at the app from before a restart.
 */
const state = () => app.store.getState();
const items = () => shoppingCartSelectors.allItems(state());
const ordering = () => app.injector.resolve(Ordering);
/**
 * Orders what is in the cart at the moment of the call, even if the answer is awaited later.
 */
const order = () => ordering().place(items());
const enterCode = (code: string) => app.injector.resolve(addActionCode)(code);

function add(productId: string, count = 1) {
  // One dispatch for each ticket, so the cart applies its limit to each of them.
  for (let added = 0; added < count; added++) app.store.dispatch(cart.addItem(productId));
}

/** So many tickets of each type, for the first moment on offer. */
async function reserve(venueId: number, ...amounts: number[]) {
  const service = app.injector.resolve(MultiTicketingService);
  const product = multiTicketingSelectors.getProductByVenueId(venueId)(state())!;
  const [availability] = await service.getAvailability(venueId, '2026-03-02', '2026-03-03');
  const types = await service.getTicketTypes(venueId, availability!.day);
  // Types without an amount get 0: with three types, the amounts 2 and 1 become 2, 1 and 0.
  const tickets = types.map(({ id, name, price }, position) => ({ id, name, price, amount: amounts[position] ?? 0 }));
  return app.injector.resolve(reserveForCart)({ product, availability: availability!, tickets });
}

test('the cart and the payment page agree to the cent, and each kind of line finds its place', async () => {
  add('2001', 3);
  await enterCode('korting');
  await enterCode('eenmalig');
  await reserve(planetarium, 2, 1);
  // Calculated before the order, which empties the cart. Three tickets were added and each code
  // brings one more, so 5 × 875 + 2 × 1795 + 895 = 8860, and 8860 − 1125 = 7735.
  const totals = calculateTotals(items(), state().barcodes.products);
  // The second code is worth more than its ticket.
  expect(totals).toEqual({ subTotal: 5 * 875 + 2 * 1795 + 895, discount: 250 + 875, total: 7735 });

  expect(await order()).toMatchObject({ state: 'unpaid', total: totals.total });
  // The gateway adds up its own lines, so this compares two separate calculations.
  expect(totalOf(gateway.resolve(Payments).all[0]!)).toBe(totals.total);
  expect(state().barcodes.purchases.map(({ productId }) => productId)).toEqual(Array(5).fill('2001'));
  expect(multiTicketingSelectors.getPendingReservations(state())).toHaveLength(1);
  expect(state().shoppingCart.items).toEqual([]);
});

test('an order outlasts a restart of the gateway and the app at every step', async () => {
  // A function again, because the actions have to come from the app that runs after the latest
  // restart.
  const tickets = () => app.injector.resolve(barcodeStore).actions;
  add('GT2009');
  await enterCode('eenmalig');
  await reserve(planetarium, 2);
  await restartBoth();
  // Only the path is kept, since the page is visited after a restart, at the address of the new
  // gateway.
  const paymentPage = new URL(((await order()) as UnpaidOrder).paymentPage).pathname;

  await restartBoth();
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  // Stands in for the traveller who presses pay on the page. The redirect that may follow is not
  // fetched.
  await fetch(gateway.url + paymentPage, { method: 'POST', headers, body: 'choice=pay', redirect: 'manual' });

  await restartBoth();
  // The app hears of the payment only by asking, and tickets and reservations are asked after
  // separately.
  await app.store.dispatch(tickets().refreshPaymentPendingPurchases());
  await app.store.dispatch(app.injector.resolve(multiTicketingStore).actions.refreshReservations());
  const [group, single] = barcodeSelectors.unactivatedPurchases(state());

  await restartBoth();
  // Without unwrap a failed activation would come back as an action instead of failing the test.
  const activated = await app.store.dispatch(tickets().activatePurchase(group!.id)).unwrap();

  await restartBoth();
  // The gateway has restarted since the activation, so an equal answer shows that it remembered
  // it. Both are compared in the form in which they are stored.
  const again = await app.injector.resolve(AmyyonService).getUpdatedPurchase(activated);
  expect(serializePurchase(again)).toEqual(serializePurchase(activated));
  expect(barcodeSelectors.activatedPurchases(state())[0]?.tickets).toHaveLength(3);
  expect(barcodeSelectors.unactivatedPurchases(state())).toMatchObject([{ id: single!.id }]);
  expect(multiTicketingSelectors.getActiveReservations(state())[0]?.tickets[0]?.barcodes).toHaveLength(2);
  expect(await enterCode('eenmalig').catch(describeError)).toBe('This promotional code has already been used');
});

// Both contact details are in the store each time, and only the two switches differ. The name wish
// alone sends nothing, as the first row shows.
test.each([
  [false, true, {}],
  [true, false, { email: 'kim@post.example' }],
  [true, true, { email: 'kim@post.example', firstName: 'Kim' }],
])('an invoice that is wanted: %s, by name: %s, sends %j', async (isWanted, isToName, invoiceContactInfo) => {
  const { actions } = app.injector.resolve(invoiceStore);
  app.store.dispatch(actions.setInvoiceContactInfo({ email: 'kim@post.example', firstName: 'Kim' }));
  app.store.dispatch(actions.setIsInvoiceWanted(isWanted));
  app.store.dispatch(actions.setIsInvoiceToName(isToName));
  add('2000');
  await order();
  // Only the body may hold more than this. The contact info itself has to match, so a first name
  // that wasn't asked for would fail the second row.
  expect(gateway.asked('/ticketing/Order')[0]?.body).toEqual(expect.objectContaining({ invoiceContactInfo }));
});

test('an order whose answer is lost comes back as the same order, also after a restart', async () => {
  await enterCode('gratis');
  // The gateway does make the order here, and only its answer fails to arrive.
  gateway.order('/ticketing/Order', 'lost answer');
  expect(await order()).toEqual({ state: 'failed', reason: 'unanswered' });
  // A refusal for too many requests says nothing about the first attempt, so the outcome stays
  // unknown and the line stays in the cart.
  gateway.order('/ticketing/Order', { status: 429, body: { message: 'Too many requests' } });
  expect(await order()).toEqual({ state: 'failed', reason: 'unanswered' });
  expect(items()).toHaveLength(1);

  await restartBoth();
  moveOn({ minutes: 15 });
  expect(await ordering().askAgain()).toEqual([{ state: 'free' }]);
  // The same ids on both sides show that asking again fetched the tickets of the first order and
  // made no others.
  expect(state().barcodes.purchases.map(({ id }) => id)).toEqual(
    gateway.resolve(TicketLedger).tickets.map(({ id }) => id),
  );
  expect([state().shoppingCart.items, state().orders.orders]).toEqual([[], []]);
});

test('of two answers to one order only the first is told, and only what was ordered leaves the cart', async () => {
  add('2000');
  await enterCode('korting');
  gateway.order('/ticketing/Order', 'late answer');
  // Not awaited: the cart has to change while this order is still under way. It holds one plain
  // ticket and the one of the first code.
  const first = order();
  add('2000', 2);
  await enterCode('eenmalig');
  // Asks for all that is in the cart by now, which includes the lines of the first order.
  const second = order();
  await waitFor(() => expect(gateway.asked('/ticketing/Order')).toHaveLength(2));
  gateway.mend();
  const outcomes = await Promise.all([first, second]);
  // Sorted, because either of the two may be answered first.
  expect(outcomes.map((outcome) => outcome.state).sort()).toEqual(['overtaken', 'unpaid']);
  // Of the three plain tickets one was ordered, which leaves two, next to the code that was
  // entered later.
  expect(items()).toMatchObject([{ productId: '2000', count: 2 }, { actionCode: 'eenmalig' }]);
  // One plain ticket and one with a code: the second request added nothing to the first order.
  expect(gateway.resolve(TicketLedger).tickets).toHaveLength(2);
});

test('an order without an answer is given up once it could no longer be paid, or something of it is taken out', async () => {
  add('2000', 2);
  gateway.order('/ticketing/Order', 'lost answer');
  await order();
  gateway.mend();
  // Takes out one of the two tickets, so the cart no longer covers what was ordered and there is
  // nothing left to ask after.
  app.store.dispatch(cart.removeItem('2000'));
  expect(await ordering().askAgain()).toEqual([]);
  gateway.order('/ticketing/Order', 'broken connection');
  await order();
  gateway.mend();
  // The second way to give up an order: this time the cart is left alone and only the clock moves.
  moveOn({ minutes: 61 });
  expect(await ordering().askAgain()).toEqual([]);
  // One ticket was taken out of two, so the new order has a single line with a count of 1.
  expect(await order()).toMatchObject({ state: 'unpaid', lines: [{ count: 1 }] });
});

test('a refusal names its line, and a single-use code is spent by a payment only', async () => {
  add('2000');
  await enterCode('eenmalig');
  await reserve(planetarium, 1);
  // The reservation was made last, so it is the last line of the cart.
  const visit = items().at(-1)!;
  const book = gateway.resolve(ReservationBook);
  // Cancelled at the gateway only. The app still holds the line and learns of it from the refusal.
  book.cancel(book.bookings[0]!.id);
  expect(await order()).toMatchObject({ reason: 'refused', line: visit });

  // With the refused line gone the rest can be ordered, and that order holds the code until its
  // payment is settled.
  app.store.dispatch(cart.takeOut([visit]));
  await order();
  const payments = gateway.resolve(Payments);
  expect(await enterCode('eenmalig').catch(describeError)).toMatch('currently reserved');
  // A failed payment frees the code, so entering it again puts one line into the cart that the
  // order had emptied.
  payments.settle(payments.all[0]!, 'failed');
  await enterCode('eenmalig');
  expect(items()).toHaveLength(1);
});

test('a full cart reserves neither a code nor a place', async () => {
  add('2000', 21);
  expect(shoppingCartSelectors.totalItems(state())).toBe(20);
  // Both answer with a word and don't throw. The cart is full at 20, the 21st ticket having been
  // left out.
  expect([await enterCode('eenmalig'), await reserve(planetarium, 1)]).toEqual(['cartIsFull', 'cartIsFull']);
  // Looking up moments and ticket types is allowed; what may not be sent is a request that would
  // hold something for a cart without room.
  expect(gateway.requests.filter(({ path }) => /ActionCode|CreateReservation/.test(path))).toEqual([]);
});

test('a line never goes below nothing, and held lines stop counting when their time is up', async () => {
  add('2000');
  await enterCode('korting');
  await reserve(planetarium, 4);
  app.store.dispatch(cart.removeItem('2000'));
  // One too many on purpose. If the count went to −1, it would be taken off the two held lines and
  // the first total would be 1.
  app.store.dispatch(cart.removeItem('2000'));
  // The steps add up, so the cart is counted after 0, 10 and 15 minutes. The four visitors count
  // as one line, beside the one of the code. No action is dispatched in between: the selector
  // itself looks at the clock.
  const counts = [0, 10, 5].map((minutes) => {
    moveOn({ minutes });
    return shoppingCartSelectors.totalItems(state());
  });
  expect(counts).toEqual([2, 1, 0]);
});

test('paid reservations get their barcodes by ticket type, or their error, and are history the next day', async () => {
  await reserve(outOfOrder, 1);
  await reserve(planetarium, 2, 1);
  await order();
  const payments = gateway.resolve(Payments);
  payments.settle(payments.all[0]!, 'successful');
  await app.store.dispatch(app.injector.resolve(multiTicketingStore).actions.refreshReservations());

  const [paid] = multiTicketingSelectors.getActiveReservations(state());
  // Two and one barcodes as reserved, and an empty list for the type of which none was taken.
  expect(paid?.tickets.map(({ barcodes }) => barcodes?.length)).toEqual([2, 1, 0]);
  expect(multiTicketingSelectors.getPendingReservations(state())).toMatchObject([
    { errorCode: 'GLOBAL_RESELLER_MAX_RETRIES' },
  ]);

  // From 08:15 this leads to 00:15 on the next day, just past the day of the visit.
  moveOn({ hours: 16 });
  expect(multiTicketingSelectors.getExpiredPayedReservations(state())).toEqual([paid]);
  expect(multiTicketingSelectors.getExpiredWihErrorReservations(state())).toHaveLength(1);
});

test('a paid visit is asked after until it has all of its barcodes', async () => {
  const { refreshReservations } = app.injector.resolve(multiTicketingStore).actions;
  await reserve(saltMuseum, 2);
  await order();
  // Kept from before the payment, to play the answer of a slow poll further on.
  const overtaken = multiTicketingSelectors.getPendingReservations(state());
  const payments = gateway.resolve(Payments);
  payments.settle(payments.all[0]!, 'successful');
  await app.store.dispatch(refreshReservations());
  // Delivers the old answer after the newer one. The visit must not fall back to unpaid, or the
  // loop below would find no active reservation.
  app.store.dispatch(refreshReservations.fulfilled(overtaken, 'an earlier one'));

  const counts = [];
  // Counts before asking. The first poll found the visit paid but without barcodes, and the second
  // brings both.
  for (let asked = 0; asked < 3; asked++) {
    counts.push(...multiTicketingSelectors.getActiveReservations(state()).map(countOfBarcodes));
    await app.store.dispatch(refreshReservations());
  }
  expect(counts).toEqual([0, 2, 2]);
  // One poll before the loop and one in it. The other two send no request, as there is nothing
  // left to wait for.
  expect(gateway.asked('/ticketing/Reservations')).toHaveLength(2);
});

test('what a venue asks of its visitors is known while the CMS fails', async () => {
  // Read anew at the call, so that it shows the store after the failed refresh.
  const asksForName = () => multiTicketingSelectors.getProductByVenueId(dyeMuseum)(state())?.hasExtraFields;
  gateway.order('/cms', { status: 500 });
  await expect(refreshAttractions(app.injector)).rejects.toBeDefined();
  expect(asksForName()).toBe(true);
});

test('a reservation that is ordered during a poll is not lost', async () => {
  await reserve(planetarium, 1);
  await order();
  await reserve(planetarium, 2);
  // Slow enough for the order to finish while the poll, which starts first, is still waiting for
  // its answer.
  gateway.order('/ticketing/Reservations', { delayMillis: 200 });
  await Promise.all([
    app.store.dispatch(app.injector.resolve(multiTicketingStore).actions.refreshReservations()),
    order(),
  ]);
  // The poll began when there was one reservation, so its answer has to be merged into the list:
  // replacing the list would drop the second.
  expect(multiTicketingSelectors.getReservations(state())).toHaveLength(2);
});

test.each([
  ['no such code', 'This promotion code is not valid'],
  ['verlopen', 'The promotional period of this code has expired or not yet started'],
  ['storing', 'An unknown error has occurred. Please try again later.'],
])('the action code "%s" is refused in words', async (code, text) => {
  // A code that was accepted would skip the catch and give something other than the text, so the
  // test would fail.
  expect(await enterCode(code).catch(describeError)).toBe(text);
});
