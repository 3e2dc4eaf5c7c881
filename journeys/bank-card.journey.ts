/*
 * Takes a traveller through the life of a linked payment card: linking it, reading and downloading
 * its trips, being reminded of it, renaming and removing it, and being warned on the home screen.
 * A test chooses a card from the gateway's bankCards and usually hands it to links, which walks
 * the wizard, lets looksUp enter code and amount, and ends with savesAs. Expected trip counts and
 * periods therefore rest on that card's data in the gateway, and on a test clock that begins on
 * March 2, 2026. The gateway also serves as witness, since its recorded requests show what the app
 * told the log and the analytics.
 */
import { readFile } from 'node:fs/promises';
import type { Download } from '@playwright/test';
import { type BankCard, bankCards } from '../gateway/bank-cards/bankCards';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

const { commuter, blocked, unused, inDebt, forgetful } = bankCards;

test.use({ locale: 'en-GB' });

/**
 * Needs the form with both fields on screen. As fill replaces what a field holds, it can also be
 * called again to correct an earlier attempt. The amount is typed without padding: 1250 cents
 * becomes "12.5" and 1200 becomes "12".
 */
async function looksUp(app: Traveller, { referenceCode, amountInCents }: BankCard) {
  await app.page.getByLabel('Reference code', { exact: true }).fill(referenceCode);
  await app.page.getByLabel('Payment amount').fill(String(amountInCents / 100));
  await app.press('Find my journey');
}

/**
 * Starts at the found payment and ends with the dialog closed. The kind chosen here comes back in
 * later texts: because of "Phone", the app says "Your phone has been saved!" and later "your phone
 * Holidays".
 */
async function savesAs(app: Traveller, name: string) {
  await app.press('Save card');
  await app.press('What kind of card is this?');
  await app.press('Phone');
  await app.page.getByLabel('Name', { exact: true }).fill(name);
  await app.page.getByRole('radio', { name: 'Green' }).click();
  await app.takesPicture('naming');
  // Anchored at both ends, since a loose "Save" would also fit "Save card".
  await app.press(/^Save$/);
  await app.sees('Your phone has been saved!');
  await app.takesPicture('saved');
  await app.press('Close');
}

async function links(app: Traveller, card: BankCard, name: string) {
  await app.open('menu/emv-my-bearers');
  // The order is that of the wizard's questions. "yesterday or earlier" is what leads on to the
  // code, whereas "travelled today" ends in a reminder, as the next two tests show.
  for (const answer of ['Link payment card', 'already travelled', 'yesterday or earlier', 'Enter code']) {
    await app.press(answer);
  }
  await looksUp(app, card);
  await savesAs(app, name);
}

/**
 * Reads the first page only, as pdf.js counts pages from 1. Pieces of text are joined with a
 * space, so a time and a stop that are drawn apart come out as "08:15 Korfhof".
 */
async function textOfPdf(download: Download): Promise<string> {
  const { getDocument } = await import('pdfjs-dist/legacy/build/pdf.mjs');
  // The path is given once the download has finished. Node reads the file into a Buffer, which
  // pdf.js refuses, hence the copy into a plain Uint8Array.
  const pdf = await getDocument({ data: new Uint8Array(await readFile(await download.path())), verbosity: 0 }).promise;
  const { items } = await (await pdf.getPage(1)).getTextContent();
  // Besides text, the list can hold markers of marked content, which have no str and count as
  // empty.
  return items.map((item) => ('str' in item ? item.str : '')).join(' ');
}

test('a traveller links a card, pages through its trips, narrows the period and takes it home as a PDF', async ({
  app,
  page,
  gateway,
}) => {
  const trips = page.getByTestId('bearer-trip');
  await links(app, commuter, 'Noor');
  // Trips come in pages of twenty: 20, then 40, then the last 8 make 48. With nothing left to
  // load, the button has to go as well.
  await expect(trips).toHaveCount(20);
  await app.takesPicture('history');
  await app.press('Load more');
  await expect(trips).toHaveCount(40);
  await app.press('Load more');
  await expect(trips).toHaveCount(48);
  await app.doesNotSee('Load more');

  await app.press('Select date');
  await app.press('Monday, February 2, 2026');
  // The exact match keeps "27" from being found inside a longer text, and the search stays within
  // the picker for the first day.
  await page.getByTestId('from-date-picker').getByText('27', { exact: true }).click();
  await app.press(/^Select$/);
  await app.press('Apply filters');
  await app.sees('Feb 27, 2026 - Mar 2, 2026');
  await expect(trips).toHaveCount(4);
  // A trip shows its time on one line and its stop on the next. The dot stops at a line break, so
  // "08:15\nKorfhof\n..." yields "08:15" and "Korfhof".
  const [time, stop] = (await trips.first().innerText()).match(/\d\d:\d\d\n.+/)![0].split('\n');

  await app.press('Download');
  // The wait begins before the click, because a download that starts at once would otherwise be
  // missed.
  const downloading = page.waitForEvent('download');
  await page.getByTestId('download-button').click();
  const download = await downloading;
  expect(download.suggestedFilename()).toBe('VELUNO 2026-02-27 - 2026-03-02.pdf');
  expect(await textOfPdf(download)).toContain(`${time} ${stop}`);

  // Comes after the download that succeeded, so the same button now meets a failing gateway and
  // has to say so.
  gateway.order('/emv', { status: 503, body: {} });
  await page.getByTestId('download-button').click();
  await app.sees('Something went wrong');
  await app.takesPicture('download-failed');

  // The log entry may arrive later than the message on screen, so it is waited for before the
  // requests are gathered.
  await expect.poll(() => JSON.stringify(gateway.asked('/log'))).toContain('download error');
  const toldToOthers = JSON.stringify([page.url(), gateway.asked('/log'), gateway.asked('/analytics')]);
  // Proves that the gathered text really holds what was sent. Without it, the check below would
  // also pass on an empty record.
  expect(toldToOthers).toContain('CardAdded');
  expect(toldToOthers.toLowerCase()).not.toContain(commuter.xBot);
});

