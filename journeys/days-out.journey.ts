/*
 * Orders tickets for attractions and a subscription, and follows them into the cart, the payment,
 * the barcodes and an outside web shop. A booking runs in steps: picks sets a day or timeslot, and
 * takes moves on, adds the tickets and continues, either to a form for contact details or straight
 * to the cart. The tests steer the gateway with order, which makes a path fail or answer
 * differently until mend restores it. Such an order has to be given before the step that should
 * meet it.
 */
import { ReservationBook } from '../gateway/reseller/ReservationBook';
import { openAccount } from './harness/account';
import { inCityCentre } from './harness/position';
import { readBarcode } from './harness/readBarcode';
import { paysForCart } from './harness/shopping';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

// A phone's screen has at least two pixels to a point, and the thin bars of Code 128 need them.
test.use({ deviceScaleFactor: 2, ...inCityCentre });

/**
 * Both dropdowns carry the same test id, so they are told apart by position: the day comes first,
 * the timeslot second. Needs the first step of a booking on screen.
 */
async function picks(app: Traveller, field: 'day' | 'timeslot', choice: RegExp) {
  await app.page
    .getByTestId('Dropdown')
    .nth(field === 'day' ? 0 : 1)
    .click();
  await app.takesPicture(field);
  await app.press(choice);
}

/**
 * Adds one ticket for each name given, so a name passed twice is pressed twice. Where it ends
 * depends on the venue: Museum De Ververij asks for contact details next, while the other venues
 * here lead to the cart.
 */
async function takes(app: Traveller, ...ticketTypes: string[]) {
  await app.page.getByTestId('continueStep1').click();
  for (const type of ticketTypes) await app.press(`Plus, ${type}`);
  await app.takesPicture('counts');
  await app.page.getByTestId('continueStep2').click();
}

test('days out are paid together with a travel ticket, and show without a connection', async ({ app, gateway }) => {
  // It tells what the museum asks of its visitors.
  const venues = '/cms/global-reseller-venue';
  gateway.order(venues, { status: 500 });
  await app.open('tickets/travel');
  // Waits until the app has really met the failure. Mending sooner could let its first request
  // succeed, and nothing would be tested. The contact form further on shows that the app asked
  // again.
  await expect.poll(() => gateway.asked(venues).length).toBeGreaterThan(0);
  gateway.mend();
  await app.press('Attractietickets');
  await app.sees('Zoutmuseum');
  await app.takesPicture('attractions');
  await app.press('Museum De Ververij');
  await picks(app, 'timeslot', /^12:30/);
  await takes(app, 'Volwassene', 'Kind');
  await app.page.getByLabel('Voornaam').fill('Kim');
  await app.page.getByLabel('Achternaam').fill('Molenaar');
  // An address whose domain has no dot must be refused while it is being filled in, before the
  // step can be completed.
  await app.page.getByTestId('emailAddress').fill('kim@post');
  await app.sees('E-mailadres is niet geldig');
  await app.takesPicture('contact');
  await app.page.getByTestId('emailAddress').fill('kim@post.example');
  await app.page.getByTestId('continueStep3').click();

  await app.press('Andere tickets toevoegen');
  await app.press('Dierenpark Hertenkamp');
  await takes(app, 'Kind');
  await app.press('Andere tickets toevoegen');
  await app.press('Zoutmuseum');
  await picks(app, 'day', /30 april/);
  await takes(app, 'Student');
  await app.press('Andere tickets toevoegen');
  await app.press('Uur- en dagtickets');
  await app.press(/^24 uur reizen/);
  // The total covers the whole cart: three bookings for days out and one travel ticket.
  await expect(app.page.getByTestId('cart-total')).toContainText('61,20');
  await app.takesPicture('cart');
  // The reservation succeeds but its barcodes are not there yet, which is different from a
  // failure: the tickets are paid and must show as waiting.
  const isNotReady = { status: 200, body: { status: 'SUCCESS', barcodes: [] } };
  gateway.order('/ticketing/Reservations', isNotReady);
  await paysForCart(app);
  await app.sees('Inactieve tickets');
  await expect(app.page.getByText('Barcode volgt')).toHaveCount(3);
  await app.takesPicture('barcodes-to-come');
  gateway.mend();
  // No step is taken between mending and this check, so the app has to ask for the barcodes again
  // by itself. The three are the days out; the travel ticket is not among them.
  await expect(app.page.getByText('Toon barcode')).toHaveCount(3);
  await app.takesPicture('my-tickets');

  gateway.order('', 'broken connection');
  // The order is that of the tickets on screen: entry 0 belongs to reservation_active_0, and so
  // on. Each has another kind of barcode, so all three ways of drawing are read back, after a
  // restart with the connection broken.
  const barcodes = ['QRCode 7310000101', 'Code128 7310000201', 'Aztec 7310000301'];
  await app.restart('tickets/mine');
  for (const [position, barcode] of barcodes.entries()) {
    await app.page.getByTestId(`reservation_active_${position}`).click();
    // Polled, because the barcode may be drawn a moment after the ticket opens.
    await expect.poll(() => readBarcode(app.page)).toBe(barcode);
    await app.takesPicture(`barcode-${position}`);
    await app.press('Sluiten');
  }
});

