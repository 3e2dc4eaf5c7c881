import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'journeys',
  testMatch: process.env.RANDOM_HANDS ? 'random-hands.ts' : '*.journey.ts',
  outputDir: 'build/journeys',
  fullyParallel: true,
  workers: process.env.JOURNEY_WORKERS ? Number(process.env.JOURNEY_WORKERS) : '75%',
  // These end a journey that hangs, not one that a busy machine slows down.
  timeout: 180_000,
  expect: { timeout: 40_000 },
  retries: process.env.CI ? 1 : 0,
  reporter: [['line'], ['json', { outputFile: 'build/journeys.json' }]],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'nl-NL',
    timezoneId: 'Europe/Brussels',
    launchOptions: {
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
      args: ['--disable-gpu', '--disable-quic', '--disable-background-networking', '--disable-component-update'],
    },
  },
});
