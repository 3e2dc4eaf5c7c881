/*
 * Visits the festival page from the home screen and the place picker, filters its programme and
 * plans a journey to a stage. It opens filtered on today, and each active filter shows as a button
 * that removes it when pressed. The first test may use the position as its starting point; one
 * group withdraws that permission, and another switches to English and lets the page fail to load.
 */
import { inCityCentre } from './harness/position';
import { expect, test } from './harness/test';

test.use(inCityCentre);

test('a traveller filters the festival and plans a journey to a stage', async ({ app, page }) => {
  await app.open();
  await app.press(/Linderlicht/);
  await app.sees('maandag 2 maart');
  await app.doesNotSee('dinsdag 3 maart');
  await app.takesPicture('today');

  await page.getByTestId('filter-locations-button').click();
  for (const name of ['Muziek', 'Theater', 'Gratis']) await page.getByRole('checkbox', { name }).click();
  await app.takesPicture('filters');
  // The browser's own button closes the modal alone.
  // Playwright waits for the step, which is called off.
  page.goBack().catch(() => {});
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Opened once more to be closed with its own button, after the browser's back button has closed
  // it the first time. The chosen filters hold either way, and together they leave no location.
  await page.getByTestId('filter-locations-button').click();
  await page.getByTestId('event-modal-go-back-button').click();
  await app.sees('Geen locaties gevonden bij de geselecteerde filters.');

  // Filters are taken away one at a time: without "Gratis" one show of today returns, and without
  // the date the other days appear as well.
  await app.press('Toegang: Gratis');
  await app.sees('Schimmen op zeildoek');
  await app.doesNotSee('De lichtvloot');
  await app.press(/^Datum: /);
  await app.sees('Dansen tot de eerste tram');
  await app.takesPicture('all-days');

  // The word is not in the name of the stage but in that of its venue, Evenementenhal De Loods, so
  // the search must cover both.
  await page.getByTestId('filterTextInput').fill('loods');
  await app.doesNotSee('Schimmen op zeildoek');
  await app.press('Het grote podium');
  await app.seesJourneys();
  await app.sees('Evenementenhal De Loods');
});

test.describe('without the position', () => {
  // Replaces the permissions for this group alone. Without a position the app cannot fill in the
  // start, so it has to ask.
  test.use({ permissions: [] });

  test('a journey to a stage asks where it begins', async ({ app }) => {
    await app.open();
    await app.press(/Linderlicht/);
    await app.press('Het grote podium');
    await app.sees('Waar vertrek je?');
    await app.takesPicture('where from');
    await app.press('Zoek vertreklocatie');
    await app.findsPlace('Lindenpark');
    await app.seesJourneys();
  });
});

test.describe('in English', () => {
  test.use({ locale: 'en-GB' });

  test('the festival opens from the place picker, and says so when it cannot load', async ({ app, page, gateway }) => {
    await app.open();
    await page.getByTestId('route-location-to').click();
    const banner = page.getByTestId('regular-picker-locations').getByTestId('event-banner');
    await expect(banner).toContainText('Four days of light');
    await app.takesPicture('picker');

    // Has to come before the banner is pressed, so that the page fails on its first load. After
    // mending, looking away and back is what makes it try again.
    gateway.order('/cms/event-filter-category', { status: 503 });
    await banner.click();
    await app.sees('Could not load the event page');
    gateway.mend();
    await app.lookAwayAndBack();
    await app.press(/^Date: /);
    await app.sees('Sunday, March 1');
    await app.takesPicture('all-days');
  });
});
