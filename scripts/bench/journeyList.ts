import { type Browser, chromium, type Page } from 'playwright-core';
import { startTestGateway } from '../../gateway/testGateway';
import { pastOnboarding, storeBeforehand } from '../../journeys/harness/storeBeforehand';
import { Traveller } from '../../journeys/harness/Traveller';
import type { Journey } from '../../src/app/travel-information/journey';
import { buildBenchPage } from '../benchPage';
import { median } from '../median';
import { findChromium } from '../setUp';
import { webRoot } from '../webApp';

const question = '/travel-information/getJourneys';
const longList = 60;
/** How many times slower than this machine's processor. */
const slowdown = 4;

/** How soon found journeys are drawn, and how smoothly many of them scroll, beside a plain list of as many rows. */
export async function measure() {
  const plainPage = await buildBenchPage('journeyList.tsx');
  const [app, plain] = await Promise.all(
    [process.env.WEB_ROOT ?? webRoot, plainPage].map((root) => startTestGateway({ webRoot: root })),
  );
  const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });
  try {
    // By turns, so that whatever else the machine does slows both.
    const drawn: { app: number; plain: number }[] = [];
    for (let round = 0; round < 7; round++) {
      drawn.push({
        app: await millisToFirstJourney(await openApp(browser, app!.url)),
        plain: await millisToFirstJourney(await openPage(browser, plain!.url)),
      });
    }
    const frames: { app: number; plain: number }[] = [];
    for (let round = 0; round < 3; round++) {
      frames.push({
        app: await countFrames(await openApp(browser, app!.url)),
        plain: await countFrames(await openPage(browser, plain!.url)),
      });
    }
    const scrolling = `${longList} journeys scroll, processor ${slowdown} times slower`;
    return [
      { name: 'First journey after the answer', value: median(drawn.map((each) => each.app)), unit: 'ms', limit: 100 },
      { name: 'First row of a plain list', value: median(drawn.map((each) => each.plain)), unit: 'ms' },
      {
        name: `${scrolling}, a frame`,
        value: 1000 / median(frames.map((each) => each.app)),
        unit: 'ms',
        limit: 1000 / 55,
      },
      { name: scrolling, value: median(frames.map((each) => each.app)), unit: 'frames a second' },
      { name: 'A plain list', value: median(frames.map((each) => each.plain)), unit: 'frames a second' },
    ];
  } finally {
    await browser.close();
    await Promise.all([app!.close(), plain!.close()]);
  }
}

async function openPage(browser: Browser, address: string): Promise<Page> {
  const page = await browser.newPage({
    viewport: { width: 390, height: 844 },
    locale: 'nl-NL',
    geolocation: { latitude: 52.378, longitude: 4.8997 },
    permissions: ['geolocation'],
  });
  await storeBeforehand(page, pastOnboarding);
  await page.goto(address);
  return page;
}

async function openApp(browser: Browser, address: string): Promise<Page> {
  const page = await openPage(browser, address);
  const traveller = new Traveller(page, address, String);
  await traveller.pickPlace('to', 'Stadion Zuiderkruis');
  await traveller.sees('Huidige locatie');
  return page;
}

/** From the gateway's answer until the time of the first journey stands on the screen. */
async function millisToFirstJourney(page: Page): Promise<number> {
  const millis = page.evaluate(async (asked) => {
    for (let frame = 0; frame < 1000; frame++) {
      await new Promise(requestAnimationFrame);
      // Cards unfold: a time is there when a finger would reach it. One that is struck through may never be.
      const isDrawn = [...document.querySelectorAll('[data-testid="departure-time"]')].some((time) => {
        const { x, y, width, height } = time.getBoundingClientRect();
        return time.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      });
      if (!isDrawn) continue;
      await new Promise((painted) => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = painted;
        port2.postMessage(undefined);
      });
      const answers = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith(asked));
      return performance.now() - (answers.at(-1) as PerformanceResourceTiming).responseEnd;
    }
    throw new Error('No journey has been drawn');
  }, question);
  await page.getByTestId('plan-journey').click();
  await millis;
  await page.close();
  return millis;
}

/** Frames a second while a finger scrolls. */
async function countFrames(page: Page): Promise<number> {
  await page.route(`**${question}`, async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    const journeys = Array.from({ length: longList }, (_, i): Journey => {
      return { ...answer.journeys[i % answer.journeys.length], journeyId: String(i) };
    });
    await route.fulfill({ response, json: { ...answer, journeys, selectedJourneyIndex: 0 } });
  });
  await page.getByTestId('plan-journey').click();
  await page
    .getByTestId('departure-time')
    .nth(longList - 1)
    .waitFor({ state: 'attached' });
  await page.waitForTimeout(1000); // until the cards have unfolded

  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const finger = { x: 195, y: 600, gestureSourceType: 'touch', speed: 2000 } as const;
  const scrolled = devTools.send('Input.synthesizeScrollGesture', { ...finger, yDistance: -6000 });
  const frames = await page.evaluate(async (millis) => {
    const start = performance.now();
    let count = 0;
    for (; performance.now() - start < millis; count++) await new Promise(requestAnimationFrame);
    return (count * 1000) / (performance.now() - start);
  }, 2500);
  await scrolled;
  await page.close();
  return frames;
}
