/*
 * Takes a traveller through switching Trevvo on, with mocked sign-ins and permissions, and then
 * through logging in to the web dashboard with a QR code. The developer menu supplies the states
 * that are hard to reach, such as a failure or a finished sign-in. For the scanner, a fake camera
 * either gives an error or shows a picture, and the right code is taken from a second browser page
 * that plays the computer.
 */
import { barcodePicture } from '../gateway/barcodePicture';
import { holdBeforeCamera, isCameraOn, withholdCamera } from './harness/fakeCamera';
import { expect, test } from './harness/test';

test('a traveller switches Trevvo on with the wizard', async ({ app, page }) => {
  await app.open();
  await app.opensDeveloperMenu();
  await app.press(/^Terug/);
  await app.press(/Smart alerts/);
  await app.sees('toestemming voor je locatie ontbreekt');
  await app.takesPicture('settings');
  const trevvo = page.getByRole('switch', { name: 'Trevvo gebruiken' });

  await trevvo.click();
  // The failed sign-in can be repeated inside the wizard, but the refused permission leaves the
  // setup unfinished. Closing it then must not leave the switch on.
  for (const button of ['Volgende', 'Mock signin fail', 'Mock signin success', 'Mock permission fail']) {
    await app.press(button);
  }
  await app.sees('Nog niet alles staat aan');
  await app.takesPicture('wizard');
  await page.getByTestId('close-button').click();
  await app.doesNotSee('Nog niet alles staat aan');
  await expect(trevvo).not.toBeChecked();

  await trevvo.click();
  for (const button of ['Volgende', 'Mock signin success', 'Mock permission granted']) await app.press(button);
  await page.getByTestId('wizard.finished').getByRole('button').click();
  await expect(trevvo).toBeChecked();
  await page.getByRole('switch', { name: 'Toon op dashboard' }).click();

  await app.press('Locaties en reisgeschiedenis');
  // The mocked sign-in is enough for the switch, but not for the dashboard: its scanner stays
  // disabled.
  await app.sees('Je aanmelding bij Trevvo is nog niet klaar.');
  await expect(page.getByTestId('button-navigate-to-qr-scanner')).toBeDisabled();

  await app.restart();
  await expect(page.getByTestId('trevvo-widget-card')).toContainText(/Aan.*vragen je aandacht/);
  await app.takesPicture('home');

  await app.restart('menu');
  for (const button of ['Developer menu', 'Test screens', 'Vibe test', 'Pretend a failure']) await app.press(button);
  // Three screens were stacked on the menu: the developer menu, the test screens and the vibe
  // test.
  for (let screens = 0; screens < 3; screens++) await app.press(/^Terug/);
  await app.press(/Smart alerts/);
  await expect(page.getByTestId('warning-card-prerequisites-error')).toBeVisible();
});

test.describe('signed in', () => {
  test.use({ locale: 'en-GB', permissions: ['geolocation', 'accelerometer', 'clipboard-read', 'clipboard-write'] });

  test('a traveller logs in to the web dashboard by its QR code', async ({ app, page, context }) => {
    await app.open();
    await app.opensDeveloperMenu();
    for (const button of ['Test screens', 'Vibe test', 'Pretend a sign-in']) await app.press(button);
    for (let screens = 0; screens < 3; screens++) await app.press('Back');
    await app.press(/Smart alerts/);
    await app.press('Locations & travel history');
    await app.press('Copy link');
    await app.press('OK');
    await app.takesPicture('start');
    const address = await page.evaluate(() => navigator.clipboard.readText());

    // The names of the errors that browsers give for a refused camera and a missing one. Each has
    // to lead to an explanation of its own.
    for (const [error, text] of [
      ['NotAllowedError', 'We need your permissions to use the camera.'],
      ['NotFoundError', 'We could not find a camera'],
    ] as const) {
      // Set before the scanner opens, since that is when the app asks for the camera.
      await withholdCamera(page, error);
      await app.press('Scan QR-code');
      await app.sees(text);
      await app.takesPicture('no-camera');
      await app.press('Back');
    }

    // A readable QR code with the wrong content, so it is the content that must be refused.
    await holdBeforeCamera(page, `data:image/png;base64,${await barcodePicture('QR', 'A pint of milk')}`);
    await app.press('Scan QR-code');
    await app.sees('That did not work');
    await app.takesPicture('wrong-code');

    // Opens the copied link in the same context, and takes the code from its image to hold before
    // the camera.
    const computer = await context.newPage();
    await computer.goto(address);
    const code = await computer.getByRole('img').getAttribute('src');
    await computer.close();
    await holdBeforeCamera(page, code!);
    await expect(async () => {
      // The camera may still show the first code for a moment.
      if (await page.getByTestId('button-try-again').isVisible()) await app.press('Try again');
      // Two seconds is short on purpose: when the first code was read again, the block has to fail
      // soon and press 'Try again'.
      await expect(page.getByTestId('button-done')).toBeVisible({ timeout: 2000 });
    }).toPass();

    await app.press('Done');
    await app.sees('Your own Veluno Trevvo');
    await app.doesNotSee('Warning');
    // Leaving the scanner must release the camera, which can take a moment after the screen has
    // gone.
    await expect.poll(() => isCameraOn(page)).toBe(false);
  });
});
