import type { Browser } from 'playwright-core';
import { startTestGateway } from '../gateway/testGateway';
import { JourneyClock } from '../journeys/harness/JourneyClock';
import { pastOnboarding, type StoredRecords, storeBeforehand } from '../journeys/harness/storeBeforehand';
import { Traveller } from '../journeys/harness/Traveller';
import { listenToCommits } from './countCommits';
import { webRoot } from './webApp';

/** Opens the app in the city's centre on a Monday morning, with a gateway of its own, for as long as `look` takes. */
export async function visitApp<Result>(
  browser: Browser,
  { path = '', stored }: { path?: string; stored: StoredRecords },
  look: (app: Traveller) => Promise<Result>,
): Promise<Result> {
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
    await Promise.all([
      clock.install(),
      listenToCommits(page),
      storeBeforehand(page, { ...pastOnboarding, ...stored }),
    ]);
    await page.goto(`${gateway.url}/${path}`, { waitUntil: 'commit' });
    return await look(new Traveller(page, gateway.url, String));
  } finally {
    await page.close();
    await gateway.close();
  }
}
