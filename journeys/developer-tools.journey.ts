/*
 * Goes through the developer menu as a tester would: notifications, debug information, service
 * tests and the clearing of stored data. Each test opens the menu and steps in and out of its
 * screens with "Back", so the number of presses has to match the depth reached. Results are
 * checked on screen, at the gateway and on the clipboard. pressAndRestart is for the rows that
 * reload the app, after which a test has to find its way again from a fresh start.
 */
import { PushServer } from '../gateway/push/PushServer';
import { openAccount } from './harness/account';
import { paysForCart } from './harness/shopping';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

// Reading the clipboard back in the page needs this permission; without it readText is refused.
test.use({ locale: 'en-GB', permissions: ['clipboard-read', 'clipboard-write'] });

/**
 * For rows that reload the page. The wait is set up before the press, since a quick reload would
 * otherwise be over before anyone listened. With a row that does not reload, it runs until the
 * time limit.
 */
async function pressAndRestart(app: Traveller, row: string): Promise<void> {
  const restarted = app.page.waitForEvent('load');
  await app.press(row);
  await restarted;
}

test('a tester sends notifications, and copies the debug information', async ({ app, page, gateway }) => {
  await app.open();
  await app.opensDeveloperMenu();
  await app.takesPicture('menu');
  await app.press('Other');
  await app.press(/^Activate NFC/);
  await app.isTold('NFC suppression activated');
  await app.takesPicture('other');
  await app.press('Back');

  await app.press('Notifications');
  await app.takesPicture('notifications');
  await app.press('Check push notification permission');
  await app.isTold('enabled: true');
  await app.press(/^Subscribe/);
  await app.isTold('Subscribed to test_notifications.');
  // The message on screen is not enough: the push server must have the topic too, and no other.
  await expect.poll(() => gateway.resolve(PushServer).topics()).toEqual(['test_notifications']);
  await app.press('Back');

  await app.press('Debug info');
  await app.sees('test_notifications');
  await app.takesPicture('debug');
  await app.press('Copy to clipboard');
  const copied = await page.evaluate(() => navigator.clipboard.readText());
  // Lines end in \r\n, and [\s\S]* is used because a dot does not cross line breaks. The size is
  // written as height by width.
  expect(copied).toMatch(/^API_BASE_URL: http.*\r\n[\s\S]*HxB: 844 x 390\r\nFeature flag suffix: prod\r\n$/);
  // Each line closes with \r\n, so splitting leaves an empty piece at the end: fourteen lines give
  // fifteen pieces.
  expect(copied.split('\r\n')).toHaveLength(14 + 1);
  await app.press('Back');

  await app.press('Notifications');
  await app.press('Schedule ticket warning');
  await app.isTold('Scheduled in 10 seconds');
  await app.press('Trigger local notification');
  await app.press(/^Title/);
  await expect(page).toHaveURL(/planner\/disruptions/);
});

test('the service tests drive the assistant, the query cache and the stops of a tile', async ({
  app,
  page,
  gateway,
}) => {
  await app.open();
  await app.opensDeveloperMenu();
  await app.press('Test screens');
  await app.takesPicture('test-screens');

  await app.press('Vibe test');
  await app.press('Refresh vid');
  await app.sees('temp_vid');
  await app.takesPicture('vibe');
  await app.press('Log uit');
  await app.doesNotSee('temp_vid');
  await app.press('Back');

  await app.press('Query cache test');
  // A passing state, so it is checked before the success that replaces it.
  await app.sees('fetching: true');
  await app.takesPicture('query');
  await app.sees('success: true');
  await app.sees('stale: false');
  await app.press('Back');

  const path = '/travel-information/getStopsByRectangle';
  // The bodies are turned into text so that two requests for the same tile become equal strings,
  // which a Set can recognise.
  const askedTiles = () => gateway.asked(path).map(({ body }) => JSON.stringify(body));
  const stop = { stopCode: 'LV1', stopCategories: [], coordinate: { latitude: '52.09', longitude: '5.11' } };
  // Every tile gets the same single stop as its answer, so the number of stops on screen equals
  // the number of tiles: six.
  gateway.order(path, { status: 200, body: [stop] });
  await app.press('Tiled map markers test');
  await expect(page.getByTestId('tile-stop')).toHaveCount(6);
  await app.takesPicture('tiles');
  await page.getByTestId('tiled-map').press('ArrowUp');
  await app.sees('52.11x5.1');
  // Six tiles at first and three more after one move north make nine. That all nine differ shows
  // that tiles still in view are not asked for again.
  await expect.poll(askedTiles).toHaveLength(9);
  expect(new Set(askedTiles()).size).toBe(9);
});

// Builds up a favourite, an account and a ticket first, so that each way of clearing has something
// to spare and something to remove.
test('clearing the tickets leaves the favourites, and destroying all data leaves nothing', async ({ app, page }) => {
  await app.open('menu/favorites');
  await app.press('Add favorite');
  await app.findsPlace('Lindenpark');
  await page.getByTestId('add-favorite-location').click();
  await expect(page.getByTestId('favorites')).toContainText('Lindenpark');
  await openAccount(app);
  await app.open('tickets/travel');
  await app.press(/^1 hours? travel/);
  await paysForCart(app);
  await app.sees('Activate');

  await app.open('menu');
  await app.opensDeveloperMenu();
  await app.press('Test screens');
  await app.press('Barcode tickets test');
  await page.getByPlaceholder('action code').fill('KORTING');
  await app.press('valideer');
  await app.isTold('"discountAmountCents": 250');
  await app.takesPicture('barcodes');
  await app.press(/^Activate$/);
  await app.sees('Activated: yes');
  await page.getByText('Expired purchases').scrollIntoViewIfNeeded();
  await app.takesPicture('activated');
  // Two steps back lead from the barcode screen through the test screens to the developer menu.
  for (const row of ['Back', 'Back', 'Clear data']) await app.press(row);
  await app.takesPicture('clear');
  await pressAndRestart(app, 'Clear async and secure ticket storages');

  await app.open('menu/favorites');
  await app.sees('Lindenpark');
  await app.open('menu');
  await app.sees('Noor');
  for (const row of ['Developer menu', 'Test screens', 'Barcode tickets test']) await app.press(row);
  // Waits for the screen itself, so that the absent ticket is not just one that has yet to load.
  await app.sees('Expired purchases');
  await app.doesNotSee('Id: ');

  // Restarting the onboarding takes nothing away: after skipping it, the developer menu is still
  // listed and can be pressed directly.
  for (const row of ['Back', 'Back', 'Clear data', 'Restart onboarding', 'Skip', /^More, tab/]) await app.press(row);
  for (const row of ['Developer menu', 'Clear data']) await app.press(row);
  await pressAndRestart(app, 'Destroy all local data');
  await app.press('Skip');
  await app.press(/^More, tab/);
  await app.sees('Edit preferences');
  // Now the account's name and the developer menu are both gone, unlike after clearing the tickets
  // alone.
  await app.doesNotSee(/Noor|Developer menu/);
  await app.open('menu/favorites');
  await app.sees('Add favorite');
  await app.doesNotSee('Lindenpark');
});
