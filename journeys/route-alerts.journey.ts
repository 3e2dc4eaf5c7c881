/*
 * Covers alerts from both sides: the choices that a traveller makes become topics on the gateway's
 * push server, and messages sent to a topic come back as banners in the app. The tests first
 * switch notifications on and wait until the topics have arrived, because a message only reaches a
 * device that has its topic. The last test needs no server message: it moves the clock to bring up
 * the reminder of a ticket.
 */
import { PushServer } from '../gateway/push/PushServer';
import { readBarcode } from './harness/readBarcode';
import { activates, paysForCart } from './harness/shopping';
import { expect, test } from './harness/test';

test.use({ locale: 'en-GB' });

test('a traveller chooses lines, days and times, and the device gets their topics', async ({ app, page, gateway }) => {
  // Handed to the polls as a function, so that each try reads the topics that the server has at
  // that moment.
  const topics = () => gateway.resolve(PushServer).topics();
  await app.open('menu/pingel');
  await app.takesPicture('off');
  await page.getByRole('switch', { name: 'Notification' }).click();

  await app.press('Select period');
  await app.press('Evening rush hour');
  await app.press('Select period');
  await app.takesPicture('time-slots');
  await app.press('Morning rush hour');
  // Evening was chosen first and morning after it, so removing evening leaves just the slot from 7
  // to 9.
  await app.press('Remove: Evening rush hour');
  // Each click reverses a day. Monday to Friday start switched on and the weekend off, so this
  // switches four days off and Sunday on, which leaves Monday and Sunday.
  for (const day of ['Tue', 'Wed', 'Thu', 'Fri', 'Sun']) await page.getByRole('switch', { name: day }).click();
  await app.takesPicture('days');

  await page.getByRole('switch', { name: 'Bus N31' }).click();
  await app.press('Select all lines: Metro');
  // The bus gives one line topic, so more than two means that at least two metro lines were added.
  await expect.poll(() => topics().filter((topic) => topic.startsWith('line_')).length).toBeGreaterThan(2);
  await app.takesPicture('lines');
  await app.press('Deselect all lines: Metro');
  // The full list, so a metro line or an evening slot left behind would fail here. The one line
  // that remains is Bus N31.
  await expect.poll(topics).toEqual(['day_monday', 'day_sunday', 'language_en', 'line_231', 'time_0700-0900']);

  await app.restart('menu/pingel');
  await expect(page.getByRole('switch', { name: 'Bus N31' })).toBeChecked();
  await expect
    .poll(() => gateway.asked('/analytics').at(-1)?.query)
    .toMatchObject({ dimension4: 'Ja', dimension11: 'Ja' });
  await page.getByRole('switch', { name: 'Notification' }).click();
  // Switching off drops the language topic too, not just the chosen lines, days and times.
  await expect.poll(topics).toEqual([]);
});

test.describe('in Dutch', () => {
  test.use({ locale: 'nl-NL' });

  test('leaving with an unfinished choice takes a confirmation', async ({ app, page }) => {
    await app.open('menu/pingel');
    await page.getByRole('switch', { name: 'Notificatie' }).click();
    await app.press('Terug');
    // Days aren't asked for, since the weekdays are on from the start.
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
  // Sending before the device has its topics could reach no device at all.
  await expect.poll(() => gateway.resolve(PushServer).topics()).toContain('day_monday');

  const sender = await context.newPage();
  await sender.goto(`${gateway.url}/web/push`);
  await sender.getByLabel('Kind').selectOption('Travel costs');
  // The tags have to appear as typed, so the title is shown as text and not as markup.
  await sender.getByLabel('Title').fill('<b>Travel costs</b>');
  await sender.getByRole('button', { name: 'Send' }).click();
  await expect(sender.getByRole('status')).toHaveText('Sent to 1 device.');
  await sender.close();

  await app.sees('<b>Travel costs</b>');
  await app.takesPicture('banner');
  await app.press('Travel costs');
  await expect(page.getByRole('alertdialog')).toContainText('Allow ten minutes more');
});

test('a pressed alert opens the disruptions that it is about, and a strange message opens nothing', async ({
  app,
  page,
  gateway,
}) => {
  const server = gateway.resolve(PushServer);
  // A locator searches anew each time it is used, so this one serves for both messages.
  const shownTab = page.getByTestId('disruptions-screen').locator('[aria-current=true]');
  const send = (title: string, data: Record<string, string>) =>
    server.send('day_monday', { notification: { title, body: 'Tram 3 is diverted.' }, data });
  await app.open('menu/pingel');
  await page.getByRole('switch', { name: 'Notification' }).click();
  await expect.poll(() => server.topics()).toContain('day_monday');
  // Away from the alert settings, so that any move made by a message shows in the address.
  await app.press('Departures, tab');

  // "constructor" is a name that every plain object inherits, so a careless lookup by type would
  // find something. The screen and url in the data have to be ignored as well.
  send('Strange', { type: 'constructor', screen: 'developer', url: 'velunoapp://tickets/mine' });
  await app.press(/^Strange/);
  await expect(page).toHaveURL(/\/departures$/);

  // Planned work opens the tab for the future, and an unplanned breakdown, further down, the one
  // for now.
  send('Works next week', { type: 'Pingel', disruptionCategory: 'gepland' });
  await app.press(/^Works next week/);
  await expect(page).toHaveURL(/\/planner\/disruptions\/future$/);
  await expect(shownTab).toHaveText('Future');
  await app.takesPicture('planned');
  await app.press('Back');

  send('A breakdown', { type: 'Pingel', disruptionCategory: 'ongepland' });
  await app.press(/^A breakdown/);
  await expect(shownTab).toHaveText('Now');
});

test('the reminder of a running ticket outlasts a restart, comes in time and shows the ticket', async ({
  app,
  page,
  clock,
}) => {
  await app.open('tickets/travel');
  await app.press(/^1.hour/);
  await paysForCart(app);
  await activates(app);
  await app.sees('Expires');

  // After 40 of the 60 minutes 20 are left, too early for the reminder. Six more minutes leave 14,
  // past the mark of 15.
  await clock.moveOn({ minutes: 40 });
  // The restart falls between buying and reminding, so the reminder can't depend on the page that
  // was open at the purchase.
  await app.restart('departures');
  await app.doesNotSee('Travel tip');
  await clock.moveOn({ minutes: 6 });
  await app.sees('You have 15 minutes left');
  await app.takesPicture('reminder');
  await app.press(/^Travel tip/);
  await expect(page).toHaveURL(/\/tickets\/mine$/);
  // Polled, as the code may be drawn a moment after the screen opens.
  await expect.poll(() => readBarcode(page)).toMatch(/^QRCode /);
  await app.doesNotSee('Travel tip');
});
