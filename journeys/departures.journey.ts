/*
 * Follows departures from every side the screen offers: by line, by nearby stop, by favourite,
 * when cancelled, and at night without position or network. Most tests begin at the departures
 * screen, go to a line or stop through searchDepartures or openStop, and raise the sheet when they
 * need what lies below the map. Time is part of the test: the clock is moved to see minutes and
 * vehicles change, and two groups start at a moment of their own. Those groups keep their settings
 * inside a describe, so that the other tests are not affected.
 */
import { rareCases } from '../gateway/city/rareCases';
import { inCityCentre } from './harness/position';
import { openStop, raiseSheet, searchDepartures } from './harness/stops';
import { expect, test } from './harness/test';

test.use(inCityCentre);

test('a line is found by its number, shows its route and turns round', async ({ app, page }) => {
  await app.open('departures');
  await searchDepartures(app, 'tram 5');
  await app.sees('VELUNO');
  await app.takesPicture('line found');
  await app.press('Tram 5');
  await expect(page.getByTestId('destination')).toHaveText('Korianderdreef');
  await expect(page.getByTestId('map-marker-Korfhof')).toBeVisible();
  await app.takesPicture('route');
  await app.press('Wissel richting');
  // Turning round swaps the ends of the line: Korianderdreef was the destination, now it is
  // Korfhof.
  await expect(page.getByTestId('destination')).toHaveText('Korfhof');

  await page.goBack();
  await searchDepartures(app, 'N37');
  await app.press('Bus N37');
  await app.press('Wissel richting');
  // A line can lack trips in one direction. The screen must say so and still let the traveller
  // turn back, which the second press proves.
  await app.sees('Bus N37 rijdt voorlopig niet in deze richting.');
  await app.takesPicture('no trip this way');
  await app.press('Wissel richting');
  await expect(page.getByTestId('destination')).toBeVisible();

  await page.goBack();
  await openStop(app, 'Lindervoort Centraal');
  // The first departure has to be at least half in view without the sheet being raised.
  await expect(page.getByTestId('next-departure').first()).toBeInViewport({ ratio: 0.5 });
});

test('the minutes of a nearby stop count down, and its trip shows the vehicle on its way', async ({
  app,
  page,
  clock,
}) => {
  await app.open('departures');
  const departure = page
    .getByTestId('stop-card-LV1038')
    .getByRole('button', { name: /^Tram 1, Ankerweg/ })
    .first();
  // Reads the screen afresh at each call, which makes it fit for polling. parseInt stops at the
  // first character that is not a digit, so "4 min" gives 4.
  const minutes = async () => Number.parseInt(await departure.getByTestId('minutes-to-go').innerText(), 10);
  const before = await minutes();
  await app.takesPicture('nearby');
  await clock.moveOn({ minutes: 1 });
  // Asks only for a different number, not for one less: the first departure is looked up again
  // each time, and may by then be the next tram.
  await expect.poll(minutes).not.toBe(before);

  await departure.click();
  // Anchored, because a cancelled trip reads "Not live".
  await app.sees(/^Live$/);
  const vehicle = page.getByTestId('vehicle-marker');
  const start = (await vehicle.boundingBox())!;
  await app.takesPicture('trip');
  await clock.moveOn({ seconds: 30 });
  await expect
    .poll(async () => {
      const { x, y } = (await vehicle.boundingBox())!;
      // The distance in a straight line on screen: from (100, 200) to (103, 204) is 5 pixels. More
      // than 2 is asked for, so a tiny shift in layout does not count as driving.
      return Math.hypot(x - start.x, y - start.y);
    })
    .toBeGreaterThan(2);

  await raiseSheet(app);
  await app.takesPicture('stops of the trip');
  await expect(page.getByRole('button', { name: /, de tram is hier$/ })).toHaveCount(1);
  await app.press(/^Mosterdlaan, 08/);
  await app.sees('Lijnen vanuit deze halte');

  await raiseSheet(app);
  await app.press(/^Tram 1, Ankerweg/);
  // A count of zero also holds on a screen that is still loading. Waiting for this button first
  // makes sure that the list is there and the earlier stop is really left out.
  await page.getByTestId('show-all-button').waitFor();
  const earlierStop = page.getByRole('button', { name: /^Kaarsenmakersstraat, 08/ });
  await expect(earlierStop).toHaveCount(0);
  await app.press('Toon alle voorgaande haltes');
  await expect(earlierStop).toBeVisible();
});

