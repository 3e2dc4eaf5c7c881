import { join } from 'node:path';
import type { Page } from 'playwright-core';

declare global {
  interface Window {
    frameTimes: number[];
  }
}

const leafletStyles = join(__dirname, '../node_modules/leaflet/dist/leaflet.css');

/** Opens bench/pages/map.tsx, and waits until it is at rest. */
export async function openMarkerPage(page: Page, address: string): Promise<void> {
  await page.goto(address);
  if (address.endsWith('/bare')) await page.addStyleTag({ path: leafletStyles });
  await page.getByTestId('stop').first().waitFor({ state: 'attached' });
  await page.waitForTimeout(1000);
}

/** Frames a second during the move. Once a page. */
export async function frameRate(page: Page, move: (page: Page) => Promise<void>): Promise<number> {
  await page.evaluate(
    'frameTimes = []; (function note() { requestAnimationFrame((time) => note(frameTimes.push(time))); })()',
  );
  await move(page);
  const times = await page.evaluate(() => window.frameTimes);
  return ((times.length - 1) * 1000) / (times.at(-1)! - times[0]!);
}

/** To and fro with the mouse held down. */
export async function drag({ mouse }: Page): Promise<void> {
  await mouse.move(195, 420);
  await mouse.down();
  for (let i = 0; i < 240; i++) await mouse.move(195 + 150 * Math.sin(i / 20), 420 + 300 * Math.sin(i / 31));
  await mouse.up();
}
