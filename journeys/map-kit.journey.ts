/*
 * Drives the map in a browser and judges it by what the page shows: which markers change when a
 * vehicle moves, how clusters form and open, and how a route shares the screen with its bottom
 * sheet. Taps, keys and wheel turns go in through Playwright, and positions come back as bounding
 * boxes. The two helpers read Leaflet's own class names, so they depend on its DOM. Map movements
 * take time, so most checks are retried rather than read once.
 */
import type { Page } from '@playwright/test';
import { searchDepartures } from './harness/stops';
import { expect, test } from './harness/test';

test.use({ geolocation: { latitude: 52.378, longitude: 4.8997, accuracy: 10 }, permissions: ['geolocation'] });

test('a vehicle that moves leaves the other markers alone', async ({ app, page, clock }) => {
  await app.open('departures');
  await page.getByTestId('stop-card-LV1038').getByTestId('next-departure').nth(1).click();
  await expect(page.getByTestId('vehicle-marker')).toBeVisible();
  await clock.moveOn({ seconds: 30 });
  // Each poll watches for a whole new second. A second in which nothing changed, or another marker
  // changed too, is dropped and the next one is tried.
  await expect.poll(() => changedMarkers(page)).toEqual(['vehicle-marker']);
});

test('far out, stops gather in clusters that open when pressed', async ({ app, page }) => {
  await app.open('map');
  const stops = page.getByTestId('stop-marker').filter({ visible: true });
  await expect(stops.first()).toBeVisible();
  // zoomOut sends its key to whatever has the focus, so the map must have it first.
  await page.getByTestId('map-internal').focus();
  for (let i = 0; i < 3; i++) await zoomOut(page);
  const clusters = page.getByTestId('map-cluster').filter({ visible: true });
  await expect(clusters.first()).toBeVisible();
  await app.takesPicture('clusters');
  expect(Number(await clusters.first().textContent())).toBeGreaterThan(1);

  await clusters.first().press('Enter');
  await expect(clusters).toHaveCount(0);
  await expect(stops.nth(1)).toBeVisible();
});

test('a route stays in view above its sheet, which follows mouse, wheel and keyboard', async ({ app, page }) => {
  await app.open('departures');
  await searchDepartures(app, 'tram 5');
  await app.press('Tram 5');
  const handle = page.getByTestId('bottom-sheet-handle').filter({ visible: true });
  // Measured from the top of the window, so a smaller number means a higher sheet.
  const top = async () => (await handle.boundingBox())!.y;
  const ends = ['Korfhof', 'Korianderdreef'].map((name) => page.getByTestId(`map-marker-${name}`));
  await handle.hover(); // which waits until the sheet stands still
  // The whole block is retried, because map and sheet may still be moving; a marker without a box
  // throws and so leads to another try.
  await expect(async () => {
    const map = (await page.getByTestId('map-internal').boundingBox())!;
    for (const marker of ends) {
      const box = (await marker.boundingBox())!;
      expect(box.y).toBeGreaterThan(map.y);
      expect(box.y + box.height).toBeLessThan(await top());
    }
  }).toPass();
  await ends[0]!.press('Enter');
  await expect(page.getByTestId('map-internal').getByText('Korfhof')).toBeInViewport({ ratio: 1 });
  await app.takesPicture('sheet half open');

  const middle = await top();
  await page.mouse.move(195, middle + 18);
  await page.mouse.down();
  // The sheet has to follow while the button is still down. With middle at 500 the pointer goes
  // from 518 to 350, which takes the top to about 332, under the limit of 370.
  await page.mouse.move(195, middle - 150, { steps: 10 });
  await expect.poll(top).toBeLessThan(middle - 130);
  await page.mouse.move(195, middle - 260, { steps: 10 });
  await page.mouse.up();
  await expect.poll(top).toBeLessThan(middle - 270);
  await handle.press('ArrowDown');
  await expect.poll(top).toBeCloseTo(middle, 0);

  const last = page.getByRole('button', { name: /^Korianderdreef/ }).last();
  await page.mouse.move(195, middle + 150);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(last).toBeInViewport({ ratio: 1, timeout: 300 });
  }).toPass();
  await app.takesPicture('sheet open');
});

/** One level, to its end: a map that is zooming takes no other key. */
async function zoomOut(page: Page): Promise<void> {
  const scale = page.locator('.leaflet-proxy');
  const before = (await scale.getAttribute('style'))!;
  await page.keyboard.press('-');
  // Leaflet writes the zoom into this style. Waiting for the change first matters, since the
  // animation class is also absent before the zoom begins.
  await expect(scale).not.toHaveAttribute('style', before);
  await expect(page.locator('.leaflet-zoom-anim')).toHaveCount(0);
}

/** The test ids of the markers in which anything changes during a second. */
function changedMarkers(page: Page): Promise<(string | null)[]> {
  return page.evaluate(async () => {
    const changed = new Set<string | null>();
    const observer = new MutationObserver((changes) => {
      for (const { target } of changes) {
        const element = target instanceof Element ? target : target.parentElement;
        // A change outside a marker gives null, which spoils the comparison instead of going
        // unnoticed.
        changed.add(element?.closest('.map-marker')?.firstElementChild?.getAttribute('data-testid') ?? null);
      }
    });
    const markers = document.querySelector('.leaflet-marker-pane')!;
    observer.observe(markers, { attributes: true, characterData: true, childList: true, subtree: true });
    await new Promise((resolve) => setTimeout(resolve, 1000));
    observer.disconnect();
    return [...changed];
  });
}
