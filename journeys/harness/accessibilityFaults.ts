import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';

const axeSource = readFileSync(join(__dirname, '../../node_modules/axe-core/axe.min.js'), 'utf8');

/** The colours are the house style's, and an app has screens where a web site has landmarks. */
const rulesSetAside = ['color-contrast', 'region', 'landmark-one-main'];

/** What axe finds on the app's own part of the screen, one line for each element. */
export async function accessibilityFaults(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axeSource);
  // The builder would load axe anew for every check, which takes longer than the check.
  const { violations } = await new AxeBuilder({ page, axeSource: ';' })
    // Else axe opens a second page for every check.
    .setLegacyMode()
    .options({ iframes: false, preload: false, resultTypes: ['violations'] })
    .disableRules(rulesSetAside)
    .analyze();
  return violations.flatMap(({ id, help, nodes }) => nodes.map(({ html }) => `${id} (${help}): ${html}`));
}
