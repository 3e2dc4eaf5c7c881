import { type Browser, chromium, type Page } from 'playwright-core';
import { startTestGateway } from '../../gateway/testGateway';
import { allWidgetNames, dailyTraveller } from '../../journeys/harness/dailyTraveller';
import { JourneyClock } from '../../journeys/harness/JourneyClock';
import { pastOnboarding, storeBeforehand } from '../../journeys/harness/storeBeforehand';
import { commitsDuring, listenToCommits } from '../countCommits';
import { median } from '../median';
import { findChromium } from '../setUp';
import { webRoot } from '../webApp';

const starts = 9;

/** What widgets cost: a minute of the ferry's board, a minute behind another tab, and the wait for the form. */
export async function measure() {
  const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });
  try {
    const ratios: number[] = [];
    for (let start = 0; start < starts; start++) {
      ratios.push((await visit(browser, allWidgetNames, timeForm)) / (await visit(browser, [], timeForm)));
    }
    const [inFront, covered] = await Promise.all([
      visit(browser, ['ferry'], watchFerry),
      visit(browser, allWidgetNames, watchCovered),
    ]);
    return [
      { name: 'The form takes input with five widgets, against none', value: median(ratios), unit: '×', limit: 1.2 },
      { name: 'A ferry board', value: inFront, unit: 'commits a minute', limit: 65 },
      { name: 'Five covered widgets', value: covered.requests, unit: 'requests a minute', limit: 0 },
      { name: 'Five covered widgets', value: covered.commits, unit: 'commits a minute', limit: 0 },
    ];
  } finally {
    await browser.close();
  }
}

/** Presses the destination as soon as it is there; the milliseconds from the page's start until the picker shows. */
function timeForm(page: Page): Promise<number> {
  return page.evaluate(async () => {
    for (const testId of ['route-location-to', 'text-input']) {
      const selector = `[data-testid=${testId}]`;
      while (!document.querySelector(selector)) await new Promise(requestAnimationFrame);
      document.querySelector<HTMLElement>(selector)!.click();
    }
    return performance.now();
  });
}

async function watchFerry(page: Page): Promise<number> {
  await page.getByTestId('ferry-countdown').first().waitFor();
  await page.waitForTimeout(3000);
  return (await commitsDuring(page, 60_000)).length;
}

async function watchCovered(page: Page) {
  await page.getByTestId('ferry-countdown').first().waitFor();
  await page.getByRole('tab').last().click();
  await page.waitForTimeout(5000);
  let requests = 0;
  page.on('request', () => requests++);
  const commits = (await commitsDuring(page, 60_000)).length;
  return { requests, commits };
}

async function visit<Result>(browser: Browser, widgets: string[], look: (page: Page) => Promise<Result>) {
  const page = await browser.newPage({
    viewport: { width: 390, height: 844 },
    timezoneId: 'Europe/Brussels',
    geolocation: { latitude: 52.378, longitude: 4.8997 },
    permissions: ['geolocation'],
  });
  const clock = new JourneyClock('2026-03-02T08:15:00', page);
  const gateway = await startTestGateway({ clock, webRoot: process.env.WEB_ROOT ?? webRoot });
  try {
    await Promise.all([
      clock.install(),
      listenToCommits(page),
      storeBeforehand(page, { ...pastOnboarding, ...dailyTraveller(widgets) }),
    ]);
    await page.goto(gateway.url, { waitUntil: 'commit' });
    return await look(page);
  } finally {
    await page.close();
    await gateway.close();
  }
}
