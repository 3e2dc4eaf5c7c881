/*
 * Walks through what an account offers a traveller: cards, trips, invoices, travel-cost alerts and
 * orders. The first two tests set failures between the steps and check that the screen recovers.
 * The last one treats the account site in its frame as a stranger to the app, which may reach
 * neither the app's storage nor its token.
 */
import { openAccount } from './harness/account';
import { expect, test } from './harness/test';

// The months on screen depend on this date: the trips are expected in March 2026.
test.use({ now: '2026-03-19T20:15:00' });

test('a card is added and another removed', async ({ app, page, gateway }) => {
  await openAccount(app);
  gateway.order('/mijn-veluno/cards', { status: 503 });
  await app.press('Mijn OV-chipkaarten');
  await app.sees('Opnieuw proberen');
  // A failed load must not pass for an account without cards.
  await app.doesNotSee('nog geen');
  gateway.mend();
  await app.press('Opnieuw proberen');

  await app.press('Kaart toevoegen');
  await page.getByTestId('card-name-input').fill('Oma');
  // The number of a card that the account already has, typed with hyphens instead of spaces, to
  // show that the comparison goes by the digits.
  await page.getByTestId('card-number-input').fill('3528-0412-7790-3165');
  await app.takesPicture('add');
  await page.getByTestId('add-card').click();
  await app.sees('al ingevoerd');
  await app.press('Oké');
  await page.getByTestId('card-number-input').fill('3528111122223333');
  await page.getByTestId('add-card').click();
  await app.sees('3528 1111 2222 3333');
  await app.takesPicture('cards');

  const removeCard = async () => {
    await app.press('Verwijder kaart Sem');
    await app.press('Verwijderen');
  };
  // When the removal fails, the card has to come back or stay in the list.
  gateway.order('/mijn-veluno/cards', 'broken connection');
  await removeCard();
  await app.press('Oké');
  await app.sees('3528 0655 3048 1922');
  gateway.mend();
  // Listens before the press and is awaited before the restart, which could otherwise cut off the
  // removal.
  const removed = page.waitForResponse((response) => response.request().method() === 'DELETE');
  await removeCard();
  await removed;
  await app.restart('menu/mijn-Veluno');
  await app.press('Mijn OV-chipkaarten');
  await app.sees('3528 1111 2222 3333');
  await app.doesNotSee('3528 0655 3048 1922');
});

test('the trips of a period, an invoice and a travel-cost amount', async ({ app, page, gateway, clock }) => {
  await openAccount(app);
  await app.press('Mijn reishistorie');
  await app.sees('Kies een OV-chipkaart om je reizen te zien');
  await app.press('Selecteer je OV');
  await page.getByText('Flex Altijd Korting').click();
  const trips = page.getByTestId(/^TripView_/);
  await expect(trips.first()).toContainText('maart 2026');
  await app.takesPicture('trips');

  const monthEarlier = async () => {
    await page.getByTestId('to-date-field').click();
    await page.getByRole('spinbutton', { name: 'maand' }).press('ArrowUp');
    await app.press('Selecteren');
  };
  // One month back moves the end of the period to February, so the trips of March disappear. The
  // second step puts the end before the start, which is refused.
  await monthEarlier();
  await app.doesNotSee('maart 2026');
  await monthEarlier();
  await app.sees('De tweede datum mag niet voor de eerste liggen');
  // The one request is that of the first load: neither change of the period sent another.
  expect(gateway.asked('/mijn-veluno/product-trips')).toHaveLength(1);
  await app.press('Terug');

  await app.press('Mijn facturen');
  await app.sees('Niet gefactureerd');
  await app.takesPicture('invoices');
  await clock.moveOn({ minutes: 20 });
  // Fails the document alone; the list of invoices is already on screen and stays usable for the
  // second attempt.
  gateway.order('/mijn-veluno/invoice-pdf', { status: 503 });
  await app.press('Factuur inzien');
  await app.sees('De factuur kon niet worden opgehaald');
  await app.takesPicture('no-invoice');
  gateway.mend();
  await app.press('Factuur inzien');
  await app.sees('Factuur maart 2026');
  await expect(page.getByRole('img', { name: 'Elzenrode' })).toHaveAttribute('height');
  await app.takesPicture('invoice');
  await page.getByTestId('modal-go-back-button').click();
  await app.press('Terug');

  await app.press('Mijn reiskosten notificaties');
  await page.getByRole('switch', { name: 'Flex Basis' }).click();
  await app.sees('€ 100,00');
  await app.press('Wijzig');
  // Two separators make no amount, whereas "2,5" below is read with a decimal comma and shown as €
  // 2,50.
  await page.getByTestId('input-amount').fill('1.2.3');
  await app.sees('Ongeldig bedrag');
  await app.takesPicture('amount');
  await page.getByTestId('input-amount').fill('2,5');
  await app.press('Selecteer');
  await app.sees('€ 2,50');
  await app.sees('Met Flex Altijd Korting heb je deze maand');
  await app.takesPicture('travel-costs');
});

test('the orders are on the account site, which is kept apart from the app', async ({ app, page, clock }) => {
  // A frame locator looks the frame up anew at each use, so it still works after the webview has
  // been closed and opened again.
  const site = page.frameLocator('[data-testid=webview] iframe');
  await openAccount(app);
  await app.press('Mijn bestellingen');
  await site.getByRole('link', { name: 'Flex Basis' }).waitFor();
  await app.takesPicture('orders');
  await site.getByRole('link', { name: 'Flex Basis' }).click();
  await expect(site.getByText('410871')).toBeVisible();

  // Runs inside the frame and counts the attempts that don't throw. Zero means that local storage,
  // the database and the parent's document are all out of reach.
  const reached = await site.locator('body').evaluate(
    () =>
      [() => localStorage.length, () => indexedDB.open('any'), () => parent.document.title].filter((attempt) => {
        try {
          attempt();
          return true;
        } catch {
          return false;
        }
      }).length,
  );
  expect(reached).toBe(0);

  await app.press('Terug');
  await site.getByRole('link', { name: 'Terug naar MijnVeluno' }).click();
  await app.press('Mijn bestellingen');
  await site.getByRole('link', { name: 'Flex Basis' }).waitFor();
  // The session runs out while the site is open, so it is a click within the frame that has to
  // bring the app to say so.
  await clock.moveOn({ hours: 2 });
  await site.getByRole('link', { name: 'Flex Basis' }).click();
  await app.isTold('Uitgelogd');

  await app.press('Mijn bestellingen');
  // Waits from before the click, or a quick request would be missed.
  const elsewhere = page.waitForRequest('**/web/site/elders');
  await site
    .getByRole('link', { name: 'Flex Basis' })
    .evaluate((link) => link.setAttribute('href', '/web/site/elders'));
  await site.getByRole('link', { name: 'Flex Basis' }).click();
  expect(await (await elsewhere).allHeaders()).not.toHaveProperty('authorization');

  const posted = page.waitForRequest(
    (request) => request.method() === 'POST' && request.url().endsWith('/mijn-veluno/'),
  );
  await site.getByText('In het echt').evaluate(() => {
    parent.postMessage({ url: new URL('/web/mijn-veluno/', document.baseURI).href, form: 'x=1' }, '*');
  });
  expect(await (await posted).allHeaders()).not.toHaveProperty('authorization');
});
