/*
 * Changes settings from the menu and checks that they last: the language, which applies at once
 * and then restarts the app, and two hidden modes switched by tapping headings.
 */
import { expect, test } from './harness/test';

test('another language holds at once, and after the restart that follows', async ({ app }) => {
  await app.open('menu');
  await app.press('Voorkeuren aanpassen');
  await app.takesPicture('preferences');
  await app.press('Instellingen');
  await app.press('Pushmeldingen');
  await app.sees('naast de adresbalk');
  await app.press(/^OK/i);
  await app.press('Terug');

  await app.press('Taal');
  // Choosing the language already in use must not ask for a restart.
  await app.page.getByRole('radio', { name: 'Nederlands', checked: true }).click();
  await app.doesNotSee('Taal veranderen');
  await app.takesPicture('languages');
  await app.page.getByRole('radio', { name: 'English' }).click();
  await app.sees('Change language');
  await app.page.keyboard.press('Escape');
  await app.takesPicture('restart');

  // Listening starts before the press, so a quick reload isn't missed. The question has also
  // outlived Escape, or there would be no OK to press.
  const restarted = app.page.waitForEvent('load');
  await app.press('OK');
  await restarted;
  await app.sees('Plan your trip');
  await expect(app.page.locator('html')).toHaveAttribute('lang', 'en');
});

test('taps on two headings switch developer mode and test mode', async ({ app }) => {
  const tap = (name: string, clickCount: number) => app.page.getByRole('heading', { name }).click({ clickCount });
  await app.open('menu');
  await app.takesPicture('menu');
  await tap('Reisinformatie', 6);
  await tap('Service', 4);
  await app.sees('Service (test mode)');
  await app.doesNotSee('Developer options');

  // Six taps weren't enough and the seventh is, even with taps on the other heading in between.
  await tap('Reisinformatie', 1);
  await app.sees('Developer options');
  await app.restart('menu');
  await app.sees('Service (test mode)');
  await app.takesPicture('unlocked');
  await app.press('Developer menu');
  await app.press('Schakel developermenu uit');
  await app.sees('Reisinformatie');
  await app.doesNotSee('Developer options');
});
