/*
 * Takes tickets through their life: choosing, paying, activating, showing the barcode and
 * expiring, with the gateway failing at chosen moments. The steps that recur come from the
 * shopping helpers, and the tests steer the gateway with order and mend. They also look inside it:
 * its TicketLedger gives the text a barcode should hold, and its Payments tell how many payments
 * were really made. A payment is settled on a page of its own, after which the app has to find out
 * the result by itself.
 */
import type { Locator } from '@playwright/test';
import { Payments } from '../gateway/orders/Payments';
import { TicketLedger } from '../gateway/tickets/TicketLedger';
import { Ears } from './harness/Ears';
import { readBarcode } from './harness/readBarcode';
import { acceptsConditions, activates, opensPaymentPage, paysForCart, settles } from './harness/shopping';
import { expect, test } from './harness/test';

/**
 * An hour in milliseconds, 60 × 60 × 1000. The request stays open all that time, so the app gets
 * neither an answer nor an error.
 */
const never = { delayMillis: 3_600_000 };

/** Faster than the app can draw. */
function clicksTwiceAtOnce(button: Locator): Promise<void> {
  // Both clicks run in one task of the browser. Two clicks by Playwright would be separate round
  // trips, between which the app could disable the button.
  return button.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
}

test('a traveller buys two tickets, activates one, and shows it in a tunnel', async ({ app, gateway, clock }) => {
  const ears = await Ears.listenTo(app.page);
  await app.open('tickets/travel');
  await app.sees('Uurticket');
  await app.takesPicture('shop');
  await app.press(/^1 uur reizen/);
  await app.press('Voeg een ticket toe');
  // Two tickets of 3,30 each: one from the product, one added.
  await expect(app.page.getByTestId('cart-total')).toContainText('6,60');
  await app.takesPicture('cart');

  await app.press('Doorgaan');
  await app.page.getByLabel('E-mail voor factuur*').fill('kim@post.example');
  await app.page.getByRole('checkbox', { name: 'Zet de factuur op mijn naam' }).check();
  await app.page.getByLabel('Voornaam*').fill('Kim');
  await app.takesPicture('invoice');
  await app.page.getByRole('checkbox', { name: 'Akkoord' }).check();
  // The conditions are accepted, but a personal invoice still lacks its last name. Filling that in
  // below is what frees the button.
  await expect(app.page.getByRole('button', { name: 'Tickets betalen' })).toBeDisabled();
  await app.page.getByLabel('Achternaam*').fill('Molenaar');
  const paymentPage = await opensPaymentPage(app);

  // The system closes the app behind the browser.
  await app.restart('tickets/mine');
  await expect(app.page.getByText('In afwachting')).toHaveCount(2);
  await app.takesPicture('awaiting-payment');
  await expect(paymentPage.getByRole('row', { name: 'Totaal' })).toContainText('6,60');
  await settles(paymentPage, 'pay');
  // The payment was settled on another page, so the app can learn of it when the traveller
  // returns.
  await app.lookAwayAndBack();
  await activates(app);
  await ears.hears('Je ticket is geactiveerd');
  await app.sees('Verloopt op');

  gateway.order('', never);
  await app.restart('tickets/mine');
  await app.sees('Inactieve tickets');
  await app.takesPicture('my-tickets');
  await app.press('Toon barcode');
  const ledger = gateway.resolve(TicketLedger);
  // The expected text comes from the gateway's own ledger, so this compares what a scanner would
  // read with what was issued. Reading is repeated until the picture has been drawn.
  await expect.poll(() => readBarcode(app.page)).toBe(`QRCode ${ledger.barcodeTextOf(ledger.tickets[0]!.id)}`);
  await app.takesPicture('barcode');
  await app.press('Volgende');
  await app.sees('2 van 2');
  await app.takesPicture('to-activate');
  await app.press('Vorige');

  // One minute past the hour that the ticket is valid. The open carousel has to notice this
  // without a restart; the restart below checks that it stays so.
  await clock.moveOn({ minutes: 61 });
  await expect(app.page.getByTestId('ticket-carousel')).toContainText('Verlopen op');
  await app.takesPicture('expired');
  await app.restart('tickets/mine');
  await app.sees('Verlopen op');
  await app.doesNotSee('Toon barcode');
});

test('an order survives a double press and a blocked payment page, and its failure shows', async ({ app, gateway }) => {
  await app.open('tickets/travel');
  await clicksTwiceAtOnce(app.page.getByTestId('product_2016'));
  await expect(app.page.getByTestId('cart-total')).toContainText('5,20');
  await acceptsConditions(app);
  await app.takesPicture('conditions');
  gateway.order('/ticketing/Order', 'broken connection');
  await app.press('Tickets betalen');
  await app.isTold('Er is niets betaald');
  // The order has to get through from here on, so that the next hurdle is the blocked page alone.
  gateway.mend();

  await app.page.evaluate(() => {
    const { open } = window;
    // Returns null as a browser does when it blocks a window, and puts the real function back on
    // the first call. That way the later attempt can open the payment page.
    window.open = () => {
      window.open = open;
      return null;
    };
  });
  await clicksTwiceAtOnce(app.page.getByRole('button', { name: 'Tickets betalen' }));
  await app.sees('Je bestelling staat klaar');
  await app.press('Sluiten');
  await settles(await opensPaymentPage(app), 'fail');
  // One payment in all, after a failed order, a double press, a blocked page and a second attempt
  // to open it.
  expect(gateway.resolve(Payments).all).toHaveLength(1);

  await app.lookAwayAndBack();
  await app.sees(/^Mislukt$/);
  // The debug information opens on four clicks in quick succession.
  await app.page.getByTestId('show_debug_info').click({ clickCount: 4 });
  await app.sees('Payment status: failed');
  await app.takesPicture('debug');
});

