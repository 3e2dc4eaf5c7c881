import { inCityCentre } from './harness/position';
import { activates, paysForCart } from './harness/shopping';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

// Just after a tram: the next one is minutes away, however slow the machine is.
test.use({ ...inCityCentre, now: '2026-03-02T08:18:00' });

test('an hour ticket keeps its barcode to the end on a phone ten minutes fast', async ({ app, gateway, clock }) => {
  await clock.setPhoneAhead({ minutes: 10 });
  await app.open('tickets/travel');
  await app.press(/^1 uur reizen/);
  await paysForCart(app);
  await activates(app);
  await app.press('Sluiten');
  await app.sees('Toon barcode');

  // In a tunnel there is nobody to ask the time.
  gateway.order('', 'broken connection');
  await clock.moveOn({ minutes: 55 });
  await app.restart('tickets/mine');
  await app.sees('Toon barcode');
  await app.takesPicture('last minutes');
  await app.restart();
  await app.sees('Je ticket verloopt over');
  await clock.moveOn({ minutes: 6 });
  await app.doesNotSee('Je ticket verloopt over');
});

test('the minutes to a tram are those of the city, also once the phone has been put right', async ({ app, clock }) => {
  const minutes = async () => Number.parseInt(await firstTram(app).getByTestId('minutes-to-go').innerText(), 10);
  await app.open('departures');
  await expect(firstTram(app)).toBeVisible();
  const atFirst = await minutes();
  const isAsBefore = async () => Math.abs((await minutes()) - atFirst) < 5;

  await clock.setPhoneAhead({ minutes: -10 });
  await app.restart('departures');
  await expect.poll(isAsBefore).toBe(true);
  await clock.setPhoneAhead({});
  await app.lookAwayAndBack();
  await expect.poll(isAsBefore).toBe(true);
});

function firstTram({ page }: Traveller) {
  return page
    .getByTestId('stop-card-LV1038')
    .getByRole('button', { name: /^Tram 1, Ankerweg/ })
    .first();
}

test('a visit can be booked on a phone 16 minutes fast', async ({ app, clock }) => {
  await clock.setPhoneAhead({ minutes: 16 });
  await app.open('tickets/attraction');
  await app.press('Dierenpark Hertenkamp');
  await app.page.getByTestId('continueStep1').click();
  await app.press('Plus, Kind');
  await app.page.getByTestId('continueStep2').click();
  await app.sees(/Betaal vóór 08:3\d/);
});
