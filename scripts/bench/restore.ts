import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { startTestGateway } from '../../gateway/testGateway';
import { findChromium, runTool } from '../setUp';

const pages = join(__dirname, '../../build/bench-restore');

/** Restoring 26 records of 5 MB together, beside reading and parsing the same records without the app's persistence. */
export async function measure() {
  await buildPage();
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

async function buildPage(): Promise<void> {
  mkdirSync(pages, { recursive: true });
  writeFileSync(join(pages, 'index.html'), '<!doctype html><script src="/restore.js"></script>');
  const options = ['--platform', 'web', '--dev', 'false', '--minify', 'true'];
  const files = ['--entry-file', 'scripts/bench/pages/restore.ts', '--bundle-output', join(pages, 'restore.js')];
  const { code, output } = await runTool('expo', ['export:embed', ...options, ...files]);
  if (code !== 0) throw new Error(`The page that restores records can’t be built:\n${output}`);
}

function median(values: number[]): number {
  return values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;
}

if (require.main === module) measure().then(console.table);
