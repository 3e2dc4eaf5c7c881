import { expect, test } from './harness/test';

test.use({ geolocation: { latitude: 52.378, longitude: 4.8997 }, permissions: ['geolocation'] });

test.beforeEach(async ({ app }) => {
  await app.open();
  await app.pickPlace('to', 'Stadion Zuiderkruis');
  await app.press('Plan je reis');
});

test('earlier and later journeys come in without moving what is looked at', async ({ app }) => {
  const cards = app.page.getByTestId('trip-summary-btn');
  const times = () => cards.getByTestId('departure-time').allTextContents();
  await expect(cards.first()).toBeVisible();
  await app.page.waitForTimeout(700); // until the cards have unfolded
  const before = await times();

  for (const _ of ['at the top of the screen', 'scrolled down']) {
    const earlier = app.page.getByTestId('load-more-earlier-btn');
    await earlier.scrollIntoViewIfNeeded();
    const firstCard = (await cards.first().elementHandle())!;
    const { y } = (await firstCard.boundingBox())!;
    const count = await cards.count();
    await earlier.click();
    await expect.poll(() => cards.count()).toBeGreaterThan(count);
    expect((await firstCard.boundingBox())!.y).toBeCloseTo(y, 0);
  }

  const count = await cards.count();
  await app.page.getByTestId('load-more-later-btn').click();
  await expect.poll(() => cards.count()).toBeGreaterThan(count);
  const all = await times();
  expect(all.join()).toContain(before.join());
  expect(all).toEqual([...all].sort());
  await app.takesPicture('journeys');
});
