/*
 * Walks the first-start onboarding twice: in Dutch with location and notifications granted, and in
 * British English without them. The first test finishes all the pages and restarts to show that
 * they don't return. The second restarts halfway and finds the first page again, so only an
 * onboarding that was completed counts as done.
 */
import { expect, test } from './harness/test';

test.use({ isFirstStart: true });

const pages = [
  'Welkom in de Veluno-app',
  'Plan snel je reis',
  'Actuele vertrektijden',
  'Een Pingel bij een storing op je route',
  'Koop je tickets in de app',
  'Reizen met OVpay',
];

test.describe('with everything permitted', () => {
  test.use({ geolocation: { latitude: 52.378, longitude: 4.8997 }, permissions: ['geolocation', 'notifications'] });

  test('a first start leads through six pages to the planner, a second start straight there', async ({ app }) => {
    await app.open();
    await app.press('Volgende');
    // One page on and one back, so the loop still begins at the first heading.
    await app.press('Vorige');
    for (const heading of pages) {
      await app.sees(heading);
      await expect(app.page.getByRole('tablist')).toHaveCount(0);
      await app.takesPicture(heading);
      await app.press('Volgende');
    }
    await app.sees('Huidige locatie');
    await expect(app.page.getByRole('tab')).toHaveCount(5);

    await app.restart();
    await app.sees('Plan je reis');
    // Checked after the planner has shown, as a missing text proves nothing on an empty screen.
    await app.doesNotSee(pages[0]!);
  });
});

test.describe('in English, with everything refused', () => {
  test.use({ locale: 'en-GB' });

  test('the onboarding begins anew after a restart, also by a link, and can be skipped', async ({ app }) => {
    await app.open();
    await app.press('Next');
    await app.sees('Plan your journey in no time');
    await app.press('Next');
    await app.sees('Live departure times');

    await app.restart('menu');
    await app.sees('Welcome to the Veluno app');
    await app.takesPicture('welcome');
    // Skipping leads on to the menu that the restart asked for.
    await app.press('Skip');
    await app.sees('Edit preferences');
  });
});
