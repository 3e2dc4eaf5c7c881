/*
 * Checks in which language the texts appear and how a text changed in the CMS reaches the app. The
 * gateway reads a temporary copy of the content folder, made while this module loads, so that the
 * last test can overwrite a file without touching the source.
 */
import { cpSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { contentFolder } from '../gateway/cms/cmsOffice';
import { expect, test } from './harness/test';

const cmsContent = mkdtempSync(join(tmpdir(), 'cms-'));
cpSync(contentFolder, cmsContent, { recursive: true });

test.use({ gatewayOptions: { cmsContent } });

test('the app speaks the language of the device', async ({ app }) => {
  await app.open();
  await app.sees('Plan je reis');
  await expect(app.page.locator('html')).toHaveAttribute('lang', 'nl');

  // An init script runs before the scripts of the next page load, so the app notices the new
  // languages after the restart and not before.
  await app.page.addInitScript(() => Object.defineProperty(navigator, 'languages', { value: ['en-GB', 'nl'] }));
  await app.restart();
  await app.sees('Plan your trip');
  await expect(app.page.locator('html')).toHaveAttribute('lang', 'en');
  await app.takesPicture('English');
});

test.describe('with English chosen on a Dutch device', () => {
  test.use({ stored: { settings: { languageOverride: 'en', _persist: { version: 4 } } } });

  test('the start already asks and counts in English', async ({ app, gateway }) => {
    await app.open();
    await app.sees('Plan your trip');
    // The whole list is compared: a first request in Dutch, corrected afterwards, would fail here.
    await expect.poll(() => gateway.asked('/cms/map-poi').map(({ query }) => query.locale)).toEqual(['en']);
    await expect.poll(() => gateway.asked('/analytics')[0]?.query.dimension3).toBe('en');
  });
});

test('a text changed in the CMS shows after a restart, and stays without a gateway', async ({ app, gateway }) => {
  await app.open();
  await app.sees('Vertrektijden');

  writeFileSync(
    join(cmsContent, 'translations-v2.yaml'),
    'navigation.departures.title: { nl: Wat rijdt er?, en: Next }',
  );
  // A start waits only a second for the CMS; what comes later shows at the next one.
  await expect(async () => {
    // The restart belongs inside the retried block, because waiting longer in the same session
    // would not bring the text. For the same reason count() looks once instead of waiting.
    await app.restart();
    await app.sees('Plan je reis');
    expect(await app.page.getByText('Wat rijdt er?').count()).toBeGreaterThan(0);
  }).toPass();
  await app.doesNotSee('Vertrektijden');

  gateway.order('', 'broken connection');
  await app.restart();
  await app.sees('Wat rijdt er?');
  await app.takesPicture('changed text');
});
