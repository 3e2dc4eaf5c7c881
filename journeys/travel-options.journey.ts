/*
 * Changes travel options and follows them to where they count: the request for journeys, the
 * journeys shown and the saved preferences. The first test separates options that are dropped from
 * options that are applied. The second checks that the options and the preferences in the menu
 * share their defaults in both directions.
 */
import type { GetJourneysRequest } from '@/app/travel-information/journeyPlanning';
import { inCityCentre } from './harness/position';
import { expect, test } from './harness/test';

test.use(inCityCentre);

test('a traveller plans by way of another place, without trams', async ({ app, page, gateway }) => {
  // Undefined as long as nothing has been asked, which is why it is polled below.
  const lastQuestion = () => gateway.asked('/travel-information/getJourneys').at(-1)?.body as GetJourneysRequest;
  // Matches elements that satisfy both locators: journeys whose accessible name mentions a tram.
  const withTram = page.getByTestId('trip-summary-btn').and(page.getByRole('button', { name: /Tram/ }));
  await app.open();
  await app.pickPlace('to', 'Dierenpark Hertenkamp');
  await app.takesPicture('home');
  await app.press('Plan je reis');
  // Without a tram journey at the start, their absence later would prove nothing.
  await expect(withTram.first()).toBeVisible();

  await app.press('Opties');
  await page.getByRole('switch', { name: 'Metro' }).click();
  // Terug leaves without applying, so Metro must be switched on again when the options reopen.
  // Gereed, further on, applies them.
  await app.press('Terug');
  await app.press('Opties');
  await expect(page.getByRole('switch', { name: 'Metro' })).toBeChecked();

  await page.getByRole('switch', { name: 'Tram' }).click();
  await app.pickPlace('via', 'Lindenpark');
  await app.takesPicture('options');
  await app.press('Gereed');
  // Other fields of the request may differ, but the list must match exactly: Tram alone, without
  // the Metro that was dropped.
  await expect.poll(lastQuestion).toMatchObject({ viaId: expect.any(String), excludedTravelTransportTypes: ['Tram'] });
  await expect(withTram).toHaveCount(0);
  await app.seesJourneys();
  // Repeated once the journeys are there, because a list that is still loading has no tram in it
  // either.
  await expect(withTram).toHaveCount(0);
  await expect(page.getByTestId('route-location-via').filter({ visible: true })).toContainText('Lindenpark');
  await app.takesPicture('journeys');
});

test.describe('in English', () => {
  test.use({ locale: 'en-GB' });

  test('options saved as default are the travel preferences after a restart, and the other way round', async ({
    app,
    page,
  }) => {
    const slider = (name: string) => page.getByRole('slider', { name }).filter({ visible: true });
    const lessWalking = page.getByRole('switch', { name: 'Less walking' }).filter({ visible: true });
    await app.open();
    await app.press('Options');
    await slider('extra transfer time').tap();
    await app.sees('10 min');
    await app.press('Walking and driving speed');
    await slider('Walking speed').press('ArrowLeft');
    // Two pixels from the left edge, which should give the 10 km/h read back after the restart.
    await slider('Speed with bicycle').click({ position: { x: 2, y: 22 } });
    await app.takesPicture('sliders');
    await app.press('Save as default');
    await app.sees('Plan your trip');

    await app.restart('menu');
    await app.press('Edit preferences');
    await app.press('Travel preferences');
    await app.doesNotSee('Stopover');
    await expect(slider('extra transfer time')).toHaveAttribute('aria-valuetext', '10 min');
    await app.takesPicture('preferences');
    await app.press('Walking and driving speed');
    await expect(slider('Walking speed')).toHaveAttribute('aria-valuetext', '3 km/h');
    await expect(slider('Speed with bicycle')).toHaveAttribute('aria-valuetext', '10 km/h');

    // The way back: a preference changed in the menu has to show in the planner's options at once,
    // with no save or restart in between.
    await lessWalking.click();
    await app.press('Trip planner, tab');
    await app.press('Options');
    await expect(lessWalking).toBeChecked();
  });
});
