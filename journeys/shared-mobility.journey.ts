/*
 * Has travellers replace the walk at the start or end of a trip with a bicycle or a shared
 * vehicle. The tests plan the same trip first, open the picker for the first or last mile, and
 * check the icons in the results. Leaving the picker with "Gereed" applies a choice, while going
 * back discards it. The time is fixed at noon, and the position is in the city centre unless a
 * test moves it.
 */
import { inCityCentre } from './harness/position';
import { raiseSheet } from './harness/stops';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

test.use({ now: '2026-03-02T12:00:00', ...inCityCentre });

const firstMile = /eerste stap/;
const lastMile = /laatste stap/;

/**
 * Waits for the position first, because only the destination is filled in and the trip starts from
 * where the traveller is.
 */
async function plan(app: Traveller): Promise<void> {
  await app.sees('Huidige locatie');
  await app.plansTo('Stadion Zuiderkruis');
  await app.seesJourneys();
}

/**
 * Takes the first match, as a list of trips can show the same icon many times.
 */
function iconIn(app: Traveller, testId: string, transportType: string) {
  return app.page.getByTestId(testId).getByTestId(`transport-type-icon-${transportType}`).first();
}

test('a traveller starts on their own bicycle, and keeps that as the default', async ({ app, context }) => {
  // Set before the app opens, so that the first position it gets is already this one.
  await context.setGeolocation({ latitude: 52.368, longitude: 4.911 });
  await app.open();
  await plan(app);
  await app.press(firstMile);
  await app.press(/^Fiets/);
  await app.page.getByText('Sla op als standaardkeuze').click();
  await app.sees(/\d+ verhuurlocaties beschikbaar/);
  await app.takesPicture('first mile');
  await app.press('Gereed');
  await expect(iconIn(app, 'trip-summary-btn', 'PrivateBicycle')).toBeVisible();
  await app.takesPicture('by bicycle');

  // No vehicle is chosen after the restart, so the bicycle can only come from the saved default.
  await app.restart();
  await plan(app);
  await expect(iconIn(app, 'firstMile-button', 'PrivateBicycle')).toBeVisible();
});

test('a traveller chooses a moped on the map, reads its fares and rides it', async ({ app }) => {
  await app.open();
  await plan(app);
  await app.press(firstMile);
  await app.press(/Elektrische huurscooter \d/);
  await app.sees(/% accu/);
  await expect(app.page.getByTestId(/^maas-marker-/).first()).toBeAttached();
  await app.takesPicture('mopeds near');
  // The vehicle's name is read from the list and then sought on the map, so the test doesn't
  // depend on which moped happens to be nearest.
  const nearest = await app.page.getByTestId('maas-location-row').first().locator('[dir]').first().innerText();
  // Lowers the sheet to make room for the map. The filter passes over handles that are in the page
  // but hidden.
  await app.page.getByTestId('bottom-sheet-handle').filter({ visible: true }).press('ArrowDown');
  // Enter works wherever the marker lies, where a click would need its spot on the map to be
  // uncovered.
  await app.page.getByTestId('map-internal').getByRole('button', { name: nearest }).press('Enter');
  await expect(app.page.getByTestId('maas-footer-button')).toBeInViewport();
  await app.takesPicture('a moped');

  await raiseSheet(app);
  await expect(app.page.getByText('Hoe werkt het?')).toBeInViewport();
  await app.press('Alle prijzen');
  await app.sees('Prijzen Check');
  await app.sees('Starttarief');
  await app.takesPicture('fares');
  await app.page.goBack();
  await app.sees('Hoe werkt het?');
  // Being in view, and not merely present, shows that the sheet is still raised after returning
  // from the fares.
  await expect(app.page.getByText('Zet de helm op')).toBeInViewport();
  await expect(app.page.getByTestId('maas-footer-button')).toBeInViewport();
  await app.takesPicture('details');
  await app.press('Selecteer deze elektrische huurscooter');
  // Unlike the traveller's own bicycle in the first test, a shared vehicle can't be kept as the
  // default for the start.
  await app.sees('Voor de start kan deelvervoer geen standaardkeuze zijn');
  await app.press('Gereed');
  await expect(iconIn(app, 'trip-summary-btn', 'PublicMoped')).toBeVisible();
});

test('a traveller ends on a shared bicycle, and picks it up elsewhere', async ({ app, gateway }) => {
  await app.open();
  await plan(app);
  await app.press(lastMile);
  await app.press(/^Huurfiets/);
  await app.press('Gereed');
  await app.page.getByTestId('trip-summary-btn').filter({ hasText: /\+ \d/ }).first().click();
  await raiseSheet(app);

  // Used twice: once when no journey comes back, and once after the gateway is mended.
  const choosePickup = async () => {
    await app.press(/beschikbaar bij verhuurlocatie/);
    await app.page.getByTestId('maas-location-row').first().click();
    await app.press('Selecteer deze huurfiets');
  };
  // A successful answer without journeys, not a failed request, so the app has to explain it and
  // keep the trip as it was.
  gateway.order('/travel-information/getLastMileJourneyById', { status: 200, body: { journeys: [] } });
  await choosePickup();
  await app.sees('Probeer het opnieuw of kies een ander voertuig');
  await app.takesPicture('no journey by that pickup');
  await app.page.getByRole('dialog').getByRole('button', { name: 'Sluiten' }).first().click();
  await app.takesPicture('the link');

  gateway.mend();
  await choosePickup();
  // Gone once a pickup elsewhere has been accepted. It has to stay away after the refresh below,
  // or the refresh would have undone the choice.
  await expect(app.page.getByTestId('pickup-location-link')).toHaveCount(0);
  await app.press(/Open actiemenu/);
  await app.press('Sla reisadvies op');
  await app.sees('Reisadviezen met deelvervoer kunnen helaas niet worden opgeslagen.');
  await app.page.getByTestId('dismiss-modal').click();
  await app.press('Vernieuwen');
  // Waits for the refresh to be through before the trip is looked at again.
  await app.doesNotSee('Vernieuwen');
  await expect(app.page.getByTestId('pickup-location-link')).toHaveCount(0);
});

test('going back closes the two pickers one at a time, and changes nothing', async ({ app }) => {
  await app.open();
  await plan(app);
  await app.press(firstMile);
  await app.press(/^Fiets/);
  await app.press(/^Huurfiets \d/);
  await app.sees('Kies ophaallocatie');
  // Closes just the choice of a pickup location. The traveller's own bicycle is still the current
  // one, so looking at rental bicycles selected nothing.
  await app.page.goBack();
  await expect(app.page.getByTestId('button-PrivateBicycle')).toHaveAttribute('aria-current', 'true');
  await app.sees('Voor- en na-transport');
  // Leaves without "Gereed", so the trip still begins with a walk.
  await app.page.goBack();
  await expect(iconIn(app, 'firstMile-button', 'Walk')).toBeVisible();
});
