/*
 * Follows one card number through the settings: refused when invalid, saved, still there after a
 * restart, and removed.
 */
import { expect, test } from './harness/test';

test('the number of an OV-chipkaart is saved, kept and removed', async ({ app, page }) => {
  const field = page.getByTestId('card-number-input');
  const openSetting = async () => {
    await app.press('Voorkeuren aanpassen');
    await app.press('OV-chipkaart');
  };
  await app.open('menu');
  await openSetting();

  // Sixteen digits as well, so the length alone doesn't make a number valid.
  await field.fill('1234567890123456');
  await field.blur();
  await app.sees('incompleet of ongeldig');
  await expect(page.getByTestId('add-card')).toBeDisabled();
  await app.takesPicture('invalid');
  await field.fill('3528-0412-7790-3165');
  await app.press('Opslaan');
  await app.sees('nummer is opgeslagen');

  await app.restart('menu');
  await openSetting();
  // Typed with hyphens, shown in groups of four with spaces.
  await expect(field).toHaveValue('3528 0412 7790 3165');
  // The number shown is the one already saved, so there is nothing to add.
  await expect(page.getByTestId('add-card')).toBeDisabled();
  await page.getByTestId('text-input-clear').click();
  await app.press('Verwijderen');
  await app.sees('nummer is verwijderd');
  await app.sees('Vul hier je OV');
  await expect(page.getByTestId('add-card')).toBeDisabled();
});
