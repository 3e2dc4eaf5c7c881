/*
 * Extends Playwright's test with a clock, a gateway, a lookout and a traveller, which a journey
 * receives by naming them. The page gets its clock first, the gateway runs on that same clock, and
 * the lookout and the traveller both need the gateway. Taking down goes the other way round, so
 * the lookout gives its verdict while the gateway still runs.
 */
import { join } from 'node:path';
import { test as base, expect } from '@playwright/test';
import type { GatewayOptions } from '../../gateway/server';
import { startTestGateway, type TestGateway } from '../../gateway/testGateway';
import { JourneyClock } from './JourneyClock';
import { Lookout } from './Lookout';
import { pastOnboarding, type StoredRecords, storeBeforehand } from './storeBeforehand';
import { Traveller } from './Traveller';

interface JourneyOptions {
  /** The moment at which the journey begins, in the city's time. */
  now: string;
  gatewayOptions: Partial<GatewayOptions>;
  /** The app has never been opened, and begins with the onboarding. */
  isFirstStart: boolean;
  /** What an earlier use of the app has left in storage. */
  stored: StoredRecords;
}

interface Journey {
  clock: JourneyClock;
  gateway: TestGateway;
  lookout: Lookout;
  app: Traveller;
}

export const test = base.extend<JourneyOptions & Journey>({
  now: ['2026-03-02T08:15:00', { option: true }],
  gatewayOptions: [{}, { option: true }],
  isFirstStart: [false, { option: true }],
  stored: [{}, { option: true }],

  clock: async ({ page, now }, use) => {
    const clock = new JourneyClock(now, page);
    await clock.install();
    await use(clock);
  },

  gateway: async ({ clock, gatewayOptions }, use) => {
    // The options come last in the spread, so a journey can replace even the clock or the web
    // root.
    const gateway = await startTestGateway({
      clock,
      webRoot: process.env.WEB_ROOT ?? join(process.cwd(), 'build/web'),
      ...gatewayOptions,
    });
    await use(gateway);
    await gateway.close();
  },

  lookout: [
    async ({ page, gateway }, use) => {
      const lookout = new Lookout(page, gateway);
      await use(lookout);
      expect(lookout.crashes, 'errors that nobody caught').toEqual([]);
      expect(lookout.leaks(), 'secrets in the console, the log or analytics').toEqual([]);
    },
    { auto: true },
  ],

  app: async ({ page, gateway, isFirstStart, stored }, use, info) => {
    // Records in `stored` win over the finished onboarding when they share a slice. On a first
    // start neither is written.
    if (!isFirstStart) await storeBeforehand(page.context(), { ...pastOnboarding, ...stored });
    await use(new Traveller(page, gateway.url, (name) => info.outputPath(`${name}.png`)));
  },
});

export { expect };
