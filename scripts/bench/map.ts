import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { startTestGateway } from '../../gateway/testGateway';
import { buildBenchPage } from '../benchPage';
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

const leafletStyles = join(__dirname, '../../node_modules/leaflet/dist/leaflet.css');

async function countFrames(browser: Browser, address: string, move: (page: Page) => Promise<void>): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(address);
  if (address.endsWith('/bare')) await page.addStyleTag({ path: leafletStyles });
  await page.getByTestId('stop').nth(499).waitFor({ state: 'attached' });
  await page.waitForTimeout(1000);
  const before = await readFrames(page);
  await move(page);
  const after = await readFrames(page);
  await page.close();
  return ((after.frames - before.frames) * 1000) / (after.millis - before.millis);
}

/** The page counts its frames itself. */
function readFrames(page: Page): Promise<{ frames: number; millis: number }> {
  return page.evaluate(() => ({ frames: window.framesDrawn, millis: performance.now() }));
}

/** To and fro with the mouse held down. */
async function drag({ mouse }: Page): Promise<void> {
  await mouse.move(195, 420);
  await mouse.down();
  for (let i = 0; i < 240; i++) await mouse.move(195 + 150 * Math.sin(i / 20), 420 + 300 * Math.sin(i / 31));
  await mouse.up();
}

async function zoom(page: Page): Promise<void> {
  await page.mouse.move(195, 420);
  for (let i = 0; i < 24; i++) {
    await page.mouse.wheel(0, i % 8 < 4 ? -120 : 120);
    await page.waitForTimeout(120);
  }
}
