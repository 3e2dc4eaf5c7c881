/*
 * Walks through keeping, renaming, reordering and removing favorite places and routes in the app.
 * Within a test the steps build on each other: what one saves, a later one presses, so their order
 * matters. A restart in between discards the page, so that the list shown afterwards has to come
 * from storage. The last group begins with a stored record instead and checks what the app makes
 * of it.
 */
import type { Locator, Page } from '@playwright/test';
import { theCity } from '../gateway/city/theCity';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

const favoritesOf = (page: Page) => page.getByTestId('favorites').getByRole('button');
const handleOf = (page: Page, name: string) => page.getByRole('slider', { name });

/**
 * Types without choosing a result, unlike `findsPlace`, so that the heart of a result can be
 * pressed and the field emptied again later.
 */
async function search(app: Traveller, name: string): Promise<void> {
  await app.page.getByTestId('text-input').filter({ visible: true }).fill(name);
}

/** Takes hold of a row by mouse or finger, and lets go once it has pushed the other one aside. */
async function drag(handle: Locator, onto: Locator, by: 'mouse' | 'finger'): Promise<void> {
  // Hovering scrolls the handle into view and waits until it stands still, so the boxes measured
  // next hold, and it leaves the mouse where `mouse.down` has to land.
  await handle.hover();
  const [from, to] = [(await handle.boundingBox())!, (await onto.boundingBox())!];
  const x = from.x + from.width / 2;
  // Works in Chromium only. Playwright's own touchscreen can tap but not drag, hence the raw touch
  // events.
  const browser = await handle.page().context().newCDPSession(handle.page());
  const { mouse } = handle.page();
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ys: number[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: ys.map((y) => ({ x, y })) });

  await (by === 'mouse' ? mouse.down() : touch('touchStart', from.y + from.height / 2));
  let step = 0;
  await expect(async () => {
    // With tops at 100 and 160 and a height of 40, the pointer goes from 120 to 124, 126, 130 and
    // so on, up to 180 at step 20. From then on it alternates between 181 and 180, so that move
    // events keep coming while the rows settle.
    const y = from.y + from.height / 2 + (to.y - from.y) * Math.min(++step / 20, 1) + (step % 2);
    await (by === 'mouse' ? mouse.move(x, y) : touch('touchMove', y));
    // Fails, and so brings on the next step, until the other row has left its measured place by
    // more than half its height. Letting go earlier could leave the order as it was.
    expect(Math.abs((await onto.boundingBox())!.y - to.y)).toBeGreaterThan(to.height / 2);
  }).toPass({ intervals: [20] });
  await (by === 'mouse' ? mouse.up() : touch('touchEnd'));
}

test('a place is kept with the heart, and renamed, reordered and removed in the menu', async ({ app, page }) => {
  const name = page.getByLabel('Naam voor favoriet');
  await app.open();
  await app.press('Naar:');
  await search(app, 'Zwembad De Fuut');
  await page.getByRole('checkbox', { name: 'Zwembad De Fuut' }).first().click();
  await name.fill('');
  await expect(page.getByTestId('add-favorite-location')).toBeDisabled();
  await name.fill('Huis');
  await page.getByRole('switch', { name: 'Thuis' }).click();
  await app.takesPicture('new favorite');
  await app.press(/^Toevoegen/);
  await expect(page.getByRole('checkbox', { name: 'Zwembad De Fuut' }).first()).toBeChecked();
  await search(app, '');
  await expect(page.getByTestId('favorite-picker-locations')).toContainText('Huis');
  await app.takesPicture('hearts');

  await app.restart('menu/favorites');
  await app.press('Favoriet toevoegen');
  await app.findsPlace('Lindenpark');
  await app.press(/^Toevoegen/);
  await app.press('Huis');
  await name.fill('Thuis');
  await app.takesPicture('rename');
  await app.press('Opslaan');
  // A list of patterns checks number and order as well, so a leftover favorite would fail here.
  await expect(favoritesOf(page)).toHaveText([/^Thuis/, /^Lindenpark/]);
  await app.takesPicture('favorites');

  await drag(handleOf(page, 'Thuis'), handleOf(page, 'Lindenpark'), 'mouse');
  await expect(favoritesOf(page)).toHaveText([/^Lindenpark/, /^Thuis/]);
  // Thuis is the lower row by now, so `to.y - from.y` is negative and the finger moves up.
  await drag(handleOf(page, 'Thuis'), handleOf(page, 'Lindenpark'), 'finger');
  await expect(favoritesOf(page)).toHaveText([/^Thuis/, /^Lindenpark/]);
  await handleOf(page, 'Thuis').press('ArrowDown');
  await expect(handleOf(page, 'Thuis')).toHaveAttribute('aria-valuetext', 'Plaats 2 van 2');
  await expect(handleOf(page, 'Thuis')).toBeFocused();

  await app.restart('menu/favorites');
  await expect(favoritesOf(page)).toHaveText([/^Lindenpark/, /^Thuis/]);
  await app.press('Thuis');
  await app.press('Verwijderen');
  await expect(favoritesOf(page)).toHaveText([/^Lindenpark/]);
  await app.press('Terug');
  await app.sees('Voorkeuren aanpassen');
});

test.describe('in English', () => {
  test.use({ locale: 'en-GB' });

  test('a route is saved, changed and removed', async ({ app, page }) => {
    const routes = page.getByTestId('routes').getByRole('button');
    await app.open('menu');
    await app.press('Edit preferences');
    await app.takesPicture('preferences');
    await app.press('My routes');
    await app.press('Add route');
    // The button is checked first with neither end chosen, then with a departure alone. Both
    // rounds take Lindenpark, which brings up the message about identical locations.
    for (const end of ['departure', 'arrival']) {
      await expect(page.getByTestId('add-route')).toBeDisabled();
      await app.press(`Find ${end}`);
      await app.findsPlace('Lindenpark');
    }
    await app.sees('locations are identical');
    await expect(page.getByTestId('add-route')).toBeDisabled();
    await app.press('Find arrival');
    await app.findsPlace('Stadion Zuiderkruis');
    await expect(page.locator('.map-marker').last()).toBeInViewport();
    await app.takesPicture('new route');
    await app.press(/^Add$/);

    await app.press('Stadion Zuiderkruis');
    await app.press('Find departure');
    await app.findsPlace('Zoutwaag');
    await app.press('Save');
    await expect(routes).toHaveText([/Zoutwaag.*Stadion Zuiderkruis/]);
    await app.takesPicture('routes');
    await app.press('Stadion Zuiderkruis');
    await app.press('Remove');
    await expect(routes).toHaveCount(0);
    await app.doesNotSee('Change the order of your routes');
  });
});

test.describe('after an update from an old version', () => {
  const names = ['Zoutwaag', 'Lakenpoort'];
  test.use({
    // Naming `gateway` makes Playwright set up that fixture before `theCity()` is called here,
    // although its value is not used.
    stored: async ({ gateway: _ }, use) => {
      const favoriteStops = names.map((name) => theCity().stops.find((stop) => stop.name === name)!.code);
      await use({ departures: { favoriteStops, _persist: { version: 1 } } });
    },
  });

  test('the favorite stops come back as favorites', async ({ app, page }) => {
    await app.open('menu/favorites');
    await expect(favoritesOf(page)).toContainText(names);
  });
});
