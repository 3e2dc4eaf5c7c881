import { type Browser, type BrowserContext, chromium } from 'playwright-core';
import { startTestGateway, type TestGateway } from '../../gateway/testGateway';
import { pastOnboarding, storeBeforehand } from '../../journeys/harness/storeBeforehand';
import { buildBenchPage } from '../benchPage';
import { median } from '../median';
import { findChromium } from '../setUp';
import { webRoot } from '../webApp';

const warmUpRounds = 3;
/** Single rounds lie up to a fifth apart. */
const measuredRounds = 45;
const laterRounds = 11;

const phone = { viewport: { width: 390, height: 844 }, locale: 'nl-NL' };

/** From opening the page for the first time until its first button can be pressed, beside the page of a new Expo project. */
export async function measure() {
  const emptyPage = await buildBenchPage('empty.tsx');
  const gateways = await Promise.all(
    [process.env.WEB_ROOT ?? webRoot, emptyPage].map((root) => startTestGateway({ webRoot: root })),
  );
  const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });
  try {
    const rounds: { app: number; empty: number }[] = [];
    for (let round = 0; round < warmUpRounds + measuredRounds; round++) {
      // By turns, so that whatever else the machine does slows both.
      rounds.push({
        app: await millisOfFirstVisit(browser, gateways[0]!.url, 'next-button'),
        empty: await millisOfFirstVisit(browser, gateways[1]!.url, 'text'),
      });
    }
    const measured = rounds.slice(warmUpRounds);
    const ratio = median(measured.map(({ app, empty }) => app / empty));
    const silence = await millisAddedBySilence(browser, gateways[0]!);
    return [
      { name: 'Start, against an empty Expo page', value: ratio, unit: '×', limit: 4 },
      { name: 'Start', value: median(measured.map(({ app }) => app)), unit: 'ms' },
      { name: 'Later start, added by a gateway that never answers', value: silence, unit: 'ms', limit: 1100 },
    ];
  } finally {
    await browser.close();
    await Promise.all(gateways.map((gateway) => gateway.close()));
  }
}

/** As in a tunnel: the gateway accepts each request, and that is all. */
async function millisAddedBySilence(browser: Browser, gateway: TestGateway): Promise<number> {
  const context = await browser.newContext(phone);
  await storeBeforehand(context, pastOnboarding);
  const start = () => millisToTouch(context, gateway.url, 'route-location-to');
  await start();
  const added: number[] = [];
  for (let round = 0; round < laterRounds; round++) {
    const answered = await start();
    gateway.order('', { delayMillis: 60_000 });
    added.push((await start()) - answered);
    gateway.mend();
  }
  await context.close();
  return median(added);
}

async function millisOfFirstVisit(browser: Browser, address: string, testId: string): Promise<number> {
  const context = await browser.newContext(phone);
  return millisToTouch(context, address, testId).finally(() => context.close());
}

/** Opens the page, and tries in each frame whether a finger would reach the view. */
async function millisToTouch(context: BrowserContext, address: string, testId: string): Promise<number> {
  const page = await context.newPage();
  await page.goto(address, { waitUntil: 'commit' });
  const touchable = await page.waitForFunction((id) => {
    const view = document.querySelector(`[data-testid="${id}"]`);
    const box = view?.getBoundingClientRect();
    const touched = box && document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2);
    return touched && view?.contains(touched) && performance.now();
  }, testId);
  const millis = await touchable.jsonValue();
  await page.close();
  return millis as number;
}
