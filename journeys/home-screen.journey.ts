/*
 * Tries the home screen with widgets being chosen, used and reordered, and with offers, a running
 * ticket and a notice around them. Stored records decide which widgets stand there at the start,
 * the gateway fails or delays single paths on command, and the clock is moved to make departures
 * pass. Positions are measured after something visible has been awaited, and values that change by
 * themselves are polled. Groups with a `test.use` of their own differ in records, language or
 * time, so a change there reaches the tests of that group alone.
 */
import type { Page } from '@playwright/test';
import { widgetNames } from '@/features/dashboard/public/widgetNames';
import { dailyTraveller } from './harness/dailyTraveller';
import { inCityCentre } from './harness/position';
import { readBarcode } from './harness/readBarcode';
import { activates, paysForCart } from './harness/shopping';
import { raiseSheet } from './harness/stops';
import { expect, test } from './harness/test';

const headingsOf = (page: Page) => page.getByTestId('dashboard-screen').getByRole('heading');

test('all widgets are switched on and reordered, and stand so after a restart', async ({ app, page }) => {
  await app.open();
  await app.press('Widgets toevoegen');
  await app.sees('Nog geen widgets toegevoegd');
  await app.takesPicture('no widgets');
  // A double press must add the widget once and leave it there: the second click mustn't take it
  // away again.
  await page.getByTestId('unused-widget-route').dblclick();
  await expect(page.getByTestId('used-widget-route')).toBeVisible();
  // The route widget was added above and is first in the names, so the loop starts at the second.
  for (const name of widgetNames.slice(1)) await page.getByTestId(`unused-widget-${name}`).click();
  await app.sees('Geen widgets om toe te voegen');
  await page.getByTestId('used-widget-ferry-drag').press('ArrowUp');
  // Up from the last place, the ferry now stands fourth of five. The headings after the restart
  // confirm it: the nearby stops come after the ferries.
  await expect(page.getByTestId('used-widget-ferry-drag')).toHaveAttribute('aria-valuetext', /4.*5/);
  await app.takesPicture('all widgets');

  await app.restart();
  await expect(headingsOf(page)).toHaveText([
    'Heel Lindervoort binnen bereik',
    'Favoriete routes',
    'Saldochecker',
    'Favoriete haltes',
    'Veerponten',
    'Haltes in de buurt',
  ]);
  await page.getByTestId('halte').scrollIntoViewIfNeeded();
  await app.takesPicture('nothing chosen yet');

  await app.restart('menu/widgets');
  await page.getByTestId('used-widget-route').click();
  await expect(page.getByTestId('unused-widget-route')).toBeVisible();
});

test.describe(() => {
  test.use({
    stored: dailyTraveller(widgetNames),
    ...inCityCentre,
  });

  // Only the question for journeys fails. The balance, the favourite stops and the nearby stops
  // have to appear all the same, before the connection is mended.
  test('a saved route fails alone, recovers, turns round and opens its journey', async ({
    app,
    page,
    gateway,
    clock,
  }) => {
    const journeys = page.getByTestId('journey-button');
    gateway.order('/travel-information/getJourneys', 'broken connection');
    await app.open();
    await expect(page.getByTestId('route').getByRole('alert')).toBeVisible();
    await app.sees('Jouw saldo');
    await expect(page.getByTestId('widget_favorites').getByTestId('next-departure')).toHaveCount(3);
    await expect(page.getByTestId(/^nearby-stop-/).first()).toBeVisible();
    await app.takesPicture('route failed');

    gateway.mend();
    await app.press('Ververs');
    await expect(journeys).toHaveCount(3);
    await app.takesPicture('route');
    // A journey's text begins with its departure time, so its first five characters, such as
    // "08:17", serve to recognise it later.
    const nextDeparture = (await journeys.first().innerText()).slice(0, 5);
    await clock.moveOn({ minutes: 5 });
    // Once five minutes have passed that departure must be gone, and another has to fill its
    // place, because the count returns to three.
    await expect(journeys.filter({ hasText: new RegExp(`^${nextDeparture}`) })).toHaveCount(0);
    await expect(journeys).toHaveCount(3);
    await page.getByTestId('halte').scrollIntoViewIfNeeded();
    await app.takesPicture('stops');
    await page.getByTestId('navigate-to-widgets').scrollIntoViewIfNeeded();
    await app.takesPicture('ferry');

    await page.getByTestId('invert-button').click();
    await clock.moveOn({ hours: 3 });
    // The journey began at 08:15 and has moved on by five minutes and three hours, so it is about
    // 11:20 and departures should begin with "11:". One look away may come too early for the new
    // answer. The short timeout makes a round give up after two seconds, and the whole round is
    // then repeated.
    await expect(async () => {
      await app.lookAwayAndBack();
      await expect(journeys.first()).toContainText(/^11:/, { timeout: 2000 });
    }).toPass();
    await journeys.first().click();
    await app.sees('Reisdetails');

    await raiseSheet(app);
    await app.press('Bekijk OV-chipkaart saldo');
    // The balance has to open on top of the journey, without leaving it. That is why the way back
    // further down is still a single step to the home screen.
    await expect(page.getByTestId('ov-chip-balance-modal')).toContainText('3528 0412 7790 3165');
    await page.getByTestId('close-balance-modal').hover();
    await app.takesPicture('balance in a journey');
    await page.getByTestId('close-balance-modal').click();

    await page.goBack();
    await page.getByTestId('header-button').click({ position: { x: 20, y: 20 } });
    await app.seesJourneys();
    await expect(page.getByTestId('route-location-to').filter({ visible: true })).toContainText('Lindenpark');
  });
});