test('a stop stays a favourite after a restart, and can be removed without a connection', async ({
  app,
  page,
  gateway,
}) => {
  await app.open('departures');
  await openStop(app, 'Waterpoort');
  await app.press('Maak deze halte favoriet');
  // The marker only has to exist on the map; it may lie outside the view.
  await expect(page.getByTestId('stop-marker').first()).toBeAttached();
  await app.takesPicture('stop');
  await raiseSheet(app);
  await expect(page.getByTestId('next-departures-tab').getByTestId('next-departure').first()).toBeVisible();
  await app.takesPicture('departures of the stop');
  await app.press('Aftelklok voor de veerponten');
  await app.sees('De widget is toegevoegd');
  await app.press('In de buurt');
  await app.sees('Locaties in de buurt');
  await app.takesPicture('places near the stop');

  await app.restart('departures');
  await expect(page.getByTestId('favorite-stops')).toContainText('Waterpoort');
  // From here the request for locations fails, so opening the favourite and removing it must work
  // with what the app has kept. It was the only favourite, so its heading disappears too.
  gateway.order('/travel-information/getLocations', 'broken connection');
  await app.press(/^Waterpoort/);
  await app.press('Verwijder deze halte als favoriet');
  await page.goBack();
  await app.sees('In je buurt');
  await app.doesNotSee('Favoriete haltes');
});

test.describe(() => {
  // The moment, the stop and the departure belong together: the trip is cancelled only in that
  // combination, so the clock has to start at the given now.
  const { now, from, departure } = rareCases.cancelledTrip;
  test.use({ now, locale: 'en-US' });

  test('a cancelled departure says so, also in words', async ({ app, page }) => {
    await app.open('departures');
    await openStop(app, from);
    await raiseSheet(app);
    // The name of the button is what a screen reader says, so this checks that the cancellation is
    // told in words. The spelling "canceled" follows from the locale en-US.
    const cancelled = page.getByRole('button', { name: `${departure}, This trip has been canceled` });
    await cancelled.waitFor();
    await app.takesPicture('cancelled departure');
    await cancelled.click();
    await expect(page.getByTestId('cancelled-journey-text')).toBeInViewport();
    await app.sees('Not live');
    await app.takesPicture('cancelled trip');
  });
});

test.describe(() => {
  // The favourite is placed in storage beforehand, so the screen has a stop to show although no
  // position may be asked. LV1084 is the stop that appears as Korfhof.
  test.use({
    now: '2026-03-03T02:30:00',
    permissions: [],
    stored: { departures: { favoriteStops: ['LV1084'], _persist: { version: 1 } } },
  });

  test('a night without departures, without a position, and then without a connection', async ({ app, page }) => {
    await app.open('departures');
    await app.sees('Korfhof');
    await app.sees('Geen vertrektijden gevonden in het komende uur');
    await app.sees('Je locatie kon niet gevonden worden');
    await app.takesPicture('night');

    await page.context().setOffline(true);
    await searchDepartures(app, 'Zoutwaag');
    await app.sees('Geen haltes gevonden door een netwerkfout');
    await page.context().setOffline(false);
    // The search is not typed again: once the connection returns, the app has to repeat it by
    // itself.
    await expect(page.getByTestId('searched-stop').first()).toContainText('Zoutwaag');
    await app.takesPicture('stops found');
  });
});
