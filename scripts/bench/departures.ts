import { type Browser, chromium } from 'playwright-core';
import { startTestGateway } from '../../gateway/testGateway';
import { JourneyClock } from '../../journeys/harness/JourneyClock';
import { pastOnboarding, storeBeforehand } from '../../journeys/harness/storeBeforehand';
import { Traveller } from '../../journeys/harness/Traveller';
import { commitsDuring, listenToCommits } from '../countCommits';
import { median } from '../median';
import { findChromium } from '../setUp';
import { webRoot } from '../webApp';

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
async function watch(browser: Browser, goOn: (app: Traveller) => Promise<void>) {
  const page = await browser.newPage({
    viewport: { width: 390, height: 844 },
    locale: 'nl-NL',
    timezoneId: 'Europe/Brussels',
    geolocation: { latitude: 52.378, longitude: 4.8997 },
    permissions: ['geolocation'],
  });
  const clock = new JourneyClock('2026-03-02T08:15:00', page);
  const gateway = await startTestGateway({ clock, webRoot: process.env.WEB_ROOT ?? webRoot });
  try {
    const departures = { favoriteStops: [{ stopCode: nearbyStop }], _persist: { version: 2 } };
    await Promise.all([
      clock.install(),
      listenToCommits(page),
      storeBeforehand(page, { ...pastOnboarding, departures }),
    ]);
    await page.goto(`${gateway.url}/departures`);
    await goOn(new Traveller(page, gateway.url, String));
    await page.waitForTimeout(3000);

    const requests: string[] = [];
    page.on('request', (request) => requests.push(`${request.url()} ${request.postData()}`));
    const commits = await commitsDuring(page, 60_000);
    const asked = (what: string) => requests.filter((request) => request.match(`travel-information/${what}`)).length;
    return { commits, asked };
  } finally {
    await page.close();
    await gateway.close();
  }
}