test.describe(() => {
  test.use({
    now: '2026-03-02T08:16:00',
    locale: 'en-GB',
    stored: { widgets: { widgets: ['ferry', 'saldochecker'], _persist: { version: 1 } } },
  });

  test('a chosen ferry counts down and gives way to the next', async ({ app, page, clock }) => {
    const countdowns = page.getByTestId('ferry-countdown');
    // Turns a countdown into seconds, so that two can be compared: "12:30" gives 12 * 60 + 30 =
    // 750. The index chooses between the coming departure and the one after it.
    const secondsLeft = async (index: number) => {
      const [minutes, seconds] = (await countdowns.nth(index).innerText()).split(':').map(Number);
      return minutes! * 60 + seconds!;
    };
    await app.open();
    await app.press('Select a line or departure point');
    await page.getByRole('checkbox', { name: 'Veer Touwbaan' }).click();
    const [first, second] = [await secondsLeft(0), await secondsLeft(1)];
    await expect.poll(() => secondsLeft(0)).toBeLessThan(first);
    await app.takesPicture('ferry');

    // Ten seconds more than the countdown brings the clock past the first departure. With 240 and
    // 840 seconds left at the start, the next boat is then 590 seconds away, which is less than
    // 840 - 240 = 600. A countdown that stood still at zero would fail the first check, and one
    // that restarted too high the second.
    await clock.moveOn({ seconds: first + 10 });
    await app.lookAwayAndBack();
    await expect.poll(() => secondsLeft(0)).toBeGreaterThan(0);
    await expect.poll(() => secondsLeft(0)).toBeLessThan(second - first);

    await page.getByTestId('ferry').getByTestId('open-widget-settings').click();
    await app.press(/^Line$/);
    await page.getByRole('checkbox', { name: /Veer Zeilmakers.*Veer Kaapstander/ }).click();
    const board = page.getByTestId('first-next-departure');
    await expect(board).toContainText(/Veer Zeilmakers\s*to Veer Kaapstander/i);
    await app.press(/^Switch$/);
    // Switching swaps the two ends of the same line, so both names have to come back in the other
    // order.
    await expect(board).toContainText(/Veer Kaapstander\s*to Veer Zeilmakers/i);
    await app.takesPicture('line');
  });

  test('an unknown card has no balance, and a known one has', async ({ app, page }) => {
    // Links a card from the home screen and returns there, so that it can be called twice in a
    // row. It waits for a status message before going back, or the form might be left before it
    // has reacted.
    async function link(cardNumber: string) {
      await app.press('Link OV-chipkaart');
      await page.getByTestId('OVChipCardInputField').getByRole('textbox').fill(cardNumber);
      await app.press('Save');
      await page.getByRole('status').waitFor();
      await page.goBack();
    }
    await app.open();
    await link('3528041277900000');
    await app.sees('No information was found');
    await link('3528041277903165');
    // The amount and the date are read as one text without a space between them, as in "€12.34Last
    // updated: yesterday".
    await expect(page.getByTestId('ov-chip-balance')).toContainText(/€\d+\.\d\dLast updated: yesterday/);
  });
});

