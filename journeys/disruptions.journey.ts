/*
 * Looks for disruptions as a traveller would: from the home screen, the menu, a link or a
 * disturbed journey, and through search and filters. Nearly every check goes by the cards on
 * screen, which cardsOf finds, while the gateway's record shows how often the list was fetched.
 * The filters are stored, so one test carries them through a restart before clearing them.
 */
import { rareCases } from '../gateway/city/rareCases';
import { raiseSheet } from './harness/stops';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

/**
 * Takes visible cards only, so that cards kept hidden in the page are not counted or clicked. A
 * click needs exactly one match, so a test narrows the list or takes the first.
 */
const cardsOf = ({ page }: Traveller) => page.getByTestId(/^disruption-card-/).filter({ visible: true });

test('from the home screen a traveller finds their line, reads until when, and reports a lift', async ({
  app,
  page,
  gateway,
}) => {
  const search = page.getByTestId('disruptions-screen').getByRole('textbox');
  await app.open();
  await app.press('Open storingen, momenteel zijn er 2 verstoringen.');
  await expect(page.getByTestId('unexpected-disruptions').getByRole('button')).toHaveCount(2);
  await app.takesPicture('today');

  // Capitals on purpose: the search has to find "Tram 5" all the same.
  await search.fill('TRAM 5');
  await expect(cardsOf(app)).toHaveCount(1);
  await app.takesPicture('search');
  await cardsOf(app).click();
  await app.sees('22 feb 2026, 05:00 - 10 mrt 2026, 01:00');
  await app.sees('krijgt een nieuw perron');
  await app.takesPicture('details');

  await page.goBack();
  await search.fill('Zuivelveld');
  await app.press(/lift buiten gebruik/);
  await app.sees(/^Uitgangen$/);
  // One request serves the whole walk so far: searching, opening details and going back all use
  // the list that was loaded first.
  expect(gateway.asked('/travel-information/getDisruptions')).toHaveLength(1);

  await page.goBack();
  const chat = page.context().waitForEvent('page');
  await app.press('Meld een storing');
  await app.takesPicture('lift');
  // The prepared message reads "Melding lift- of roltrapstoring: " once decoded. The space at its
  // end is kept, ready for the traveller to type on.
  await expect(await chat).toHaveURL(/whatsapp\?text=Melding%20lift-%20of%20roltrapstoring%3A%20$/);
});

test('buses stay filtered out after a restart, until the filters are cleared', async ({ app, page }) => {
  await app.open('menu');
  await app.press('Verstoringen en omleidingen');
  await app.sees('Bus 104');
  await app.press(/^Filter$/);
  await page.getByRole('switch', { name: 'Bus' }).click();
  await app.takesPicture('filters');
  await app.press('Filters toepassen');
  await app.sees('1 filter geselecteerd');
  await cardsOf(app).first().click();
  // One step back returns to the list with its filter, and the next leaves for the menu, so
  // applying a filter adds no step of its own.
  await app.press('Terug');
  await app.sees('1 filter geselecteerd');
  await app.press('Terug');
  await app.sees('Klantenservice');

  await app.restart('disruptions');
  // Tram 5 shows that the list has loaded; only then does the absence of Bus 104 mean that the
  // filter survived.
  await app.sees('Tram 5');
  await app.doesNotSee('Bus 104');
  await app.press('1 filter geselecteerd');
  for (const category of ['Planned', 'Unexpected']) await page.getByTestId(`checkbox-${category}`).click();
  await app.press('Filters toepassen');
  // Kinds of disruption count as one filter however many are switched off: the bus is one, and
  // both boxes together are the second.
  await app.sees('2 filters geselecteerd');
  await app.sees('Je hebt alle soorten verstoringen uitgezet');
  await app.takesPicture('all off');
  await app.press('Wis filters');
  await app.sees('Bus 104');
});

test.describe(() => {
  test.use({ locale: 'en-GB' });

  test('a link opens what is to come, above the home screen', async ({ app, gateway }) => {
    await app.open('disruptions/future');
    await app.sees('March 2026');
    await app.sees('From:');
    await app.doesNotSee('Tram 5');
    await app.takesPicture('future');
    await app.press(/^(Go )?back/i);
    await app.sees('Plan your trip');

    // The empty list is ordered before the restart, since the app has to fetch again to receive
    // it.
    gateway.order('/travel-information/getDisruptions', { status: 200, body: [] });
    await app.restart('planner/disruptions');
    await app.sees('No disruptions at this moment');
    await app.takesPicture('quiet day');
  });
});

test('a disturbed leg leads to the same disruption in the list', async ({ app, page }) => {
  const { from, to, departure } = rareCases.disturbedLeg;
  await app.open();
  await app.pickPlace('from', from);
  await app.plansTo(to);
  const time = page.getByTestId('departure-time').filter({ hasText: departure });
  // The trip is recognised by the departure time inside its button, because only that departure
  // has the disturbed leg.
  await page.getByTestId('trip-summary-btn').filter({ has: time }).click();
  await raiseSheet(app);
  const warning = page.getByTestId(/veluno-disruption$/);
  await expect(warning).toContainText('Halte Veulenweg krijgt een nieuw perron');
  // Hovering scrolls the warning into view, so that it is in the picture.
  await warning.hover();
  await app.takesPicture('leg');
  await warning.click();
  await app.sees('Tram 5: halte Veulenweg wordt opgeknapt');
});
