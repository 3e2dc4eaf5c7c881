import { chromium, type Page } from 'playwright-core';
import { startTestGateway } from '../../gateway/testGateway';
import { pastOnboarding, storeBeforehand } from '../../journeys/harness/storeBeforehand';
import { Traveller } from '../../journeys/harness/Traveller';
import { median } from '../median';
import { findChromium } from '../setUp';
import { webRoot } from '../webApp';

const warmUpRounds = 2;
const rounds = 10;

/** From the press on a journey until its map and its legs are drawn. */
export async function measure() {
  const gateway = await startTestGateway({ webRoot: process.env.WEB_ROOT ?? webRoot });
  const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });
  try {
    const page = await browser.newPage({
      viewport: { width: 390, height: 844 },
      locale: 'nl-NL',
      geolocation: { latitude: 52.378, longitude: 4.8997 },
      permissions: ['geolocation'],
    });
    await storeBeforehand(page, pastOnboarding);
    const traveller = new Traveller(page, gateway.url, String);
    await traveller.open();
    await traveller.pickPlace('to', 'Stadion Zuiderkruis');
    await page.getByTestId('plan-journey').click();
    await traveller.seesJourneys();

    const millis: number[] = [];
    for (let round = 0; round < warmUpRounds + rounds; round++) {
      await page.waitForTimeout(1000);
      millis.push(await openJourney(page, round % 3));
      await page.goBack();
      await traveller.seesJourneys();
    }
    return [
      { name: 'Opening the first journey', value: millis[0]!, unit: 'ms' },
      { name: 'Opening a journey', value: median(millis.slice(warmUpRounds)), unit: 'ms', limit: 200 },
    ];
  } finally {
    await browser.close();
    await gateway.close();
  }
}

function openJourney(page: Page, position: number): Promise<number> {
  return page.evaluate(async (index) => {
    const start = performance.now();
    document.querySelectorAll<HTMLElement>('[data-testid="trip-summary-btn"]')[index]!.click();
    const wanted = ['[data-testid="map-internal"] [data-testid="route-circle"]', '[data-testid^="leg-"]'];
    let isDrawn = false;
    while (!isDrawn) {
      await new Promise(requestAnimationFrame);
      isDrawn = wanted.every((selector) => {
        const view = document.querySelector(selector);
        const { x = 0, y = 0, width = 0 } = view?.getBoundingClientRect() ?? {};
        const isOnTop = view?.contains(document.elementFromPoint(x + width / 2, y + 5));
        return isOnTop && view?.checkVisibility({ opacityProperty: true });
      });
    }
    // The route itself is painted in the frame after its ends.
    await new Promise(requestAnimationFrame);
    return performance.now() - start;
  }, position);
}