test('a hold outlasts a failed cancellation, and runs out in the cart', async ({ app, gateway, clock }) => {
  await app.open();
  await app.pickPlace('to', 'Planetarium');
  await app.page.getByTestId('plan-journey').click();
  await app.page.getByTestId('trip-summary-btn').first().click();
  await app.sees('Koop direct je ticket voor Planetarium');
  await app.takesPicture('offer');
  await app.press(/Koop direct je ticket/);
  await picks(app, 'timeslot', /^10:00/);
  await takes(app, 'Volwassene');
  // The last digit is left open, so any deadline from 08:30 to 08:39 will do.
  await app.sees(/Betaal vóór 08:3\d/);

  gateway.order('/ticketing/CancelReservation', { status: 500 });
  await app.press('Verwijder uit winkelwagen');
  await app.sees('De reservering is niet verwijderd');
  await app.press('OK');
  // After the failure the button must work again, or the traveller could not retry.
  await expect(app.page.getByRole('button', { name: 'Verwijder uit winkelwagen' })).toBeEnabled();
  const book = gateway.resolve(ReservationBook);
  // The booking is also looked up at the gateway's side: the hold must still stand there, not just
  // on screen. It is the only booking this test makes.
  expect(book.statusOf(book.bookings[0]!)).toBe('RESERVED');

  // Fifteen minutes carries the clock past the deadline shown in the cart. The app notices on
  // return, tells the traveller and empties the cart.
  await clock.moveOn({ minutes: 15 });
  await app.lookAwayAndBack();
  await app.isTold('Planetarium: de tijd om te betalen is voorbij.');
  await app.sees('Je winkelwagen is leeg');
  await app.takesPicture('empty');
});

test.describe('in English', () => {
  test.use({ locale: 'en-GB' });

  test('a subscription is ordered in its web shop, which leads back to the app', async ({ app }) => {
    // A frame locator is looked up anew at each use, so this one serves every time the shop is
    // opened again below.
    const shop = app.page.frameLocator('iframe');
    await openAccount(app);
    await app.open('tickets/veluno-flex');
    await app.sees('Flex Unlimited');
    await app.takesPicture('subscriptions');
    await app.press(/Flex Off-Peak Discount/);
    await app.sees('To the OVpay webshop');
    await app.takesPicture('shops');
    // This shop opens in a page of its own, unlike the other one, which appears in a frame inside
    // the app. The wait starts before the press so that the new page is not missed.
    const opening = app.page.context().waitForEvent('page');
    await app.press('To the OVpay webshop');
    await expect((await opening).getByText('€3.50')).toBeVisible();
    await (await opening).close();

    await app.press(/Flex Off-Peak Discount/);
    await app.press('To the OV-chipkaart webshop');
    await expect(shop.getByText('Logged in as')).toBeVisible();
    await shop.getByRole('link', { name: 'Apply for a new card' }).click();
    // The app stops this link and explains why, where the link to the conditions below is handed
    // over to a separate page.
    await app.sees('You can only do this directly via the website.');
    await app.press('OK');

    await app.press(/Flex Off-Peak Discount/);
    await app.press('To the OV-chipkaart webshop');
    const handingOver = app.page.context().waitForEvent('page');
    await shop.getByRole('link', { name: /conditions/i }).click();
    await expect(await handingOver).toHaveURL(/flex-conditions$/);
    await (await handingOver).close();

    await app.press(/Flex Off-Peak Discount/);
    await app.press('To the OV-chipkaart webshop');
    await shop.getByRole('button', { name: 'Order' }).click();
    await shop.getByText('Thank you').waitFor();
    await app.takesPicture('ordered');
    await shop.getByRole('link', { name: 'Back to the app' }).click();
    // The way back is complete only when the frame is gone, not merely covered.
    await expect(app.page.locator('iframe')).toHaveCount(0);
  });
});
