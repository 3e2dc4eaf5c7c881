/*
 * Drags a real mouse over the tiles of the swipe board on the map and expects journeys when the
 * button is released. Both tests start on the board that the beforeEach hook opens, with a fixed
 * position granted as geolocation. One covers the tiles that are there and the same trip by
 * keyboard, the other a tile the traveller adds. swipeOver ends with the button still down, so the
 * caller releases it with page.mouse.up(), which leaves room for a picture halfway.
 */
import type { Page } from '@playwright/test';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

const myLocation = 19;
const otherLocation = 20;

test.use({ geolocation: { latitude: 52.378, longitude: 4.8997, accuracy: 10 }, permissions: ['geolocation'] });

test.beforeEach(async ({ app, page }) => {
  await app.open('map');
  await app.press('Highlights');
  await app.sees('Centraal Station');
  await page.getByTestId('swipe-demo').click();
});

test('a swipe from here to a tile shows journeys, and leaves the planner tab alone', async ({ app, page }) => {
  await app.sees('Mijn locatie');
  await swipeOver(page, myLocation, 0, 2);
  await app.takesPicture('swiping');
  await page.mouse.up();
  await app.seesJourneys();
  await expect(shown(page, 'route-location-to')).toContainText('Dierenpark Hertenkamp');
  await app.takesPicture('journeys');

  await page.goBack();
  // A swipe that starts at this tile does not fix a start yet: after the release the place is
  // still to be found, while tile 4 has already set the destination.
  await swipeOver(page, otherLocation, 4);
  await page.mouse.up();
  await app.findsPlace('Lindenpark');
  await expect(shown(page, 'route-location-from')).toContainText('Lindenpark');
  await expect(shown(page, 'route-location-to')).toContainText('Stadion Zuiderkruis');

  await app.press('Reisplanner, tab');
  // The swiped trip must not leak into the planner, which holds a destination of its own.
  await expect(shown(page, 'route-location-to')).not.toContainText('Zuiderkruis');

  await app.restart('map');
  await app.press('Highlights');
  await app.pressByKeyboard('Reis vanaf Centraal Station');
  await expect(page.getByTestId('swipe-demo')).toHaveCount(0);
  await app.pressByKeyboard('Reis naar Planetarium');
  await app.seesJourneys();
});

test('a traveller makes an own tile with a photo, and swipes to it', async ({ app, page }) => {
  await app.press('Bewerk');
  await app.takesPicture('editing');
  await app.press('Zoutwaag');
  await app.sees('Persoonlijke locaties');
  await app.press('Eigen locatie toevoegen');
  await app.findsPlace('Honingbos');
  await page.getByTestId('ownTileName').fill('Oma');

  await choosesFile(app, 'README.md');
  await app.sees('Dit bestand is geen foto');
  await app.press('OK');
  await choosesFile(app, 'gateway/cms/content/pictures/tile-wood.png');
  await expect(page.getByTestId('own-tile-image')).toBeVisible();
  await app.takesPicture('own tile');
  await page.getByTestId('addButton').click();
  await app.sees('Oma');
  await app.takesPicture('catalogue');
  await app.press('Oma');

  // Removed from the own tiles, it stays on the board with its photo.
  await page.getByTestId('changeable-tile-1').click();
  // Holding the button for 800 ms makes this a long press, which brings up the removal instead of
  // picking the tile.
  await page.getByTestId('PickerView').getByRole('button', { name: 'Oma' }).click({ delay: 800 });
  await app.press('Verwijderen');
  await expect(page.getByTestId('addOwnLocationBigButton')).toBeVisible();
  await page.goBack();
  await app.press('Gereed');

  await app.restart('map');
  await app.press('Highlights');
  await page.getByTestId('swipe-demo').click();
  const photo = page.getByTestId('swipe-tile-1').locator('img');
  // A picture that fails to load has a naturalWidth of 0, so the exact width proves that the photo
  // itself outlived both the removal and the restart.
  await expect(photo).toHaveJSProperty('naturalWidth', 195);
  await swipeOver(page, 0, 1);
  await page.mouse.up();
  await app.seesJourneys();
  await expect(shown(page, 'route-location-to')).toContainText('Oma');
});

function shown(page: Page, testID: string) {
  // Screens that stay mounted out of sight can hold the same test id, and Playwright refuses to
  // act on a locator with several matches.
  return page.getByTestId(testID).filter({ visible: true });
}

/** Leaves the mouse held down on the last tile. */
async function swipeOver(page: Page, ...tileIds: number[]): Promise<void> {
  for (const id of tileIds) {
    const tile = shown(page, `swipe-tile-${id}`);
    await tile.waitFor();
    // The box is null for an element that is not visible; the wait above is what justifies the
    // exclamation mark.
    const { x, y, width, height } = (await tile.boundingBox())!;
    await page.mouse.move(x + width / 2, y + height / 2, { steps: 5 });
    // The button goes down once the pointer is on the first tile. For 19, 0, 2 that means: move to
    // 19, press, drag to 0, drag to 2.
    if (id === tileIds[0]) await page.mouse.down();
  }
}

async function choosesFile(app: Traveller, path: string): Promise<void> {
  // Not awaited here, because the chooser opens through the press below. Awaiting first would
  // hang, and listening after the press could miss the event.
  const chooser = app.page.waitForEvent('filechooser');
  await app.press('Fotogalerij');
  await (await chooser).setFiles(path);
}
