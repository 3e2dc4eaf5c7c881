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

    const times = { app: [] as number[], bare: [] as number[] };
    // By turns, so that whatever else the machine does slows both.
    for (let round = 0; round < 30; round++) {
      await page.reload();
      times.app.push(await page.evaluate(() => window.restore()));
      await page.reload();
      times.bare.push(await page.evaluate(() => window.readAndParse()));
    }
    const millis = median(times.app);
    return [
      {
        name: 'Restoring 26 records of 5 MB together, against reading and parsing them',
        value: millis / median(times.bare),
        unit: '×',
        limit: 1.5,
      },
      { name: 'Restoring 26 records of 5 MB together', value: millis, unit: 'ms' },
    ];
  } finally {
    await browser.close();
    await gateway.close();
  }
}

if (require.main === module) measure().then(console.table);
