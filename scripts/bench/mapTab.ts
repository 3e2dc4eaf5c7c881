import { type Browser, chromium, type Page } from 'playwright-core';
import { startTestGateway } from '../../gateway/testGateway';
import { pastOnboarding, storeBeforehand } from '../../journeys/harness/storeBeforehand';
import type { Stop } from '../../src/app/travel-information/stop';
import { buildBenchPage } from '../benchPage';
import { listenToCommits } from '../countCommits';
import { drag, frameRate, openMarkerPage } from '../mapFrames';
import { median } from '../median';
import { findChromium } from '../setUp';
import { webRoot } from '../webApp';

const viewport = { width: 390, height: 844 };
const restMillis = 2000;

/** One long drag over the map tab with the city's stops, beside the map library alone with the same stops. */
export async function measure() {
  const bare = await startTestGateway({ webRoot: await buildBenchPage('map.tsx') });
  const app = await startTestGateway({ webRoot: process.env.WEB_ROOT ?? webRoot });
  const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });
  try {
    const rounds = [];
    for (let round = 0; round < 3; round++) {
      const tab = await dragMapTab(browser, app.url);
      rounds.push({ ...tab, ratio: (await dragBareMap(browser, bare.url, tab.stops)) / tab.rate });
    }
    return [
      {
        name: `Map tab with ${rounds[0]!.stops.length} stops while dragged, a frame`,
        value: median(rounds.map(({ ratio }) => ratio)),
        unit: 'times the map library’s',
        limit: 1.1,
      },
      {
        name: 'A finished drag',
        value: Math.max(...rounds.map(({ requests }) => requests)),
        unit: 'requests',
        limit: 1,
      },
      {
        name: 'Unchanged markers after a drag',
        value: Math.max(...rounds.map(({ redraws }) => redraws)),
        unit: 'redraws',
        limit: 0,
      },
    ];
  } finally {
    await browser.close();
    await Promise.all([app.close(), bare.close()]);
  }
}

async function dragMapTab(browser: Browser, address: string) {
  const geolocation = { latitude: 52.378, longitude: 4.8997 };
  const page = await browser.newPage({ viewport, geolocation, permissions: ['geolocation'] });
  await Promise.all([listenToCommits(page), storeBeforehand(page, pastOnboarding)]);
  await page.goto(`${address}/map`);
  const stops = await zoomOut(page);

  let requests = 0;
  page.on('request', (request) => {
    if (request.url().includes('/travel-information/')) requests++;
  });
  await page.evaluate(() => window.redrawn.splice(0));
  const rate = await frameRate(page, drag);
  await page.waitForTimeout(restMillis);
  const redraws = await page.evaluate(() => window.redrawn.filter((testID) => testID === 'stop-marker').length);
  await page.close();
  return { stops, rate, requests, redraws };
}

/** To where many stops show, and none has joined a cluster yet. */
async function zoomOut(page: Page): Promise<Stop[]> {
  await page.getByTestId('stop-marker').first().waitFor({ state: 'attached' });
  await page.waitForTimeout(restMillis);
  const answer = page.waitForResponse(/getStopsByRectangle/);
  await page.getByTestId('map-internal').press('-');
  await page.waitForTimeout(restMillis);
  return (await answer).json();
}

async function dragBareMap(browser: Browser, address: string, stops: Stop[]): Promise<number> {
  const page = await browser.newPage({ viewport });
  const places = stops.map(({ coordinate }) => [coordinate.latitude, coordinate.longitude]);
  await page.addInitScript(`window.places = ${JSON.stringify(places)}`);
  await openMarkerPage(page, `${address}/bare`);
  const rate = await frameRate(page, drag);
  await page.close();
  return rate;
}
