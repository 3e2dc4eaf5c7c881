/*
 * Plans journeys from the device's position, from chosen places, by keyboard and without a
 * position. The tests act through the traveller and then compare the screen with the requests that
 * the gateway received, as only those show the exact places and times asked for. Times on screen
 * are Dutch and those in requests are UTC, one hour behind in March.
 */
import type { Request } from '@playwright/test';
import type { GetJourneysRequest } from '../src/app/travel-information/journeyPlanning';
import { inCityCentre } from './harness/position';
import { expect, test } from './harness/test';

test.use(inCityCentre);

test('from here to a searched stop, and back', async ({ app, gateway }) => {
  await app.open();
  await app.press('Naar:');
  await app.types('lindenp');
  await app.press('Lindenpark');
  await app.press('Plan je reis');
  await app.seesJourneys();

  await app.press('Wissel vertrek- en aankomstlocatie');
  // A function, so that each poll reads the gateway's list anew.
  const plannings = () =>
    gateway.asked('/travel-information/getJourneys').map(({ body }) => body as GetJourneysRequest);
  await expect.poll(() => plannings().length).toBe(2);
  const [there, back] = plannings();
  expect(there).toMatchObject({ requestType: 'Departure', fromId: '@52.378,4.8997' });
  // Swapping exchanges the two ends but keeps the time of the first request, rather than taking a
  // new "now".
  expect(back).toMatchObject({ fromId: there!.toId, toId: there!.fromId, datetime: there!.datetime });
  await app.seesJourneys();
});

test('a list of yesterday tells so, and who plans from the form again leaves now', async ({ app, clock, gateway }) => {
  await app.open();
  await app.plansTo('Lindenpark');
  await app.sees(/vandaag, 08:1\d/);

  // From 08:1x, a day and nine hours on is 17:1x the next day, so the list on screen has become
  // yesterday's.
  await clock.moveOn({ days: 1, hours: 9 });
  await app.press('Kaart');
  await app.press('Reisplanner, tab');
  await app.sees(/gisteren, 08:1\d/);
  await app.press('Terug');
  await app.sees('Nu');
  await app.plansTo('Stadion Zuiderkruis');
  await app.sees(/vandaag, 17:1\d/);
  // 17:1x in the Netherlands is 16:1x UTC. A form that had kept the old time would send the day
  // before.
  expect(gateway.asked('/travel-information/getJourneys').at(-1)!.body).toMatchObject({
    datetime: expect.stringMatching(/^2026-03-03T16:1\d:/),
  });
});

test('by keyboard alone, to arrive tomorrow at a quarter past ten', async ({ app, gateway }) => {
  await app.open();
  const { keyboard } = app.page;
  await app.pressByKeyboard('Naar:');
  await app.types('lindenp');
  await app.pressByKeyboard('Lindenpark');

  await app.pressByKeyboard('Vertrek: Nu');
  await app.pressByKeyboard('Aankomsttijd');
  await app.tabTo('dag van de week');
  // One press moves the day from today to tomorrow, and the two below move the hour from 8 to 10.
  // The minutes are left alone: the picker already stands at the quarter.
  await keyboard.press('ArrowDown');
  await app.tabTo('uur');
  await keyboard.press('ArrowDown');
  await keyboard.press('ArrowDown');
  await app.takesPicture('time');
  await app.pressByKeyboard('Selecteren');
  await app.sees('morgen, 10:15');
  await app.takesPicture('form');

  await app.pressByKeyboard('Plan je reis');
  await app.seesJourneys();
  // 10:15 on screen is 09:15 UTC in the request.
  expect(gateway.asked('/travel-information/getJourneys').at(-1)!.body).toMatchObject({
    requestType: 'Arrival',
    datetime: expect.stringMatching(/^2026-03-03T09:15:/),
  });
});