test('a wrong code can be put right, and a linked card takes its reminder back', async ({ app, page }) => {
  const code = page.getByLabel('Reference code', { exact: true });
  await app.open('menu');
  await app.press('Travel with OVpay');
  await app.takesPicture('no-card');
  await app.press('Link payment card');
  await app.press('already travelled');
  await app.press('travelled today');
  await app.press('Remind me');
  await app.sees('Notification scheduled');
  await app.press('OK');
  await app.takesPicture('travelled-today');
  await page.getByTestId('modal-go-back-button').click();
  await app.press('yesterday or earlier');
  await app.takesPicture('question');
  await app.press('Enter code');

  // Too short to be a code. The field is left before the message is expected.
  await code.fill('NLOV12AB');
  await code.blur();
  await app.sees('Please check the code');
  await app.takesPicture('incomplete');
  await looksUp(app, blocked);
  await app.sees('This payment card cannot be linked');
  // Imitates a pasted line from a bank statement: the code in lower case with words around it. The
  // field has to keep the bare code in its original case. The amount is still the one entered for
  // the blocked card, which is why no payment is found.
  await code.fill(`02-03 OVpay ${commuter.referenceCode.toLowerCase()}, Lindervoort`);
  await app.press('Find my journey');
  await app.sees('We cannot find a payment with this code and this amount');
  await expect(code).toHaveValue(commuter.referenceCode);
  await app.takesPicture('wrong-amount');
  await looksUp(app, commuter);
  await app.sees('Your 2 latest trips');
  await app.takesPicture('found');
  await savesAs(app, 'Noor');

  // The reminder set earlier must be withdrawn once the card is linked. The stored list stays, but
  // empty.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('scheduledNotifications'))).toBe('[]');
});

test('a reminder opens the wizard, also over the screen that was left in its tab', async ({ app, clock }) => {
  await app.open('menu/emv-my-bearers');
  const answers = ['Link payment card', 'already travelled', 'travelled today', 'Remind me', 'OK', 'I understand'];
  for (const answer of answers) await app.press(answer);
  // Leaves the wizard open in its own tab, so that the reminder finds an older screen there.
  await app.press('Trip planner, tab');

  // A day and an hour is enough for the reminder to appear. That "Enter code" can then be pressed
  // shows that the wizard stands at the code, not at the screen that was left.
  await clock.moveOn({ days: 1, hours: 1 });
  await app.press('Connecting your payment card');
  await app.press('Enter code');
});

test('a card is renamed and removed, and both outlast the app', async ({ app, page, clock }) => {
  await links(app, unused, 'Noor');
  await app.press('Edit');
  await page.getByLabel('Name', { exact: true }).fill('Holidays');
  await page.getByRole('radio', { name: 'Yellow' }).click();
  await app.takesPicture('edit');
  await app.press(/^Save$/);
  await app.sees('No history found for your phone Holidays between Feb 2, 2026 and Mar 2, 2026');
  await app.takesPicture('no-history');
  // The period moves along with today: three days later both ends have shifted, from Feb 2 - Mar 2
  // to Feb 5 - Mar 5. The app is looked away from and back to before the new dates are expected.
  await clock.moveOn({ days: 3 });
  await app.lookAwayAndBack();
  await app.sees('between Feb 5, 2026 and Mar 5, 2026');

  await app.restart('menu/emv-my-bearers');
  await app.sees('Travel history from Holidays');
  await app.press('Edit');
  await app.press('Remove card');
  await app.press(/^Remove$/);
  await app.sees('No payment card linked yet');
  // The second restart shows that the removal itself was stored, just as the first did for the new
  // name.
  await app.restart('menu/emv-my-bearers');
  await app.sees('No payment card linked yet');
});

test('the home screen warns of a debt, and leads to its trips and to the page for paying', async ({ app, context }) => {
  await links(app, inDebt, 'Noor');
  await app.press('Trip planner, tab');
  await app.press('you have outstanding charges');
  await app.sees(/You still owe €\d+\.\d\d/);
  await expect(app.page.getByText('Traveled with')).toHaveCount(2);
  await app.takesPicture('debt');
  expect(app.page.url()).not.toContain(inDebt.xBot);

  const opening = context.waitForEvent('page');
  await app.press('Fulfill debt');
  await expect((await opening).getByRole('heading').first()).toBeVisible();
});

test('the home screen warns of missed check-ins, and leads to those trips', async ({ app }) => {
  await links(app, forgetful, 'Noor');
  await app.press('Trip planner, tab');
  await app.press('you forgot to check in or out');
  await app.sees('you may have paid too much');
  await app.takesPicture('missed');
  // Counts visible texts only, so that the same words on a screen kept hidden in the page do not
  // add to the two.
  await expect(app.page.getByText('Missed check out').filter({ visible: true })).toHaveCount(2);
});
