/*
 * Follows a traveller through the sheets of the map: the nearby list, the details of a stop,
 * vehicle, service point or quay, and the way back. The tests press markers, rows, filters and
 * search results, then check that marker and sheet agree on what is selected. The list and a
 * details sheet take turns, so one being gone is checked as often as the other being there. Some
 * tests also use the harness's gateway, to read the requests made or to break an answer.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './harness/test';

test.use({ geolocation: { latitude: 52.378, longitude: 4.8997, accuracy: 10 }, permissions: ['geolocation'] });

test('a traveller presses a stop, reads its departures and goes back to the list', async ({ app, page }) => {
  await app.open('map/around-me');
  const list = page.getByTestId('map-bottom-sheet');
  const sheet = page.getByTestId('stop-details-bottom-sheet');
  await expect(stopMarkers(page).first()).toBeVisible();
  await app.takesPicture('stops');

  // The search stays within the map, and the name must end in the stop's name, so a row of the
  // list can't be pressed instead.
  await page
    .getByTestId('map-internal')
    .getByRole('button', { name: /, Zoutwaag$/ })
    .click();
  await expect(page.getByTestId('current-stop-marker')).toHaveText('Zoutwaag');
  await expect(sheet.getByTestId('next-departures-list')).toBeVisible();
  await expect(list).toBeHidden();
  await app.takesPicture('departures');

  await sheet.getByTestId('next-departures-list').getByRole('button').first().click();
  // Going back before the departure's own screen has replaced the map would leave the map itself.
  await expect(page.getByTestId('tab-toggle-header')).toBeHidden();
  await page.goBack();
  await expect(page.getByTestId('current-stop-marker')).toHaveText('Zoutwaag');

  await sheet.getByRole('button', { name: 'Terug' }).click();
  await expect(sheet).toBeHidden();
  await expect(page.getByTestId('current-stop-marker')).toHaveCount(0);
  await expect(rows(page).first()).toBeInViewport();
  await app.takesPicture('list');

  await rows(page).first().click();
  await expect(list).toBeHidden();
  // The second way to close the details, after the button: pulling the sheet down must also clear
  // the selected marker.
  await dragDown(page, sheet.getByTestId('bottom-sheet-handle'));
  await expect(page.getByTestId('current-stop-marker')).toHaveCount(0);
  await expect(list).toBeVisible();

  await rows(page).first().click();
  await expect(sheet).toBeVisible();
  // The third way: choosing another place while a stop is open closes its details and brings the
  // list back.
  await page.getByRole('textbox', { name: 'Adres, halte, station' }).fill('Planetarium');
  // The button stays down for 200 ms, as a finger does. A list that vanished as soon as the field
  // lost focus would be gone before the release, and the press would miss.
  await page.getByTestId('results-list').getByRole('button').first().click({ delay: 200 });
  await expect(sheet).toBeHidden();
  await expect(rows(page).first()).toBeInViewport();
});

test('a filter takes stops off the map, also after a restart', async ({ app, page }) => {
  await app.open('map');
  const metros = stopMarkers(page).filter({ hasText: 'Metro' });
  // Metro stops must be there first, or the later count of zero would also pass on a map that is
  // still empty. Attached is enough, as a marker may lie outside the view.
  await expect(metros.first()).toBeAttached();
  await page.getByTestId('map-bottom-sheet').getByTestId('bottom-sheet-handle').click();
  await page.getByRole('checkbox', { name: 'Metro' }).click();
  await expect(metros).toHaveCount(0);
  await app.takesPicture('without metros');

  await app.restart('map');
  // Waits for other stops after the restart, for the same reason: no markers at all would look
  // like a working filter.
  await expect(stopMarkers(page).first()).toBeAttached();
  await expect(page.getByRole('checkbox', { name: 'Metro' })).not.toBeChecked();
  await expect(metros).toHaveCount(0);
});

test.describe('in English, without the position', () => {
  // Replaces the permissions set for the whole file. The coordinates remain set, but the page may
  // not read them.
  test.use({ locale: 'en-GB', permissions: [] });

  test('the list is about the place that the traveller searches', async ({ app, page }) => {
    await app.open('map');
    await app.sees('Your location is not being shared');
    const field = page.getByRole('textbox', { name: 'Address, stop, station' });
    await field.fill('Olieslagersweg 27');
    await expect(page.getByTestId('results-list')).toBeVisible();
    await app.takesPicture('results');
    await page.getByTestId('results-list').getByRole('button').first().click({ delay: 200 });
    await app.sees('Near Olieslagersweg 27');
    await expect(page.getByTestId('results-list')).toHaveCount(0);

    await field.fill('xqzxqz');
    await app.sees('No results were found');
    await app.doesNotSee('Near Olieslagersweg');
    await field.fill('Lindenpark');
    // The results for the first text must be on screen before the text changes, or there would be
    // no old list for Enter to choose from by mistake.
    await expect(page.getByTestId('results-list')).toBeVisible();
    // Enter comes before the answer to the new text.
    await field.fill('Planetarium');
    await field.press('Enter');
    // Taking the first row of the old list would lead to Lindenpark, so this name shows that Enter
    // waited for the newest text.
    await app.sees('Near Planetarium');
    await expect(rows(page).first()).toBeAttached();
    await app.takesPicture('searched');
  });
});

test('a traveller looks at a shared bicycle, and plans a journey to a service point', async ({
  app,
  page,
  gateway,
  context,
}) => {
  await app.open('map');
  await page.getByTestId('map-bottom-sheet').getByTestId('bottom-sheet-handle').click();
  await page.getByText('Deelvervoer', { exact: true }).click();
  await expect(rows(page).first()).toBeVisible();
  await app.takesPicture('shared transport');
  await rows(page).first().click();
  await expect(page.getByTestId('current-maas-marker')).toBeVisible();
  await expect(page.getByTestId('map-bottom-sheet')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Navigeer naar' })).toBeInViewport();
  await app.takesPicture('shared vehicle');
  // Set on the context because the directions open in a new page, which a route on this page
  // wouldn't cover. It answers in place of the real site.
  await context.route(/travelmode=/, (route) => route.fulfill({ body: 'Directions' }));
  // Waiting starts before the press, otherwise the popup could open unheard.
  const directions = page.waitForEvent('popup');
  await app.press('Navigeer naar');
  await expect(await directions).toHaveURL(/origin=52\.378.*travelmode=walking/);
  await (await directions).close();
  // Keeps only the actions in the category Maas, in order. Both a missing and a repeated event
  // make the lists differ.
  await expect
    .poll(() => gateway.asked('/analytics').flatMap(({ query }) => (query.e_c === 'Maas' ? [query.e_a] : [])))
    .toEqual(['ShowDetails', 'NavigateTo']);

  await app.press('Terug');
  await page.getByRole('switch', { name: 'Servicepunten' }).click();
  await expect(rows(page).first()).toContainText('Zoutwaag');
  await app.takesPicture('service points');
  const filters = page.getByRole('checkbox');
  await filters.first().hover();
  await page.mouse.down();
  // Dragging the row of filters to the left edge must scroll it, so that the first box ends left
  // of x 0, without the release counting as a press that unchecks it.
  await page.mouse.move(0, (await filters.first().boundingBox())!.y + 20, { steps: 5 });
  await page.mouse.up();
  expect((await filters.first().boundingBox())!.x).toBeLessThan(0);
  await expect(filters.first()).toBeChecked();
  await app.press(/^Veluno Service & Tickets Centraal Service/);
  await app.sees('Blaasbalglaan 93');
  await expect(page.getByTestId('map-bottom-sheet')).toBeHidden();
  await app.takesPicture('service point');
  await app.press('Plan reis');
  await app.seesJourneys();
});

test('with stop accessibility on, the map shows quays with their scores', async ({ app, page, gateway }) => {
  await app.open('menu/stopwise');
  await page.getByRole('switch').first().click();
  await app.press('Kaart');
  const field = page.getByRole('textbox', { name: 'Adres, halte, station' });
  await field.fill('Kaapstanderweg');
  await field.press('Enter');
  // Both conditions must hold for the same element: the test id leaves out other buttons, and the
  // name picks one platform. A key press needs no free spot under the mouse, where markers may
  // overlap.
  await page
    .getByTestId('quay-marker')
    .and(page.getByRole('button', { name: /Kaapstanderweg, Tramperron B/ }))
    .press('Enter');
  const sheet = page.getByTestId('quay-details-bottom-sheet');
  await expect(sheet.getByText('Kaapstanderweg').first()).toBeInViewport();
  // The locator is looked up again at each use, so it still works after the visit to another tab.
  const total = sheet.getByRole('img', { name: /score/ }).first();
  await expect(total).toHaveAccessibleName(/score 3 van 3/);
  await expect(page.getByTestId('active-quay-marker')).toHaveCount(1);
  await expect(page.getByTestId('map-bottom-sheet')).toHaveCount(0);
  await app.takesPicture('quay');

  // The selected quay follows another aid, also when no new answer comes.
  gateway.order('/stopwise/Quays/GeoArea', 'broken connection');
  await app.press(/^Meer, tab/);
  await page.getByRole('switch', { name: 'Elektrische rolstoel' }).click();
  await app.press('Kaart, tab');
  // The score goes from 3 to 1 without a new answer, so it has to come from what the app already
  // holds.
  await expect(total).toHaveAccessibleName(/score 1 van 3/);
});

function stopMarkers(page: Page): Locator {
  return page.getByTestId('stop-marker');
}

/**
 * Covers whatever the list holds at that moment, be it stops, shared vehicles or service points.
 */
function rows(page: Page): Locator {
  return page.getByTestId('nearby-list').getByRole('button');
}

async function dragDown({ mouse }: Page, handle: Locator): Promise<void> {
  // Hovering waits until the handle stands still and puts the mouse on it. The drag ends at a
  // fixed height, so it only goes down from a handle above 830.
  await handle.hover();
  await mouse.down();
  await mouse.move(195, 830, { steps: 10 });
  await mouse.up();
}