test('the picker offers a recent place after a restart, and keeps up with what is typed', async ({ app }) => {
  await app.open();
  await app.pickPlace('to', 'Lindenpark');
  await app.restart();
  await app.press('Naar:');
  const recent = app.page.getByTestId('recent-picker-locations');
  await expect(recent).toContainText('Lindenpark');
  await app.takesPicture('picker');

  // The answer to the first text comes after that to the second.
  const isFirst = (request: Request) => request.postData()?.includes('"sta"') ?? false;
  // Starts as an empty function, because the compiler can't see that the promise below assigns it
  // at once.
  let answerFirst = () => {};
  const secondIsAnswered = new Promise<void>((resolve) => {
    answerFirst = resolve;
  });
  // Holds back only the request with exactly "sta" as a quoted value; the one for "museum" goes
  // straight through. This turns the order of the answers round without relying on delays.
  await app.page.route('**/getLocations', async (route) => {
    if (isFirst(route.request())) await secondIsAnswered;
    await route.continue();
  });
  // Both waits are set up before typing, so neither the request nor its answer can slip by.
  const asked = app.page.waitForRequest(isFirst);
  const late = app.page.waitForResponse((response) => isFirst(response.request()));
  await app.types('sta');
  // Without this the second text could replace the first before it was ever asked for, and there
  // would be no late answer.
  await asked;
  await app.page.keyboard.press('ControlOrMeta+A');
  await app.types('museum');
  await app.sees('Museum De Ververij');
  answerFirst();
  // Only after the late answer has arrived does the absence of its results mean anything.
  await late;
  await app.doesNotSee('Stadhuis');
  await app.sees('Museum De Ververij');

  await app.page.context().setOffline(true);
  // Added to what is in the field, which makes "museum de sex".
  await app.types(' de sex');
  await app.sees('Geen locaties gevonden door een netwerkfout.');
  // Nothing is typed after this, so the app has to repeat the failed search by itself.
  await app.page.context().setOffline(false);
  await app.sees('Museum De Sextant');
});

test('a position that is lost is told, and planning goes on without it', async ({ app, page }) => {
  await app.open();
  await app.sees('Huidige locatie');
  // Playwright can't switch the device's location service off.
  await page.evaluate(() => {
    // Code 2 is the standard's "position unavailable", as distinct from 1, a refused permission.
    const off = { code: 2, message: 'The location service is off' } as GeolocationPositionError;
    // Serves both calls. Number() is there because watchPosition has to return a number; the value
    // isn't a usable watch id.
    const fail = (_: PositionCallback, onError?: PositionErrorCallback | null) => Number(onError?.(off));
    Object.assign(navigator.geolocation, { getCurrentPosition: fail, watchPosition: fail });
  });
  // Gives the app a reason to ask for the position again, now through the replaced functions.
  await app.lookAwayAndBack();
  await app.sees('Je huidige locatiegegevens zijn niet beschikbaar.');
  await app.takesPicture('lost position');
  await app.pickPlace('from', 'Stadion Zuiderkruis');
  await app.doesNotSee('Je huidige locatiegegevens zijn niet beschikbaar.');
});

test.describe('a traveller who refuses the position', () => {
  // Nothing is granted in this block, so the start can't be filled in from the device and both
  // ends have to be picked.
  test.use({ permissions: [] });

  test('plans between two places', async ({ app }) => {
    await app.open();
    await app.press('Plan je reis');
    // Pressing with an incomplete form gives an explanation, which goes once both places are
    // known.
    await app.sees('Vul de reisgegevens in om je reis te plannen');
    await app.press('Van:');
    await app.sees('Niet beschikbaar, open locatie-instellingen');
    await app.press('Annuleren');
    await app.pickPlace('from', 'Lindenpark');
    await app.pickPlace('to', 'Stadion Zuiderkruis');
    await app.doesNotSee('Vul de reisgegevens in om je reis te plannen');
    await app.press('Plan je reis');
    await app.seesJourneys();
  });
});
