/*
 * Moves the device from London to Brussels within one test and expects the times to move from
 * seven to eight o'clock, the same moment an hour further on.
 */
import { inCityCentre } from './harness/position';
import { expect, test } from './harness/test';

// Set by the journey itself, because only one can set it.
test.use({ timezoneId: '', ...inCityCentre });

test('after a flight the whole app tells the time of the place', async ({ app, page }) => {
  const devTools = await page.context().newCDPSession(page);
  const fliesTo = (timezoneId: string) => devTools.send('Emulation.setTimezoneOverride', { timezoneId });
  await fliesTo('Europe/London');
  await app.open();
  await app.plansTo('Stadion Zuiderkruis');
  await app.seesJourneys();
  await expect(page.getByTestId('trip-summary-btn').first()).toContainText(/07:\d\d/);

  await fliesTo('Europe/Brussels');
  await app.lookAwayAndBack();
  // Journeys planned in the old zone must be gone on return, before a new search could hide them.
  await expect(page.getByTestId('trip-summary-btn')).toHaveCount(0);
  await app.plansTo('Stadion Zuiderkruis');
  const journey = page.getByTestId('trip-summary-btn').first();
  // Keeps the exact time from the list, so that the details must show the same minute.
  const [departure] = /08:\d\d/.exec(await journey.innerText())!;
  await journey.click();
  await app.sees(departure);
  await app.takesPicture('details');
  await app.doesNotSee(/07:\d\d/);
});
