/*
 * Takes travellers through the shop while the gateway loses, delays or refuses what they ask. A
 * test sets the trouble for one path with gateway.order, lets the traveller act, and calls
 * gateway.mend to get normal answers again. The helpers at the top fill the cart, and build on one
 * another. Where the screen can't tell what the gateway did, the tests read its Payments and
 * ReservationBook.
 */
import { Payments } from '../gateway/orders/Payments';
import { ReservationBook } from '../gateway/reseller/ReservationBook';
import { products, writeProduct } from '../gateway/tickets/products';
import { acceptsConditions, activates, opensPaymentPage, settles } from './harness/shopping';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';
import { Waits } from './harness/Waits';

const minuteMillis = 60_000;

/**
 * Ends at the press that asks for the reservation and doesn't wait for the outcome, because the
 * last test makes that request fail. Use reservesPlanetarium where the visit has to be in the
 * cart.
 */
async function choosesPlanetarium(app: Traveller): Promise<void> {
  await app.open('tickets/attraction');
  await app.press('Planetarium');
  await app.page.getByTestId('Dropdown').nth(1).click();
  await app.press(/^13:30/);
  await app.page.getByTestId('continueStep1').click();
  await app.press('Plus, Volwassene');
  await app.page.getByTestId('continueStep2').click();
}

async function reservesPlanetarium(app: Traveller): Promise<void> {
  await choosesPlanetarium(app);
  await app.sees('Subtotaal');
}

/**
 * Has to start from the cart, where the button for adding other tickets is.
 */
async function addsHourTicket(app: Traveller): Promise<void> {
  await app.press('Andere tickets toevoegen');
  await app.press('Uur- en dagtickets');
  await app.press(/^1 uur reizen/);
}

test('a free ticket comes back when its answer was lost and the app was closed', async ({ app, gateway }) => {
  await app.open('tickets/travel');
  await app.press('Ik heb een actiecode');
  await app.types('eenmalig');
  await app.press('Bevestigen');
  await app.press('Doorgaan');
  await app.page.getByRole('checkbox', { name: 'Akkoord' }).check();
  gateway.order('/ticketing/Order', 'lost answer');
  await app.press('Doorgaan');
  await app.sees('nog niet beantwoord');
  await app.takesPicture('unanswered');

  // The app restarts while answers are still being lost, so it has to remember by itself that an
  // order is open.
  await app.restart('tickets/travel');
  gateway.mend();
  await app.press(/^Winkelwagen/);
  await app.sees('Je bestelling staat klaar');
  await app.takesPicture('free-after-all');
  await app.answersAlert('Je bestelling staat klaar', 'Mijn tickets');
  await activates(app);
  // One payment in the gateway shows that finding the lost answer again didn't place a second
  // order.
  expect(gateway.resolve(Payments).all).toHaveLength(1);
});

test('an order that is answered late can be paid, also after its payment page was closed', async ({ app, gateway }) => {
  const waits = new Waits(app.page);
  await waits.install();
  await reservesPlanetarium(app);
  await addsHourTicket(app);
  await acceptsConditions(app);
  gateway.order('/ticketing/Order', 'late answer');
  await app.press('Tickets betalen');
  // The order has to be under way before the minute is skipped. Otherwise the time could pass
  // before the app had begun to wait for the answer.
  await expect.poll(() => gateway.asked('/ticketing/Order').length).toBe(1);
  await waits.skip(minuteMillis);
  await app.isTold('nog niet beantwoord');
  await app.press('Annuleren');
  await app.press('Andere tickets toevoegen');
  // Goes into the cart while the earlier order is still open, and counts in the total at the end
  // of this test.
  await app.press(/^24 uur reizen/);

  gateway.mend();
  await app.sees('Je bestelling staat klaar');
  await app.takesPicture('late');
  // Listens before the press, since the payment page could open before a later listener was there.
  const opening = app.page.context().waitForEvent('page');
  await app.answersAlert('Je bestelling staat klaar', 'Tickets betalen');
  await (await opening).close();

  await app.restart('tickets/mine');
  await app.sees('Wachten op betaling');
  await app.takesPicture('to-pay');
  await settles(await opensPaymentPage(app), 'cancel');
  // The cancelling happens on another page, so the traveller returns to the app before the new
  // state is expected.
  await app.lookAwayAndBack();
  await app.sees('Niet betaald');
  await app.doesNotSee('Wachten op betaling');
  await app.takesPicture('not-paid');
  await app.press('Opnieuw kopen, Planetarium');
  await app.sees('Wanneer wil je Planetarium bezoeken?');
  await app.page.goBack();
  await app.press('Opnieuw kopen, 1 uur reizen');
  // An hour ticket costs 3,30, as the next test shows. That leaves 12,05 - 3,30 = 8,75 for what
  // the cart already held: the 24-hour ticket chosen while the order was open.
  await expect(app.page.getByTestId('cart-total')).toContainText('12,05');
});

