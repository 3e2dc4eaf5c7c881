import { chromium, type Page } from 'playwright-core';
import { startTestGateway } from '../../gateway/testGateway';
import { buildBenchPage } from '../benchPage';
import { median } from '../median';
import { findChromium } from '../setUp';

const warmUpRounds = 5;

/** From the press on a tab until that tab is drawn, beside the same lists in a tab navigator as it comes. */
export async function measure() {
  const pages = await buildBenchPage('tabs.tsx');
  const gateway = await startTestGateway({ webRoot: pages });
  // Without a frame limit, so that the wait for the next frame doesn't hide the difference.
  const args = ['--disable-gpu', '--disable-frame-rate-limit', '--disable-gpu-vsync'];
  const browser = await chromium.launch({ executablePath: await findChromium(), args });
  try {
    const [app, bare] = await Promise.all(
      ['/', '/bare'].map(async (path) => {
        const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
        await page.goto(gateway.url + path);
        await page.getByRole('tab').or(page.getByRole('link')).first().waitFor();
        return page;
      }),
    );
    const rounds: { app: number; bare: number }[] = [];
    for (let round = 0; round < warmUpRounds + 20; round++) {
      // By turns, and the fastest of each: whatever else the machine does can only slow them.
      rounds.push({ app: Math.min(...(await changeTabs(app!))), bare: Math.min(...(await changeTabs(bare!))) });
    }
    const measured = rounds.slice(warmUpRounds);
    const ratio = median(measured.map((round) => round.app / round.bare));
    return [
      { name: 'Changing tabs, against a bare tab navigator', value: ratio, unit: '×', limit: 1.3 },
      { name: 'Changing tabs', value: median(measured.map((round) => round.app)), unit: 'ms' },
    ];
  } finally {
    await browser.close();
    await gateway.close();
  }
}

/** Once through all tabs; how long each took, in milliseconds. */
async function changeTabs(page: Page): Promise<number[]> {
  await page.bringToFront();
  return page.evaluate(async () => {
    const tabs = [...document.querySelectorAll<HTMLElement>('[role=tab], [role=link], a')];
    const millis: number[] = [];
    for (const tab of [...tabs.slice(1), tabs[0]!]) {
      const start = performance.now();
      tab.click();
      await new Promise<void>((drawn) => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = () => drawn();
        requestAnimationFrame(() => port2.postMessage(undefined));
      });
      millis.push(performance.now() - start);
      if (tab.getAttribute('aria-selected') !== 'true') throw new Error('The tab did not come to the front');
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
    return millis;
  });
}
