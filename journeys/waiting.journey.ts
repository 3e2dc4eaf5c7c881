/*
 * Follows the offer of free articles until it ends, either because it was opened three times or
 * because the traveller closed it. In both cases a row in the menu remains as the way in.
 */
import { expect, test } from './harness/test';

const offer = /Gratis artikelen uit populaire tijdschriften/;

test('articles are offered until the third opening, and then have a row in the menu', async ({ app, page }) => {
  // The text lies inside an iframe, so seeing it shows that the article really loaded, and not
  // just the screen around it.
  const article = page.frameLocator('iframe').getByText('Waarom mussen van tramhaltes houden');
  async function readsAndLeaves(way: string | RegExp) {
    await app.press(way);
    await expect(article).toBeVisible();
    await app.takesPicture('articles');
    await app.press(/^Terug/);
    await expect(article).toHaveCount(0);
  }

  await app.open();
  await expect(page.getByTestId('event-banner').locator('svg')).toBeVisible();
  await app.sees(offer);
  await app.takesPicture('home');
  // Each round presses the offer itself, so it must still be there the second and third time.
  for (const _ of ['first', 'second', 'third']) await readsAndLeaves(offer);
  await app.doesNotSee(offer);

  await app.restart('menu');
  await readsAndLeaves('Gratis tijdschriftartikelen');
});

test('the cross in a journey ends the offer everywhere', async ({ app, page }) => {
  await app.open();
  await app.pickPlace('from', 'Zoutwaag');
  await app.plansTo('Planetarium');
  await page.getByTestId('trip-summary-btn').first().click();
  await app.sees('Gratis artikelen lezen onderweg!');
  await app.takesPicture('journey');
  await page.getByTestId('close-small-wait-cta').click();
  await app.doesNotSee('Gratis artikelen lezen onderweg!');

  await app.press(/^Meer, tab/);
  await app.sees('Gratis tijdschriftartikelen');
  // Closing the small offer in a journey must remove the big one too.
  await expect(page.getByTestId('big-wait-cta')).toHaveCount(0);
});