test.describe(() => {
  test.use({ stored: dailyTraveller(['route']) });

  test('offers that arrive late move nothing that is in view, until one comes back', async ({ app, page, gateway }) => {
    const route = page.getByTestId('route');
    // Gives the distance from the top of the window, of the route widget unless another view is
    // passed.
    const top = async (view = route) => (await view.boundingBox())!.y;
    const [banner, magazines] = [page.getByTestId('event-banner'), page.getByTestId('big-wait-cta').first()];
    // Three seconds of delay let the journeys come in first. Without it the offers could already
    // be there at the first measurement, and the test would prove nothing.
    for (const path of ['/cms/locationsEventPage', '/gitlab-api-app']) gateway.order(path, { delayMillis: 3000 });
    await app.open();
    await expect(page.getByTestId('journey-button')).toHaveCount(3);
    const before = await top();
    await expect(banner).toBeVisible();
    await expect(magazines).toBeVisible();
    // Both offers are on the screen's page by now, yet the route must be at exactly the height it
    // had without them.
    expect(await top()).toBe(before);
    await app.takesPicture('late offers');

    await app.press('Kaart, tab');
    await app.press('Reisplanner, tab');
    // After a visit to another tab the offers may take their place. The route then lies below the
    // banner, so its top minus the banner's top is positive.
    await expect.poll(async () => (await top()) - (await top(banner))).toBeGreaterThan(0);
    await app.takesPicture('offers in place');
  });
});

test('the running ticket opens from its card', async ({ app, page }) => {
  await app.open('tickets/travel');
  await app.press(/^1 uur reizen/);
  await paysForCart(app);
  await activates(app);
  await app.sees('Verloopt op');

  await app.restart();
  // An hour's ticket that was activated a moment ago has between 50 and 59 minutes left, whatever
  // time the restart took within that.
  await app.sees(/Je ticket verloopt over: 5\d min\./);
  await app.takesPicture('running ticket');
  await app.press('Open direct je ticket');
  // A screenshot made before the code is drawn yields no barcode, so new ones are taken until a QR
  // code is read.
  await expect.poll(() => readBarcode(page)).toMatch(/^QRCode/);
});

test('below a notice the header sticks, and shrinks once the notice has scrolled away', async ({
  app,
  page,
  gateway,
}) => {
  const fields = { title: 'Werk de app bij', content: 'Er is een **nieuwe** versie.', maximumVersionNumber: '99.0.0' };
  gateway.order('/cms/system-update-notification', { status: 200, body: { total: 1, items: [{ sys: {}, fields }] } });
  // In a window this low the screen can scroll by the notice's height and 75 pixels more, which
  // the steps below need.
  await page.setViewportSize({ width: 390, height: 400 });
  await app.open();
  const header = page.getByTestId('dashboard-slogan');
  // Both sizes are measured before scrolling: the notice's height is the distance to scroll, and
  // the header's height is what it is later compared with.
  const bar = (await page.getByTestId('notification-Werk de app bij').boundingBox())!;
  const { height } = (await header.boundingBox())!;

  await header.hover();
  // Scrolling by exactly the notice's height brings the header to the top edge, still at full
  // height. Only the 75 pixels after that make it shrink to less than half, and it has to stay at
  // the top while it does.
  await page.mouse.wheel(0, bar.height);
  await expect.poll(() => header.boundingBox()).toMatchObject({ y: 0, height });
  await page.mouse.wheel(0, 75);
  await expect.poll(async () => (await header.boundingBox())!.height).toBeLessThan(height / 2);
  expect((await header.boundingBox())!.y).toBe(0);

  await page.setViewportSize({ width: 390, height: 844 });
  await app.press('Werk de app bij');
  await page.getByTestId('open-app-store').hover();
  await app.takesPicture('notice');
  const store = page.context().waitForEvent('page');
  await app.press('Open de Play Store');
  await expect(await store).toHaveURL(/play-store/);
});
