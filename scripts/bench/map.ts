import { chromium, type Page } from 'playwright-core';
import { startTestGateway } from '../../gateway/testGateway';
import { buildBenchPage } from '../benchPage';
import { findChromium } from '../setUp';

/** Frames while a map with 500 markers is dragged and zoomed, beside the map library alone with the same markers. */
export async function measure() {
  const pages = await buildBenchPage('map.tsx');
  const gateway = await startTestGateway({ webRoot: pages });
  const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });
  try {
    const open = async (path: string) => {
      const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
      await page.goto(gateway.url + path);
      await page.getByTestId('stop').nth(499).waitFor({ state: 'attached' });
      return page;
    };
    const [app, bare] = [await open('/'), await open('/bare')];
    const figures = [];
    for (const [name, move] of Object.entries({ dragged: drag, zoomed: zoom })) {
      const [ours, theirs] = [await countFrames(app, move), await countFrames(bare, move)];
      figures.push(
        { name: `Map with 500 markers while ${name}, a frame`, value: 1000 / ours, unit: 'ms', limit: 1000 / 55 },
        { name: `Map with 500 markers while ${name}`, value: ours, unit: 'frames a second' },
        { name: `Map library alone while ${name}`, value: theirs, unit: 'frames a second' },
      );
    }
    return figures;
  } finally {
    await browser.close();
    await gateway.close();
  }
}

async function countFrames(page: Page, move: (page: Page) => Promise<void>): Promise<number> {
  await page.bringToFront();
  await page.waitForTimeout(1000);
  const before = await readFrames(page);
  await move(page);
  const after = await readFrames(page);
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

if (require.main === module) measure().then(console.table);
