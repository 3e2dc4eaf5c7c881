import { PushServer } from '../gateway/push/PushServer';
import { expect, test } from './harness/test';

test.use({ locale: 'en-GB' });

test('a traveller chooses lines, days and times, and the device gets their topics', async ({ app, page, gateway }) => {
  const topics = () => gateway.resolve(PushServer).topics();
  await app.open('menu/pingel');
  await app.takesPicture('off');
  await page.getByRole('switch', { name: 'Notification' }).click();

  await app.press('Select period');
  await app.press('Evening rush hour');
  await app.press('Select period');
  await app.takesPicture('time-slots');
  await app.press('Morning rush hour');
  await app.press('Remove: Evening rush hour');
  for (const day of ['Tue', 'Wed', 'Thu', 'Fri', 'Sun']) await page.getByRole('switch', { name: day }).click();
  await app.takesPicture('days');

  await page.getByRole('switch', { name: 'Bus N31' }).click();
  await app.press('Select all lines: Metro');
  await expect.poll(() => topics().filter((topic) => topic.startsWith('line_')).length).toBeGreaterThan(2);
  await app.takesPicture('lines');
  await app.press('Deselect all lines: Metro');
  await expect.poll(topics).toEqual(['day_monday', 'day_sunday', 'language_en', 'line_231', 'time_0700-0900']);

  await app.restart('menu/pingel');
  await expect(page.getByRole('switch', { name: 'Bus N31' })).toBeChecked();
  await expect
    .poll(() => gateway.asked('/analytics').at(-1)?.query)
    .toMatchObject({ dimension4: 'Ja', dimension11: 'Ja' });
  await page.getByRole('switch', { name: 'Notification' }).click();
  await expect.poll(topics).toEqual([]);
});

test.describe('in Dutch', () => {
  test.use({ locale: 'nl-NL' });

  test('leaving with an unfinished choice takes a confirmation', async ({ app, page }) => {
    await app.open('menu/pingel');
    await page.getByRole('switch', { name: 'Notificatie' }).click();
    await app.press('Terug');
    await expect(page.getByRole('alertdialog')).toContainText('kies je nog:\n1 of meer tijdsperiode\n1 of meer lijnen');
    await app.takesPicture('warning');
    await app.press('Aanpassen');
    await app.sees('Pingel instellen');

    await app.press('Terug');
    await app.press('Sluiten');
    await app.doesNotSee('Pingel instellen');
  });
});

test('a message that is sent by hand shows as a banner', async ({ app, page, gateway, context }) => {
  await app.open('menu/pingel');
  await page.getByRole('switch', { name: 'Notification' }).click();
  await expect.poll(() => gateway.resolve(PushServer).topics()).toContain('day_monday');

  const sender = await context.newPage();
  await sender.goto(`${gateway.url}/web/push`);
  await sender.getByLabel('Kind').selectOption('Travel costs');
  await sender.getByLabel('Title').fill('<b>Travel costs</b>');
  await sender.getByRole('button', { name: 'Send' }).click();
  await expect(sender.getByRole('status')).toHaveText('Sent to 1 device.');
  await sender.close();

  await app.sees('<b>Travel costs</b>');
  await app.takesPicture('banner');
  await app.press('Travel costs');
  await expect(page.getByRole('alertdialog')).toContainText('Allow ten minutes more');
});
