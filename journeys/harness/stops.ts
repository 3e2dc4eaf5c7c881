/*
 * Moves a traveller through the departures tab and the sheet of a stop. Opening a stop begins with
 * a search for its name, so the departures tab has to be in front already.
 */
import { expect } from '@playwright/test';
import type { Traveller } from './Traveller';

/** In the departures tab. */
export async function searchDepartures({ page }: Traveller, text: string): Promise<void> {
  await page.getByTestId('departures-screen').getByRole('textbox').fill(text);
}

export async function openStop(app: Traveller, name: string): Promise<void> {
  await searchDepartures(app, name);
  await app.page.getByTestId('searched-stop').filter({ hasText: name }).first().click();
  await expect(app.page.getByTestId('stop-details-view').filter({ visible: true })).toBeInViewport();
}

/** Up to the header, from its middle height. */
export async function raiseSheet({ page }: Traveller): Promise<void> {
  const grip = page.getByTestId('bottom-sheet-handle').filter({ visible: true });
  await expect(grip).toBeInViewport();
  await grip.press('ArrowUp');
  // The key press doesn't wait for the sheet to move, so the grip's top is measured again until it
  // is less than 70 pixels down.
  await expect.poll(async () => (await grip.boundingBox())!.y).toBeLessThan(70);
}
