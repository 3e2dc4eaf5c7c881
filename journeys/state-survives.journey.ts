/*
 * Shows that picked places survive a restart, a second open page and a damaged record. Each test
 * picks places, restarts and looks for them in the planner's list of recent places. The last one
 * also goes into the browser's database, to spoil a record and to see what became of it.
 */
import { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

/** The planner's picker offers the places that were picked before. */
async function expectRemembered({ page }: Traveller, ...places: string[]): Promise<void> {
  await page.getByTestId('route-location-from').filter({ visible: true }).click();
  const remembered = page.getByTestId('recent-picker-locations').filter({ visible: true });
  for (const place of places) await expect(remembered).toContainText(place);
}

test('what was chosen a moment before the app closed is there when it opens again', async ({ app }) => {
  await app.open();
  await app.pickPlace('to', 'Stadion Zuiderkruis');
  await app.restart();
  await expectRemembered(app, 'Stadion Zuiderkruis');
  await app.takesPicture('remembered');
});

test('two open pages keep what was chosen in either', async ({ app, gateway, context }) => {
  // A second page in the same context shares its storage with the first, as two tabs of one
  // browser do.
  const other = new Traveller(await context.newPage(), gateway.url, (name) => name);
  // Both are open before either picks, so neither page has loaded the other's place at its start.
  await Promise.all([app.open(), other.open()]);
  await app.pickPlace('to', 'Stadion Zuiderkruis');
  await other.pickPlace('to', 'Zwembad De Fuut');

  for (const traveller of [app, other]) {
    await traveller.restart();
    await expectRemembered(traveller, 'Stadion Zuiderkruis', 'Zwembad De Fuut');
  }
});

/** Runs in the page. Gives the texts of the plain storage, after it has cut the named one in half. */
async function readStorage(nameToDamage?: string): Promise<string[]> {
  // Defined inside, because Playwright sends only the text of the function to the page and nothing
  // around it.
  const resultOf = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>((resolve) => request.addEventListener('success', () => resolve(request.result)));
  const database = await resultOf(indexedDB.open('veluno'));
  // Opened for writing even when only reading, as one transaction serves both uses.
  const table = database.transaction('plain', 'readwrite').objectStore('plain');
  const row = nameToDamage && (await resultOf(table.index('name').get(nameToDamage)));
  // Takes the last ten characters off the text and puts the row's other fields back as they were.
  if (row) table.put({ ...row, value: row.value.slice(0, -10) });
  // Requests in one transaction run in order, so this already reads the shortened text.
  return (await resultOf(table.getAll())).map(({ value }) => value);
}

test('a damaged record is kept aside, and the app remembers anew', async ({ app }) => {
  await app.open();
  await app.pickPlace('to', 'Stadion Zuiderkruis');
  await app.restart();
  await expectRemembered(app, 'Stadion Zuiderkruis');
  await app.page.evaluate(readStorage, 'persist:@veluno-redux/locations');

  await app.open();
  await app.pickPlace('to', 'Zwembad De Fuut');
  await app.restart();
  await expectRemembered(app, 'Zwembad De Fuut');
  const texts = await app.page.evaluate(readStorage, undefined);
  // The old place is in one text only, the damaged one that was kept. The new record began without
  // it.
  expect(texts.filter((text) => text.includes('Stadion Zuiderkruis'))).toHaveLength(1);
});
