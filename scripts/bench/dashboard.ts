import { type Browser, chromium } from 'playwright-core';
import { widgetNames } from '@/features/dashboard/public/widgetNames';
import { dailyTraveller } from '../../journeys/harness/dailyTraveller';
import type { Traveller } from '../../journeys/harness/Traveller';
import { commitsDuring } from '../countCommits';
import { median } from '../median';
import { findChromium } from '../setUp';
import { visitApp } from '../visitApp';

const starts = 9;

/** What widgets cost: a minute of the ferry's board, a minute behind another tab, and the wait for the form. */
export async function measure() {
  const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });
  try {
    const ratios: number[] = [];
    for (let start = 0; start < starts; start++) {
      ratios.push((await visit(browser, widgetNames, timeForm)) / (await visit(browser, [], timeForm)));
    }
    const [inFront, covered] = await Promise.all([
      visit(browser, ['ferry'], watchFerry),
      visit(browser, widgetNames, watchCovered),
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
function timeForm({ page }: Traveller): Promise<number> {
  return page.evaluate(async () => {
    for (const testId of ['route-location-to', 'text-input']) {
      const selector = `[data-testid=${testId}]`;
      while (!document.querySelector(selector)) await new Promise(requestAnimationFrame);
      document.querySelector<HTMLElement>(selector)!.click();
    }
    return performance.now();
  });
}

async function watchFerry({ page }: Traveller): Promise<number> {
  await page.getByTestId('ferry-countdown').first().waitFor();
  await page.waitForTimeout(3000);
  return (await commitsDuring(page, 60_000)).length;
}

async function watchCovered({ page }: Traveller) {
  await page.getByTestId('ferry-countdown').first().waitFor();
  await page.getByRole('tab').last().click();
  await page.waitForTimeout(5000);
  let requests = 0;
  page.on('request', () => requests++);
  const commits = (await commitsDuring(page, 60_000)).length;
  return { requests, commits };
}

function visit<Result>(browser: Browser, widgets: readonly string[], look: (app: Traveller) => Promise<Result>) {
  return visitApp(browser, { stored: dailyTraveller(widgets) }, look);
}
