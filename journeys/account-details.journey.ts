/*
 * Follows the personal details screen in English through a failed load, a refused edit, a saved
 * one, a refused deletion and an expired session. The steps build on each other in one visit, and
 * changes are checked in the gateway's own customer as well as on screen.
 */
import { Customers } from '../gateway/account/Customers';
import { sampleEmail } from '../gateway/account/sampleCustomer';
import { openAccount } from './harness/account';
import { expect, test } from './harness/test';

test.use({ locale: 'en-GB' });

test('details that load at the second attempt are edited through a trip to the background and a refusal', async ({
  app,
  page,
  gateway,
  clock,
}) => {
  const customer = gateway.resolve(Customers).byEmail(sampleEmail)!;
  await openAccount(app);
  // Ordered after the login, so that this failure meets the details screen.
  gateway.order('/mijn-veluno/login', { status: 503 });
  await app.press('My personal information');
  await app.sees('Oops, something went wrong');
  await app.takesPicture('not-loaded');
  gateway.mend();
  await app.press('Try again');
  await app.sees('NL00 VLNO 0123 4567 89');
  await app.takesPicture('details');

  await app.press('Edit');
  // The angle brackets are what the refusal is about; the input must survive both the trip to the
  // background and that refusal.
  await page.getByLabel('Phone number').fill('<010>');
  await app.lookAwayAndBack();
  await app.press('Done');
  await app.isTold('characters which cannot be saved');
  await expect(page.getByLabel('Phone number')).toHaveValue('<010>');
  await app.takesPicture('editing');
  await app.press('Back');
  await app.sees('Discard your changes?');
  await app.takesPicture('leaving');
  await app.press('Keep editing');

  await page.getByLabel('Phone number').fill('010 000 0042');
  await clock.moveOn({ hours: 1 });
  await app.press('Done');
  await app.sees('010 000 0042');
  // Polled, because the screen may show the new number before the gateway has stored it.
  await expect.poll(() => customer.person.PhoneNumber).toBe('010 000 0042');

  await page.getByRole('switch', { name: 'Aanbiedingen' }).click();
  await expect.poll(() => customer.optIns).toEqual(['OPTVELUNO', 'OPTAAN']);
  await app.press('Delete account');
  await app.press('Remove');
  await expect(page.getByRole('alertdialog')).toContainText('Failed to delete account');
  await app.press('Close');
  await app.takesPicture('wishes');

  // The session runs out altogether while the screen is open.
  await clock.moveOn({ days: 100 });
  // Coming back to the foreground is what makes the app notice the expired session.
  await app.lookAwayAndBack();
  await app.sees('Login MyVeluno');
  await app.doesNotSee('Elzenrode');
});
