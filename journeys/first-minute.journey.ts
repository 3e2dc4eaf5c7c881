/*
 * Plans a first journey under different conditions: a wide window, a narrow phone with large text,
 * and a position that the browser withholds. The journey tests share one helper, which ends once a
 * journey card is visible, so that they can go straight on to the second card. From there each
 * checks something of its own, such as the layout, the links or leaving the map in the middle of a
 * zoom.
 */
import type { Locator } from '@playwright/test';
import type { Traveller } from './harness/Traveller';
import { expect, test } from './harness/test';

const farFromTheCity = { latitude: 48.2, longitude: 16.37 };

async function planToTheZoo(app: Traveller): Promise<void> {
  await app.open();
  // The patterns take Dutch and English, because the helper serves tests in both languages.
  await app.press(/^(Naar|To):/);
  await app.types('zoo');
  await app.press('Dierenpark Hertenkamp');
  await app.press(/^Plan (je reis|your trip)$/);
  await app.seesJourneys();
}

test.describe('on a laptop, far from the city', () => {
  test.use({ viewport: { width: 1400, height: 900 }, geolocation: farFromTheCity, permissions: ['geolocation'] });

  // The column is 430 wide and stands in the middle of a window of 1400: (1400 - 430) / 2 = 485 on
  // the left, and 485 + 430 = 915 on the right. A change of the viewport above changes both
  // limits.
  async function expectInColumn(view: Locator): Promise<void> {
    const { x, width } = (await view.boundingBox())!;
    expect(x).toBeGreaterThanOrEqual(485);
    expect(x + width).toBeLessThanOrEqual(915);
  }

  test('a first journey is planned from here, in one column, and its links lead somewhere', async ({ app, page }) => {
    await planToTheZoo(app);
    const card = page.getByTestId('trip-summary-btn').nth(1);
    await expect(card).toHaveAccessibleName(/Lopen \d+ minu\w+, (Tram|Metro|Bus) \d+ minu/);
    await expectInColumn(card);
    // The page has to take the column for its whole width, although the window is 1400 wide.
    expect(await page.evaluate(() => visualViewport!.width)).toBe(430);

    await app.press(/^Vertrek:/);
    await expectInColumn(page.getByRole('dialog', { name: 'Kies datum en tijd' }));
    await app.takesPicture('time');
    await page.keyboard.press('Escape');

    await card.click();
    await expectInColumn(page.getByTestId('map-internal'));
    await page.getByTestId('bottom-sheet-handle').filter({ visible: true }).press('ArrowUp');
    await expect(page.getByTestId(/^leg-/).last()).toBeInViewport();
    await app.takesPicture('details');

    // Waiting starts before the press and is awaited after it; otherwise the new page could open
    // before anyone listens.
    const opened = page.context().waitForEvent('page');
    await app.press('Zo werkt OVpay');
    await expect((await opened).getByText('Dit is een oefenpagina')).toBeVisible();
  });

  test('the map can be left while it zooms', async ({ app, page, lookout }) => {
    await planToTheZoo(app);
    await page.getByTestId('trip-summary-btn').nth(1).click();
    const map = page.getByTestId('map-internal');
    await expect(page.getByTestId('bottom-sheet-handle').filter({ visible: true })).toBeInViewport();

    // From within the page, so that the zoom is still under way however slow the machine is.
    await map.evaluate((element) => {
      const pane = element.querySelector('.leaflet-map-pane')!;
      const watcher = new MutationObserver(() => {
        // Other changes of class are passed over. Once the zoom begins, the watcher stops first,
        // so that `history.back()` runs just once.
        if (!pane.classList.contains('leaflet-zoom-anim')) return;
        watcher.disconnect();
        history.back();
      });
      watcher.observe(pane, { attributeFilter: ['class'] });
    });
    await map.dblclick({ position: { x: 40, y: 60 } });
    await expect(map).toHaveCount(0);
    // Later than the timer that ends a zoom.
    await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 300)));
    // An error thrown by a timer after the map has gone fails no step above; it shows up in this
    // list alone.
    expect(lookout.crashes).toEqual([]);
  });
});

test.describe('on a small phone with large text', () => {
  test.use({
    viewport: { width: 320, height: 700 },
    locale: 'en-GB',
    geolocation: farFromTheCity,
    permissions: ['geolocation'],
  });

  test('the names above a journey stay whole', async ({ app, page }) => {
    const browser = await page.context().newCDPSession(page);
    // Browsers normally start from 16, so text in relative units becomes one and a half times as
    // large. It is set before the app opens.
    await browser.send('Page.setFontSizes', { fontSizes: { standard: 24 } });
    await planToTheZoo(app);
    await page.getByTestId('trip-summary-btn').nth(1).click();
    await expect(page.getByTestId('bottom-sheet-handle').filter({ visible: true })).toBeInViewport();
    await app.takesPicture('large names');
    const name = page.getByText('Dierenpark Hertenkamp').filter({ visible: true }).first();
    // A name squeezed into a narrow strip would break over several lines and stay well under 200
    // of the 320 pixels.
    expect((await name.boundingBox())!.width).toBeGreaterThan(200);
  });
});

test('a traveller who has refused the position is told where the browser keeps that setting', async ({ app, page }) => {
  await app.open();
  await app.press('Van:');
  await app.press('open locatie-instellingen');
  await app.press('Open de app-instellingen');
  await expect(page.getByRole('alertdialog')).toContainText('links van het adres');
  await app.takesPicture('browser setting');
  await page.goBack();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});
