/*
 * Operates the app with the keyboard and checks what it tells to someone who can't see it. The
 * ears begin to listen before the app opens, so that early announcements count too. A step often
 * waits for an announcement before the next key is pressed, which keeps the keyboard from running
 * ahead of the screen.
 */
import { samplePassword, submitLogin } from './harness/account';
import { Ears } from './harness/Ears';
import { inCityCentre } from './harness/position';
import { expect, test } from './harness/test';

test.use({ ...inCityCentre, locale: 'en-GB' });

test('by keyboard and by ear, from the form to the last leg of a journey', async ({ app, page }) => {
  const ears = await Ears.listenTo(page);
  await app.open();
  await app.pressByKeyboard('To:');
  // The text goes to whatever input has the focus, so this fails if opening the search leaves the
  // focus elsewhere.
  await page.locator('input:focus').fill('lindenp');
  await ears.hears('Found: ');
  await app.pressByKeyboard('Lindenpark, Metro/tram station');
  await app.pressByKeyboard('Plan your trip');
  await ears.hears('Travel advices');
  await ears.hears('Found: ');

  await app.pressByKeyboard(/^Departure \d\d:\d\d.*\. \d+ minutes\. no changes\./);
  await ears.hears('Travel details');
  await app.pressByKeyboard(/to /);
  const position = page.getByRole('slider', { name: 'Journey leg' });
  await position.focus();
  // The slider's spoken value is kept before the arrow key, because the leg's wording depends on
  // the journey found. It has to change, whatever it says.
  const first = await position.getAttribute('aria-valuetext');
  await page.keyboard.press('ArrowRight');
  await expect(position).not.toHaveAttribute('aria-valuetext', first!);
  await app.takesPicture('next leg');
});

test('a refused password and a refused code are told, and each dialog has a way out', async ({ app, page }) => {
  const ears = await Ears.listenTo(page);
  await app.open('menu/mijn-Veluno');
  await submitLogin(app, undefined, `${samplePassword}!`);
  await ears.hears('not known to us. You still have 2 attempts left');

  await app.open('tickets');
  await app.press(/action code/i);
  await app.types('no such code');
  await page.keyboard.press('Enter');
  await ears.hears('not valid');
  await app.takesPicture('refused code');
  await page.keyboard.press('Tab');
  await app.pressByKeyboard('Close');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Closing the dialog has to bring the focus back to the button that opened it, or a keyboard
  // user would lose their place.
  await expect(page.getByRole('button', { name: 'I have an action code' })).toBeFocused();
});

test('each next question of a wizard is told, and its pictures rest when asked to', async ({ app, page }) => {
  const ears = await Ears.listenTo(page);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await app.open('menu/emv-my-bearers');
  await app.pressByKeyboard('Link payment card');
  await app.pressByKeyboard(/already travelled/);
  await ears.hears('When did you travel?');
  await app.pressByKeyboard(/yesterday or earlier/);
  await ears.hears('Find the payment for your trip');
  // Animations that end by themselves are allowed. Those with infinite iterations are counted
  // throughout the dialog, its descendants included.
  const endless = await page
    .getByRole('dialog')
    .evaluate(
      (wizard) =>
        wizard.getAnimations({ subtree: true }).filter(({ effect }) => effect?.getTiming().iterations === Infinity)
          .length,
    );
  expect(endless).toBe(0);
});
