import { chromium } from 'playwright-core';
import { startTestGateway } from '../../gateway/testGateway';
import { buildBenchPage } from '../benchPage';
import { median } from '../median';
import { findChromium } from '../setUp';

/** Restoring 26 records of 5 MB together, beside reading and parsing the same records without the app's persistence. */
export async function measure() {
  const pages = await buildBenchPage('restore.ts');
  const gateway = await startTestGateway({ webRoot: pages });
  const browser = await chromium.launch({ executablePath: await findChromium() });
  try {
    const page = await browser.newPage();
    await page.goto(gateway.url);
    await page.evaluate(() => window.fill());

    const rounds: { app: number; bare: number }[] = [];
    // By turns, so that whatever else the machine does slows both.
    while (rounds.length < 30) {
      await page.reload();
      const app = await page.evaluate(() => window.restore());
      await page.reload();
      rounds.push({ app, bare: await page.evaluate(() => window.readAndParse()) });
    }
    return [
      {
        name: 'Restoring 26 records of 5 MB together, against reading and parsing them',
        value: median(rounds.map(({ app, bare }) => app / bare)),
        unit: '×',
        limit: 1.5,
      },
      { name: 'Restoring 26 records of 5 MB together', value: median(rounds.map(({ app }) => app)), unit: 'ms' },
    ];
  } finally {
    await browser.close();
    await gateway.close();
  }
}
