/*
 * Opens the test screens through the developer menu and tries them out. One test, run in both
 * languages, goes through the galleries and fails on any console error; the other drags a carousel
 * and reads the console to see that no item took the drag for a press.
 */
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

const galleries = ['Buttons overview', 'Icons overview', 'Typography overview', 'Markdown test', 'Bottomsheet test'];
/**
 * Stands in for pictures from the network, since one that fails to load would log a console error
 * and fail the test.
 */
const picture =
  '<svg xmlns="http://www.w3.org/2000/svg" width="320" height="180"><rect width="100%" height="100%"/></svg>';

async function openTestScreens(app: Traveller): Promise<void> {
  await app.open();
  await app.opensDeveloperMenu();
  await app.press('Test screens');
}

for (const locale of ['nl-NL', 'en-GB']) {
  test.describe(locale, () => {
    test.use({ locale });

    test('every gallery of the design system opens without an error', async ({ app }) => {
      const errors: string[] = [];
      app.page.on('console', (message) => {
        if (message.type() === 'error') errors.push(message.text());
      });
      await app.page.route('https://picsum.photos/**', (route) =>
        route.fulfill({ contentType: 'image/svg+xml', body: picture }),
      );

      await openTestScreens(app);
      for (const gallery of galleries) {
        await app.press(gallery);
        // Without this wait the picture could still show the list of test screens.
        await expect(app.page.getByRole('heading', { name: 'Test screens' })).toBeHidden();
        await app.takesPicture(gallery);
        await app.page.goBack();
      }
      expect(errors).toEqual([]);
    });
  });
}

test('a carousel within a sheet turns when a page is dragged over the half, and takes that for no press', async ({
  app,
}) => {
  const log: string[] = [];
  app.page.on('console', (message) => log.push(message.text()));
  await openTestScreens(app);
  await app.press('Bottomsheet test');
  await app.press('Show carousel bottom sheet');
  const shownItem = app.page.getByTestId('carousel').getByRole('button');
  await shownItem.hover(); // which waits until the sheet stands still
  const { y, height } = (await shownItem.boundingBox())!;

  // Two drags to the left lead to the items ending in 1 and 2, and one to the right leads back to
  // 1. Each text is awaited before the next drag starts.
  for (const [from, to, item] of [
    [340, 80, /1$/],
    [340, 80, /2$/],
    [80, 340, /1$/],
  ] as const) {
    await app.drags({ x: from, y: y + height / 2 }, { x: to, y: y + height / 2 });
    await expect(shownItem).toHaveText(item);
  }
  expect(log.filter((line) => line.startsWith('item click'))).toEqual([]);
});
