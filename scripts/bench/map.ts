import { type Browser, chromium, type Page } from 'playwright-core';
import { startTestGateway } from '../../gateway/testGateway';
import { buildBenchPage } from '../benchPage';
import { drag, frameRate, openMarkerPage } from '../mapFrames';
import { median } from '../median';
import { findChromium } from '../setUp';

/** Frames while a map with 500 markers is dragged and zoomed, beside the map library alone with the same markers. */
export async function measure() {
  const pages = await buildBenchPage('map.tsx');
  const gateway = await startTestGateway({ webRoot: pages });
  const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });
  try {
    const figures = [];
    for (const [name, move] of Object.entries({ dragged: drag, zoomed: zoom })) {
      const rates = { app: [] as number[], bare: [] as number[] };
      // By turns, so that whatever else the machine does slows both.
      for (let round = 0; round < 3; round++) {
        rates.app.push(await countFrames(browser, gateway.url, move));
        rates.bare.push(await countFrames(browser, `${gateway.url}/bare`, move));
      }
      const rate = median(rates.app);
      figures.push(
        { name: `Map with 500 markers while ${name}, a frame`, value: 1000 / rate, unit: 'ms', limit: 1000 / 55 },
        { name: `Map with 500 markers while ${name}`, value: rate, unit: 'frames a second' },
        { name: `The map library alone while ${name}`, value: median(rates.bare), unit: 'frames a second' },
      );
    }
    return figures;
  } finally {
    await browser.close();
    await gateway.close();
  }
}

async function countFrames(browser: Browser, address: string, move: (page: Page) => Promise<void>): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await openMarkerPage(page, address);
  const rate = await frameRate(page, move);
  await page.close();
  return rate;
}

async function zoom(page: Page): Promise<void> {
  await page.mouse.move(195, 420);
  for (let i = 0; i < 24; i++) {
    await page.mouse.wheel(0, i % 8 < 4 ? -120 : 120);
    await page.waitForTimeout(120);
  }
}