test('an action code gives a free ticket, whose activation outlasts a closed app', async ({ app, gateway }) => {
  await app.open('tickets/travel');
  await app.press('Ik heb een actiecode');
  await app.types('gebruikt');
  await app.press('Bevestigen');
  await app.sees('Deze actiecode is al gebruikt');
  await app.takesPicture('refused-code');
  // Replaces the refused code, where typing could have added to it.
  await app.page.getByRole('textbox').fill('gratis');
  await app.press('Bevestigen');
  await expect(app.page.getByTestId('cart-total')).toContainText('Gratis');
  await app.takesPicture('free');
  await app.press('Doorgaan');
  await app.page.getByRole('checkbox', { name: 'Akkoord' }).check();
  // A free order has no payment page: this button finishes it, where a paid order has 'Tickets
  // betalen'.
  await app.press('Doorgaan');

  // Fails the barcode but not the activation, so the ticket is active while there is nothing to
  // scan yet. The gateway is mended after the restart, which leaves it to the reopened app to
  // fetch the barcode.
  gateway.order('/tickets/amyapi.GetBarcode', 'broken connection');
  await activates(app);
  await app.sees('Je ticket is geactiveerd');
  await app.takesPicture('barcode-delayed');
  await app.restart();
  gateway.mend();
  await app.open('tickets/mine');
  await app.press('Toon barcode');
  await expect.poll(() => readBarcode(app.page)).toMatch('QRCode VELUNO/2000/');
});

test('an activation without an answer says so until its barcode comes, and the ticket in view stays', async ({
  app,
  gateway,
}) => {
  await app.open('tickets/mine');
  await app.sees('Je hebt nu geen tickets');
  await app.takesPicture('none');
  await app.press('Koop een ticket');
  await app.press('Groepstickets');
  await app.sees('Groepsdagticket voor 3');
  await app.takesPicture('group');
  await app.press(/Groepsdagticket voor 3/);
  await app.press('Andere tickets toevoegen');
  await app.press('Uur- en dagtickets');
  await app.press(/^1 uur reizen/);
  await paysForCart(app);
  await app.sees('Inactieve tickets');

  // With the answer lost and the ticket information out of reach, the app can neither learn the
  // outcome nor ask for it. It must then admit that it does not know, instead of reporting success
  // or failure.
  gateway.order('/tickets/amyapi.ActivateTicket', 'lost answer');
  gateway.order('/tickets/amyapi.GetTicketInfo', 'broken connection');
  await app.press(/^Activeren, Groepsdagticket/);
  await app.press('Ticket activeren');
  await app.sees('De tijd gaat nu in');
  await app.takesPicture('question');
  await app.answersAlert('De tijd gaat nu in', 'Activeer ticket');
  await app.sees('We weten nog niet of je ticket is geactiveerd');
  await app.takesPicture('unanswered');
  await app.press('Sluiten');
  await app.press(/^Toon barcode, Groepsdagticket/);
  await app.sees('We weten nog niet of je ticket is geactiveerd');
  await app.press('Volgende');
  await app.sees('2 van 2');
  gateway.mend();
  await app.lookAwayAndBack();
  // The group ticket unfolds from one card into three, so the hour ticket moves from 2 of 2 to 3 +
  // 1 = 4 of 4. The traveller keeps looking at the same ticket although its position changed.
  await app.sees('4 van 4');
  await app.takesPicture('still-in-view');
  // A screen reader finds it too.
  await expect(app.page.getByRole('button', { name: 'Ticket activeren' })).toBeVisible();
});

test.describe('in English', () => {
  test.use({ locale: 'en-GB' });

  test('a group ticket unfolds into a barcode for each traveller', async ({ app, gateway }) => {
    await app.open('tickets/group');
    await app.sees('Group day ticket for 3');
    await app.takesPicture('group');
    await app.press(/Group day ticket for 3/);
    await paysForCart(app);
    await activates(app);

    const ledger = gateway.resolve(TicketLedger);
    // The app shows the members in order of their id, so the ids are sorted the same way. The sort
    // works on the list made by map and leaves the ledger as it is.
    const ids = ledger.tickets[0]!.members.map(({ id }) => id).sort((one, other) => one.localeCompare(other));
    for (const [position, id] of ids.entries()) {
      // The first member is in view already; the button is pressed for the second and third.
      if (position > 0) await app.press('Next');
      await app.sees(`${position + 1} of 3`);
      await expect.poll(() => readBarcode(app.page)).toBe(`QRCode ${ledger.barcodeTextOf(id)}`);
      if (position === 1) await app.takesPicture('second-of-group');
    }
  });
});
