/*
 * Takes one planned journey through its later life: stepping through its legs, catching a later
 * departure, saving, exporting, sharing, and adding a ferry countdown to the dashboard. Most tests
 * start with openJourney, which plans from the current location and opens the advice marked as
 * current. Time is fixed at noon and only moves when a test moves the clock, which is why the
 * texts are searched for times that begin with 12.
 */
import { readFile } from 'node:fs/promises';
import ICAL from 'ical.js';
import { raiseSheet } from './harness/stops';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

test.use({
  now: '2026-03-02T12:00:00',
  geolocation: { latitude: 52.378, longitude: 4.8997 },
  permissions: ['geolocation', 'clipboard-read', 'clipboard-write'],
});

const destination = 'Stadion Zuiderkruis';

async function openJourney(app: Traveller): Promise<void> {
  await app.open();
  await app.sees('Huidige locatie');
  await app.plansTo(destination);
  await app.page.locator('[data-testid="trip-summary-btn"][aria-current="true"]').click();
  await app.sees('Reisdetails');
}

async function choose(app: Traveller, option: string): Promise<void> {
  await app.press(/Open actiemenu/);
  await app.press(option);
}

/**
 * Starts 50 pixels from the right edge and 24 below the top of the carousel, wherever the sheet
 * stands. On a carousel at y 500 that is 390 wide, a move of -260 and -20 goes from (340, 524) to
 * (80, 504).
 */
async function drag(app: Traveller, by: { x: number; y: number }): Promise<void> {
  const { x, y, width } = (await app.page.getByTestId('leg-carousel').boundingBox())!;
  const start = { x: x + width - 50, y: y + 24 };
  await app.drags(start, { x: start.x + by.x, y: start.y + by.y });
}

test('a traveller steps through the legs, and pulls the sheet up for the stops', async ({ app }) => {
  await openJourney(app);
  // Leaves out ids that mention a disruption, so leg-1 counts and leg-1-disruption doesn't. It is
  // counted before a leg opens, since ids such as leg-title and leg-carousel begin the same way.
  const legCount = await app.page.getByTestId(/^leg-(?!.*disruption)/).count();
  await app.press(/^Lopen/);
  const title = app.page.getByTestId('leg-title');
  await expect(title).toHaveText(/^Lopen/);
  await expect(app.page.getByTestId('navigate-button').first()).toBeInViewport();
  await expect(app.page.getByTestId('route-circle-flag').filter({ visible: true })).toBeInViewport();
  await app.takesPicture('walk');

  const carousel = app.page.getByTestId('leg-carousel');
  const top = async () => (await carousel.boundingBox())!.y;
  const topAtFirst = await top();
  // A slanting drag must follow its main direction: this one turns to the next leg, and the 20
  // pixels upward must not lift the sheet.
  await drag(app, { x: -260, y: -20 });
  await expect(title).toHaveText(/richting/);
  expect(await top()).toBe(topAtFirst);
  await expect(app.page.getByTestId('route-circle-flag').filter({ visible: true })).toBeInViewport();
  await app.takesPicture('ride');

  const ride = await title.innerText();
  // The other way round, a drag that is mainly upward lifts the sheet and must stay on the same
  // leg.
  await drag(app, { x: -20, y: -450 });
  await expect.poll(top).toBeLessThan(120);
  await expect(title).toHaveText(ride);
  await expect(app.page.getByTestId('journey-leg-route-stop-row-1')).toBeInViewport();
  await app.takesPicture('stops');

  // The ride is the second leg, so with 4 legs this drags three times: to legs 3 and 4, and then
  // to the final destination behind them.
  for (let leg = 2; leg <= legCount; leg++) await drag(app, { x: -260, y: 0 });
  await expect(app.page.getByText('Eindbestemming')).toBeInViewport({ ratio: 1 });
  await app.takesPicture('final destination');
});

test('a traveller who is under way takes the next opportunity', async ({ app, clock }) => {
  await openJourney(app);
  const card = app.page.getByTestId('next-opportunity');
  await expect(card).toHaveCount(0);
  // Takes the minutes of the first time in the first leg, so 12:07 gives 07 and the clock moves on
  // 7 minutes. A leg without a time between 12:00 and 12:59 stops the test here.
  const [, minute] = /12:(\d\d)/.exec(await app.page.getByTestId(/^leg-/).first().innerText())!;
  // The journey is closed before the clock moves and opened again afterwards, so it is shown
  // afresh at the new time.
  await app.page.goBack();
  await clock.moveOn({ minutes: Number(minute) });
  await app.page.locator('[data-testid="trip-summary-btn"][aria-current="true"]').click();
  await raiseSheet(app);
  await expect(card).toBeInViewport();
  await app.takesPicture('next opportunity');

  // Stop and time are read before the press, because they are what the new list of journeys is
  // compared with.
  const [, stop, time] = /vanaf (.+) vertrekt om (\d\d:\d\d)/.exec(await card.innerText())!;
  await card.click();
  await expect(app.page.getByTestId('route-location-from').filter({ visible: true })).toContainText(stop!);
  await expect(app.page.getByTestId('trip-summary-btn').filter({ hasText: time }).first()).toBeVisible();
  await expect(app.page.getByTestId('leg-screen')).toHaveCount(0);
});

