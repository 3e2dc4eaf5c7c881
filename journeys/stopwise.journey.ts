/*
 * Follows the accessibility scores of stops from the choice of a mobility aid to the quays, trips
 * and lifts where they show. The tests start with switchOn, since a score depends on the chosen
 * aid, and then go to a stop through the departures. One runs in English with larger text and the
 * keyboard. The last looks into the browser's storage, where the profile mustn't be readable.
 */
import { openStop, raiseSheet } from './harness/stops';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

/**
 * Expects the settings screen to be open already. It returns only when the switch is on, so the
 * caller can leave the screen at once.
 */
async function chooseAid({ page }: Traveller, name: string): Promise<void> {
  const button = page.getByRole('switch', { name });
  await button.press('Space');
  await expect(button).toBeChecked();
}

/**
 * For a traveller who hasn't used the feature yet: it presses the main switch without looking at
 * its state, so a second call would turn it off.
 */
async function switchOn(app: Traveller, aid: string): Promise<void> {
  await app.open('menu/stopwise');
  await app.page.getByTestId('switch').click();
  await chooseAid(app, aid);
}

test('a quay tells its score and why, and the score follows the mobility aid', async ({ app, page }) => {
  await switchOn(app, 'Elektrische rolstoel');
  await app.takesPicture('settings');
  await app.press('Vertrektijden');
  await openStop(app, 'Kaapstanderweg');
  await app.press('Stopmaat');
  await raiseSheet(app);
  await page.getByTestId('quays-list').waitFor();
  await app.takesPicture('quays');
  // The accessible name has to hold both the score and its reason, so that a screen reader tells
  // why without opening the quay.
  await page
    .getByTestId('quays-list')
    .getByRole('button', { name: /Tramperron B.*score 1 van 3\. De halte is 20 cm te smal/ })
    .click();
  await app.sees('Maak gebruik van de oprijplank.');
  await app.takesPicture('why');

  // Listens before the press, since the chat opens in a window of its own.
  const chat = page.waitForEvent('popup');
  await app.press('Geef feedback op deze halte-informatie');
  // The text ends in a colon and a space, ready for the traveller's own words after the name and
  // id of the stop.
  expect(new URL((await chat).url()).searchParams.get('text')).toMatch(/halte 'Kaapstanderweg' \(halte-id .+\): $/);
  await (await chat).close();

  await app.press('Info: Haltebreedte voor oprijplank');
  await app.sees('130 tot 150 cm');
  await expect(page.getByTestId('explanation-picture').locator('img')).toBeAttached();
  await app.takesPicture('explanation');
  await page.goBack();

  // The settings are still open under this tab, so another aid can be chosen without opening them
  // again.
  await app.press(/^Meer, tab/);
  await chooseAid(app, 'Wandelstok of krukken');
  await app.press('Vertrektijden');
  // The same quay went from 1 to 3 by changing the aid alone: the open details follow the profile
  // without being opened anew.
  await expect(
    page.getByTestId('quay-accessibility-details').getByRole('img', { name: /score/ }).first(),
  ).toHaveAccessibleName('Toegankelijkheidsscore 3 van 3. Deze halte past bij je reisprofiel.');
  await page.getByTestId('bottom-sheet-handle').filter({ visible: true }).press('ArrowDown');
  // A trial click does all the checks of a click without clicking. It fails if the lowered sheet
  // still covers the marker.
  await page.getByTestId('active-quay-marker').click({ trial: true });
  await app.takesPicture('quays on the map');
});

test.describe(() => {
  test.use({ locale: 'en-US' });

  test('the scores along a trip are reached by keyboard, in large text', async ({ app, page }) => {
    // Playwright has no option for the browser's font size, so this goes through the DevTools
    // protocol, which works only in Chromium.
    const browser = await page.context().newCDPSession(page);
    // Chromium's standard size is 16, so 24 makes text one and a half times as large.
    await browser.send('Page.setFontSizes', { fontSizes: { standard: 24 } });
    await switchOn(app, 'Electric wheelchair');
    await app.takesPicture('large settings');
    await app.press(/^Departures, tab/);
    await openStop(app, 'Korfhof');
    await raiseSheet(app);
    await page.getByTestId('next-departure').first().waitFor();
    await app.takesPicture('large stop');
    await app.pressByKeyboard(/^Tram 5, Korianderdreef/);
    await page.getByTestId('departure-route-bottom-sheet').waitFor();
    await raiseSheet(app);
    // Tabs to the score instead of clicking it, which proves that the keyboard reaches it and that
    // its name explains it.
    await app.tabTo(/^Accessibility score 3, select for more details\. This stop suits/);
    await app.takesPicture('large scores');
    await page.keyboard.press('Enter');
    await app.sees('Getting onto the stop');
    await app.takesPicture('large quay');
  });
});

test('a metro quay along a trip leads to the lifts that are out of order', async ({ app, page }) => {
  await switchOn(app, 'Scootmobiel');
  await app.press('Vertrektijden');
  await openStop(app, 'Zoutwaag');
  await raiseSheet(app);
  await app.press(/^Metro 6/);
  await app.press(/^Toegankelijkheidsscore 3/);
  await page.getByTestId('quay-feedback').waitFor();
  await app.takesPicture('metro quay');
  await app.press('Open storingen');
  await expect(page.getByRole('heading', { name: 'Storingen', exact: true })).toBeVisible();
  // The quay's details have to make way for the disruptions and not stay on top of them.
  await app.doesNotSee('Toegankelijkheid van de halte');
  await app.press('Terug');
  // Going back ends at the trip from which the quay was opened.
  await expect(page.getByTestId('departure-route-bottom-sheet')).toBeVisible();
});

test('the profile holds after a restart, and cannot be read in storage', async ({ app, page }) => {
  await switchOn(app, 'Rollator');
  const width = page.getByTestId('width-input');
  await expect(width).toHaveValue('70');
  await width.fill('160');
  await width.blur();
  await app.sees('maximaal 150cm');
  await app.takesPicture('too wide');
  await page.getByTestId('cm10-button').click();
  // 70 again: the refused 160, over the maximum of 150, wasn't kept.
  await expect(width).toHaveValue('70');
  // The letter is dropped, so this becomes the 95 that is expected after the restart.
  await width.fill('9x5');
  await width.blur();
  await app.press('Bekijk toegankelijkheid haltes');
  await expect(page).toHaveURL(/\/map$/);

  await app.restart('menu/stopwise-settings');
  await expect(page.getByTestId('walker-button')).toBeChecked();
  await expect(page.getByTestId('cm10-button')).toBeChecked();
  await expect(width).toHaveValue('95');
  const stored = await page.evaluate(readAllStorage);
  // Shows that the profile is in storage at all. Without it, the next check would also pass on an
  // empty one.
  expect(stored).toContain('@veluno-redux/stopwise');
  expect(stored).not.toMatch(/walker|mobilityAid/);
});

/** Runs in the page. */
async function readAllStorage(): Promise<string> {
  // Part of the function because the page receives nothing else from this module.
  const resultOf = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>((resolve) => request.addEventListener('success', () => resolve(request.result)));
  const database = await resultOf(indexedDB.open('veluno'));
  // Reads each table in a transaction of its own, whatever the tables are called, so a new one is
  // searched as well.
  const tables = Array.from(database.objectStoreNames, (name) =>
    resultOf(database.transaction(name).objectStore(name).getAll()),
  );
  // Spreading copies the entries of localStorage into a plain object, so that one search covers
  // both kinds of storage.
  return JSON.stringify([await Promise.all(tables), { ...localStorage }]);
}
