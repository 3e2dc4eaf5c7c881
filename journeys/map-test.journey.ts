/*
 * Tries the map's building blocks on the app's own test screens, reached through the developer
 * menu before each test. It covers pressing and moving markers, clustering, and keeping a route in
 * view above a sheet. The helpers zoomOut and changedMarkers are the same as in
 * map-kit.journey.ts, so a change in how Leaflet builds its DOM touches both files.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './harness/test';

test.use({ geolocation: { latitude: 52.378, longitude: 4.8997, accuracy: 10 }, permissions: ['geolocation'] });

test.beforeEach(async ({ app }) => {
  await app.open('menu');
  await app.opensDeveloperMenu();
  await app.press('Test screens');
  await app.press('Map test');
});

test('markers can be pressed, and one that moves leaves the others alone', async ({ app }) => {
  await app.press('Markers');
  const stop = app.page.getByTestId('stop-Tram');
  // The XPath step goes two elements up from the text, to the one whose background shows the
  // selection.
  const bubble = stop.getByText('Tram').locator('../..');
  // Read before the press as the browser computes it, which is also the form that toHaveCSS
  // compares, so no colour has to be written down here.
  const dark = await bubble.evaluate((element) => getComputedStyle(element).backgroundColor);
  await stop.click();
  await expect(bubble).not.toHaveCSS('background-color', dark);
  await app.page.getByTestId('map-marker-End').press('Enter');
  await app.sees('End');
  await app.takesPicture('markers');

  // One second is watched, without a retry: the marker moves by itself, so exactly its id must
  // turn up in that second.
  expect(await changedMarkers(app.page)).toEqual(['moving-marker']);
});

test('far out, markers gather in clusters that open when pressed', async ({ app }) => {
  await app.press('500');
  const stops = app.page.getByTestId('stop-marker').filter({ visible: true });
  await expect(stops.first()).toBeVisible();
  await app.page.getByTestId('map-internal').focus();
  for (let i = 0; i < 4; i++) await zoomOut(app.page);
  const clusters = app.page.getByTestId('map-cluster').filter({ visible: true });
  await expect(clusters.first()).toBeVisible();
  await app.takesPicture('clusters');
  // Read before the press, because the cluster is gone afterwards.
  const count = Number(await clusters.first().textContent());
  expect(count).toBeGreaterThan(1);

  await clusters.first().click();
  await expect(clusters).toHaveCount(0);
  // A cluster that said 12 must leave at least 12 stops visible. More is fine, since stops outside
  // it count too.
  expect(await stops.count()).toBeGreaterThanOrEqual(count);
});

test('a route stays in view above its sheet, which follows mouse, wheel and keyboard', async ({ app }) => {
  const { page } = app;
  await app.press('Route');
  const handle = page.getByTestId('bottom-sheet-handle');
  const top = async () => (await handle.boundingBox())!.y;
  const expectInView = async () => {
    // Without this pause the check could pass at once on the position that the map had before it
    // began to move.
    await page.waitForTimeout(1000); // The map has set out for the route.
    await expect(async () => {
      const map = (await page.getByTestId('map-internal').boundingBox())!;
      // The list is taken afresh on each try, so markers that appear later are checked too.
      for (const marker of await page.locator('[data-testid^="map-marker-"]').all()) {
        const box = (await marker.boundingBox())!;
        expect(box.y).toBeGreaterThan(map.y);
        expect(box.y + box.height).toBeLessThan(await top());
      }
    }).toPass();
  };
  await expectInView();
  await app.press('Other route');
  await expectInView();
  await app.takesPicture('sheet half open');

  const middle = await top();
  await page.mouse.move(195, middle + 18);
  await page.mouse.down();
  // The button stays down between the two moves. With middle at 420 the pointer goes from 438 to
  // 270 and then 160, so the top should reach about 252 and then 142, under the limits of 290 and
  // 150.
  await page.mouse.move(195, middle - 150, { steps: 10 });
  await expect.poll(top).toBeLessThan(middle - 130);
  await page.mouse.move(195, middle - 260, { steps: 10 });
  await page.mouse.up();
  await expect.poll(top).toBeLessThan(middle - 270);
  await handle.press('ArrowDown');
  // Zero digits means less than half a pixel off: one key press has to bring back the exact
  // half-open position.
  await expect.poll(top).toBeCloseTo(middle, 0);

  const last = page.getByRole('button', { name: 'Last' });
  // The wheel turns whatever lies under the mouse, so it is put over the sheet rather than the
  // map.
  await page.mouse.move(195, middle + 150);
  // How far there is to scroll isn't fixed, so the wheel turns until the last button is wholly in
  // view.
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
  // At the lowest zoom level the style would stay the same and this would fail, so a test can't
  // ask for more levels than the map has.
  await expect(scale).not.toHaveAttribute('style', before);
  await expect(page.locator('.leaflet-zoom-anim')).toHaveCount(0);
}

/** The test ids of the markers in which anything changes during a second. */
function changedMarkers(page: Page): Promise<(string | null)[]> {
  return page.evaluate(async () => {
    const changed = new Set<string | null>();
    const observer = new MutationObserver((changes) => {
      for (const { target } of changes) {
        // A change of text is reported on the text node, which has no closest(), so the search
        // starts from its parent.
        const element = target instanceof Element ? target : target.parentElement;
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