test('a saved journey opens after a restart, expires and is deleted', async ({ app, clock, gateway }) => {
  await openJourney(app);
  await choose(app, 'Sla reisadvies op');
  await app.sees('Reisadvies opgeslagen');
  await app.takesPicture('saved');
  await app.press(/Reisadvies opgeslagen/);
  await app.sees('Huidige locatie op het moment van opslaan');
  await app.takesPicture('planned');

  await app.restart('menu');
  await app.press('Mijn reizen');
  const question = '/travel-information/getPlannedJourney';
  const advice = /Vandaag om 12:.*Open actueel reisadvies/;
  // The same saved advice is opened three times, with a different answer each time. A broken
  // connection gives a message that can be closed.
  gateway.order(question, 'broken connection');
  await app.press(advice);
  await app.sees('Er is een netwerkfout opgetreden, controleer je internetverbinding');
  await app.press('Sluiten');
  // A journey that can't be found any more leads to newly planned journeys instead of an error.
  gateway.order(question, { status: 404, body: { errorType: 'NotFound', message: 'No such journey' } });
  await app.press(advice);
  await app.seesJourneys();
  await app.page.goBack();
  // Both ordered failures have to be lifted before the saved journey itself can open.
  gateway.mend();
  await app.press(advice);
  await app.sees('De prijs van de reis');

  // A day later the advice has expired: it has left the first list and stands under the past ones
  // as yesterday's, where pressing it plans the journey again.
  await clock.moveOn({ hours: 24 });
  await app.restart('menu');
  await app.press('Mijn reizen');
  await app.sees('Je hebt geen opgeslagen reisadviezen.');
  await app.press('Verleden');
  await app.press(/Gisteren om 12:.*verlopen.*Plan opnieuw/);
  await app.seesJourneys();
  await app.page.goBack();

  await app.page.getByTestId('delete-button').click();
  await app.page.getByRole('checkbox', { name: 'Selecteer alles' }).click();
  await app.takesPicture('deleting');
  await app.page.getByTestId('deletion-delete').click();
  await app.sees('Je hebt geen opgeslagen reisadviezen.');
});

test('a journey goes to the calendar as a file, and to the clipboard as text', async ({ app }) => {
  await openJourney(app);
  // Waiting starts before the menu is used, so the download can't slip by.
  const download = app.page.waitForEvent('download');
  await choose(app, 'Zet op kalender');
  const file = await readFile(await (await download).path(), 'utf8');
  const event = new ICAL.Event(new ICAL.Component(ICAL.parse(file)).getFirstSubcomponent('vevent')!);
  expect([event.summary, event.location]).toEqual(['Veluno - Reisdetails', destination]);
  // The file holds UTC, an hour behind the clock of this test, so a departure at 12:07 is written
  // as 11:07.
  expect(event.startDate.toString()).toMatch(/^2026-03-02T11:\d\d:00Z$/);

  await choose(app, 'Deel reisadvies');
  await app.sees('Het reisadvies staat op je klembord');
  // Calendar and clipboard must carry the same text, so the parsed description serves as the
  // expected value.
  expect(await app.page.evaluate(() => navigator.clipboard.readText())).toBe(event.description);
  expect(event.description).toContain(`➔ ${destination}`);
});

// A group without a name, there only to give its test another language.
test.describe(() => {
  test.use({ locale: 'en-GB' });

  test('a journey by ferry offers the countdown for its pier', async ({ app }) => {
    await app.open();
    // Replaces the current location as the start, so that the journey leaves from a pier.
    await app.pickPlace('from', 'Veer Pakhuisweg');
    await app.plansTo('Veer Touwbaan');
    await app.page.getByTestId('trip-summary-btn').getByTestId('transport-type-icon-Ferry').first().click();
    await app.sees('New: Countdown clock for the ferries!');
    await app.takesPicture('ferry offer');
    await app.press(/Countdown clock/);
    await app.press(/added to your dashboard/);
    await app.doesNotSee('Travel details');
    // The second visible match is asked for, so the pier's name must be on screen at least twice.
    await expect(app.page.getByText('Veer Pakhuisweg').filter({ visible: true }).nth(1)).toBeVisible();
    await expect(app.page.getByTestId('first-next-departure')).toContainText('Pakhuisweg');
    await app.takesPicture('ferry widget');
  });
});
