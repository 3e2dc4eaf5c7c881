/*
 * Checks how the map relates to the traveller's position: it follows, stops following once
 * dragged, resumes on request, and keeps its place when the traveller leaves and returns. The
 * distance between the user's mark and the middle of the map tells whether it follows. Without
 * permission there is no mark and no follow button, but still a map.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './harness/test';

const market = { latitude: 52.378, longitude: 4.8997, accuracy: 10 };
/**
 * About 900 metres north of the market, far enough to show whether the map goes along.
 */
const station = { latitude: 52.3862, longitude: 4.9001, accuracy: 10 };
const followButton = 'Volg huidige positie op kaart';

test.describe('with the position allowed', () => {
  test.use({ geolocation: market, permissions: ['geolocation'] });

  test('the map goes along, lets itself be dragged away, and goes along again', async ({ app, context }) => {
    await app.open('map');
    await expectInMiddle(app.page);
    await app.takesPicture('followed');

    await context.setGeolocation(station);
    // The old mark still stands in the middle just after the position changes, so an immediate
    // check would prove nothing.
    await app.page.waitForTimeout(2000);
    await expectInMiddle(app.page);
    await app.takesPicture('followed to the station');

    await dragMap(app.page, { x: 120, y: 160 });
    await expect(app.page.getByRole('button', { name: followButton })).toBeVisible();
    const away = (await position(app.page))!;
    await context.setGeolocation({ ...station, latitude: station.latitude + 0.0005 });
    // A step north moves the mark up the screen only if the map stays put; a map that follows
    // would bring it back to the middle.
    await expect.poll(async () => (await position(app.page))!.y).toBeLessThan(away.y - 10);

    await app.press(followButton);
    await expectInMiddle(app.page);
    await expect(app.page.getByRole('button', { name: followButton })).toHaveCount(0);
  });

  test('the map comes back as it was left', async ({ app }) => {
    await app.open('map');
    await expectInMiddle(app.page);
    await dragMap(app.page, { x: -90, y: 130 });
    await app.page.waitForTimeout(1000);
    const left = (await position(app.page))!;

    await app.press('Meer');
    // The map has left the page altogether, so its place must have been kept elsewhere.
    await expect(app.page.getByTestId('mapContainer')).toHaveCount(0);
    await app.press('Kaart');
    // A precision of -1 allows a difference of less than 5 pixels.
    await expect.poll(async () => (await position(app.page))?.x).toBeCloseTo(left.x, -1);
    expect((await position(app.page))!.y).toBeCloseTo(left.y, -1);
  });
});

test('without the position there is still a map of the city', async ({ app, gateway }) => {
  await app.open('map');
  await expect(app.page.getByTestId('map-internal')).toBeVisible();
  await expect.poll(() => gateway.asked('/map/ground').length).toBe(1);
  await dragMap(app.page, { x: 0, y: 200 });
  await expect(app.page.getByTestId('user-position')).toHaveCount(0);
  await expect(app.page.getByRole('button', { name: followButton })).toHaveCount(0);
  await app.takesPicture('not followed');

  // Whoever turns the wheel leaves the map before it has zoomed.
  await app.page.getByText('Highlights').evaluate((highlights) => {
    // Both events go out in one browser task, so the click comes before Leaflet's delayed zoom.
    // Two separate calls could let the zoom finish first.
    const map = document.querySelector('.leaflet-container')!;
    map.dispatchEvent(new WheelEvent('wheel', { deltaY: -300, clientX: 100, clientY: 300, bubbles: true }));
    (highlights as HTMLElement).click();
  });
  await app.page.getByTestId('SwipePlanner').waitFor();
});

/** Where the traveller's mark stands on the screen. */
async function position(page: Page) {
  const box = await page.getByTestId('user-position').boundingBox();
  return box && { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

async function expectInMiddle(page: Page): Promise<void> {
  const map = (await page.getByTestId('map-internal').boundingBox())!;
  const middle = { x: map.x + map.width / 2, y: map.y + map.height / 2 };
  await expect
    .poll(async () => {
      const mark = await position(page);
      // A mark without a box counts as infinitely far away, which keeps the poll going. Being 2
      // pixels off both ways gives 2.83 and passes.
      return mark ? Math.hypot(mark.x - middle.x, mark.y - middle.y) : Number.POSITIVE_INFINITY;
    })
    .toBeLessThan(3);
}

async function dragMap({ mouse }: Page, { x, y }: { x: number; y: number }): Promise<void> {
  await mouse.move(195, 420);
  await mouse.down();
  await mouse.move(195 + x, 420 + y, { steps: 12 });
  // Held still before letting go, the map doesn't run on.
  await mouse.move(195 + x, 420 + y, { steps: 5 });
  await mouse.up();
}