test('what cannot be ordered is named and leaves the cart, and nothing is ordered while a visit is being removed', async ({
  app,
  gateway,
  clock,
}) => {
  const payButton = app.page.getByRole('button', { name: /^(Doorgaan|Betalen)$/ });
  const book = gateway.resolve(ReservationBook);
  await reservesPlanetarium(app);
  gateway.order('/ticketing/CancelReservation', 'late answer');
  await app.press('Verwijder uit winkelwagen');
  // While the removal is unanswered the visit may or may not still be reserved, so paying has to
  // wait.
  await expect(payButton).toBeDisabled();
  await app.takesPicture('removing');
  gateway.mend();
  await app.sees('Je winkelwagen is leeg');

  await reservesPlanetarium(app);
  await addsHourTicket(app);
  await acceptsConditions(app);
  // Index 0 is the visit that was removed above, which the book still lists; index 1 is the one
  // now in the cart. Cancelling it here, outside the app, means the app only finds out when it
  // orders.
  book.cancel(book.bookings[1]!.id);
  await app.press('Tickets betalen');
  await app.sees('Planetarium kan niet worden besteld');
  await app.takesPicture('refused');
  await app.press('Haal uit winkelwagen');
  await expect(app.page.getByTestId('cart-total')).toContainText('3,30');

  await reservesPlanetarium(app);
  await acceptsConditions(app);
  // Product 2000 is the hour ticket: it is all that the cart holds besides the visit, and the cart
  // ends up empty once both have been dropped.
  const onSale = products.filter(({ id }) => id !== '2000').map(writeProduct);
  gateway.order('/products', { status: 200, body: { Products: onSale } });
  // Sixteen minutes outlast the time that a reservation leaves for paying.
  await clock.moveOn({ minutes: 16 });
  await app.lookAwayAndBack();
  await app.isTold('Planetarium: de tijd om te betalen is voorbij.');
  await app.open('tickets/travel');
  await app.press(/^Winkelwagen/);
  await app.isTold('wordt niet meer verkocht');
  await app.sees('Je winkelwagen is leeg');
});

test('a reservation that fails can be tried again at once, and one that comes after the traveller has gone on is told there', async ({
  app,
  gateway,
}) => {
  gateway.order('/ticketing/CreateReservation', 'broken connection');
  await choosesPlanetarium(app);
  await app.isTold('Probeer opnieuw');
  await app.takesPicture('not-reserved');
  // Takes the place of the broken connection, so the second attempt does reach the gateway but its
  // answer is held back.
  gateway.order('/ticketing/CreateReservation', 'late answer');
  await app.page.getByTestId('continueStep2').click();
  // The booking exists in the gateway although the app hasn't heard of it. Going back before this
  // point could leave nothing to be told about.
  await expect.poll(() => gateway.resolve(ReservationBook).bookings.length).toBe(1);
  await app.page.goBack();
  await app.press('Uur- en dagtickets');
  gateway.mend();
  await app.sees('Planetarium ligt in je winkelwagen');
  await app.takesPicture('held');
  // Searched within the alert, because the cart's own button can also match this name.
  await app.page.getByRole('alertdialog').getByRole('button', { name: 'Winkelwagen' }).click();
  await app.sees('Subtotaal');
});
