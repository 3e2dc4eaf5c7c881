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
  const other = new Traveller(await context.newPage(), gateway.url, (name) => name);
  await Promise.all([app.open(), other.open()]);
  await app.pickPlace('to', 'Stadion Zuiderkruis');
  await other.pickPlace('to', 'Zwembad De Fuut');

  for (const traveller of [app, other]) {
    await traveller.restart();
    await expectRemembered(traveller, 'Stadion Zuiderkruis', 'Zwembad De Fuut');
  }
});
