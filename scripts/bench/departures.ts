import { type Browser, chromium } from 'playwright-core';
import type { Traveller } from '../../journeys/harness/Traveller';
import { commitsDuring } from '../countCommits';
import { median } from '../median';
import { findChromium } from '../setUp';
import { visitApp } from '../visitApp';

const nearbyStop = 'LV1038';

/** What a minute of watching costs: of a stop that two cards show, of a trip, and of a trip in another tab. */
export async function measure() {
  const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--disable-gpu'] });
  try {
    const [stop, trip, covered] = await Promise.all([
      watch(browser, showStopTwice),
      watch(browser, openTrip),
      watch(browser, coverTrip),
    ]);
    return [
      {
        name: 'A stop on two cards',
        value: stop.asked(`getVisits.*${nearbyStop}`),
        unit: 'requests a minute',
        limit: 2,
      },
      { name: 'A vehicle', value: trip.asked('getVehiclePosition'), unit: 'requests a minute', limit: 4 },
      { name: 'A step of the vehicle draws', value: median(trip.commits), unit: 'components', limit: 15 },
      {
        name: 'A covered trip, its times',
        value: covered.asked('getJourneyByNumber'),
        unit: 'requests a minute',
        limit: 2,
      },
      {
        name: 'A covered trip, all else',
        value: covered.asked('') - covered.asked('getJourneyByNumber'),
        unit: 'requests a minute',
        limit: 0,
      },
      { name: 'A covered trip', value: covered.commits.length, unit: 'commits a minute', limit: 6 },
    ];
  } finally {
    await browser.close();
  }
}

async function showStopTwice({ page }: Traveller): Promise<void> {
  await page.getByTestId(`stop-card-${nearbyStop}`).nth(1).getByTestId('next-departure').first().waitFor();
}

async function openTrip(app: Traveller): Promise<void> {
  await app.page
    .getByTestId(`stop-card-${nearbyStop}`)
    .getByRole('button', { name: /^Tram 1, Ankerweg/ })
    .first()
    .click();
  await app.page.getByText(/^Live$/).waitFor();
}

async function coverTrip(app: Traveller): Promise<void> {
  await openTrip(app);
  await app.press(/^Meer, tab/);
}

/** Opens the departures tab, goes on as told, and counts for a minute. */
function watch(browser: Browser, goOn: (app: Traveller) => Promise<void>) {
  const departures = { favoriteStops: [{ stopCode: nearbyStop }], _persist: { version: 2 } };
  return visitApp(browser, { path: 'departures', stored: { departures } }, async (app) => {
    const { page } = app;
    await goOn(app);
    await page.waitForTimeout(3000);

    const requests: string[] = [];
    page.on('request', (request) => requests.push(`${request.url()} ${request.postData()}`));
    const commits = await commitsDuring(page, 60_000);
    const asked = (what: string) => requests.filter((request) => request.match(`travel-information/${what}`)).length;
    return { commits, asked };
  });
}
