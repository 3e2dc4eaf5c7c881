import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Settings } from 'luxon';
import { ApiGateway } from '@/app/gateway/ApiGateway';
import { JWTGenerator } from '@/app/gateway/JWTGenerator';
import { Injector } from '@/app/registry/Injector';
import { initializeStore } from '@/app/store/initializeStore';
import { StoreComposition } from '@/app/store/StoreComposition';
import { startTestGateway, type TestGateway } from '../../gateway/testGateway';
import { i18n } from './v2/i18n';
import { fetchTranslationsV2, i18nStoreV2, initI18nV2, TranslationServiceV2 } from './v2/textRuntime';
import { nl } from './v2/textTable';

const cmsContent = mkdtempSync(join(tmpdir(), 'cms-'));
let server: TestGateway;

beforeAll(async () => {
  server = await startTestGateway({ cmsContent });
  i18n.setLanguage('nl');
  for (const level of ['debug', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});
afterAll(() => server.close());

function startApp(gatewayUrl = server.url, injector = new Injector()) {
  injector.bindTo(ApiGateway, new ApiGateway(`${gatewayUrl}/api`, new JWTGenerator()));
  injector.bindTo(StoreComposition, new StoreComposition({ i18nV2: i18nStoreV2 }));
  const store = injector.resolve(initializeStore);
  initI18nV2(store);
  return { injector, store };
}

test('a text that was changed in the CMS replaces the built-in one, and is asked for once', async () => {
  const { injector, store } = startApp();
  const start = Date.now();
  writeFileSync(join(cmsContent, 'translations-v2.yaml'), 'time.now: { nl: Zojuist, en: Just now }');

  await fetchTranslationsV2(injector);
  expect(i18n.time.now).toBe('Zojuist');
  expect(i18n.getString('time.now', 'en')).toBe('Just now');
  expect(i18n.time.relativeDay.today).toBe('vandaag');

  const { lastUpdate } = store.getState().i18nV2;
  expect(lastUpdate).toBeGreaterThanOrEqual(start);
  await fetchTranslationsV2(injector);
  const since = server
    .asked('/cms/translations-v2')
    .map(({ query }) => Date.parse(String(query['sys.updatedAt[gte]'])));
  expect(since).toEqual([nl.lastUpdate, lastUpdate]);
});

test('a moment that was noted on a phone whose clock was ahead keeps no change away', async () => {
  const { injector } = startApp();
  Settings.now = () => Date.parse('2099-01-01');
  await fetchTranslationsV2(injector);
  Settings.now = () => Date.now();
  await fetchTranslationsV2(injector);
  const { query } = server.asked('/cms/translations-v2').at(-1)!;
  expect(Date.parse(String(query['sys.updatedAt[gte]']))).toBe(nl.lastUpdate);
});

test('without a gateway the texts stay as they are, and the next start asks from the same moment', async () => {
  const { injector, store } = startApp('http://127.0.0.1:1');
  await fetchTranslationsV2(injector);
  expect(console.warn).toHaveBeenCalledWith(
    'Failed to update V2 translations. The user is most likely offline:',
    expect.any(String),
  );
  expect(store.getState().i18nV2).toMatchObject({ translations: { nl: {}, en: {} } });
  expect(store.getState().i18nV2.lastUpdate).toBeUndefined();
});

test('a slow CMS holds the start up for 5 seconds, and its texts show when they come', async () => {
  jest.useFakeTimers();
  let answer = (_: unknown) => {};
  const injector = new Injector();
  injector.bindTo(TranslationServiceV2, {
    getLanguageResources: () => new Promise((resolve) => (answer = resolve)),
  } as unknown as TranslationServiceV2);
  startApp(server.url, injector);

  const refresh = fetchTranslationsV2(injector);
  await jest.advanceTimersByTimeAsync(5000);
  await refresh;
  expect(console.debug).toHaveBeenLastCalledWith('Localization refresh timed out. Continuing...');

  answer({ lastUpdate: 1, translations: { en: {}, nl: { time: { now: 'Eindelijk' } } } });
  await jest.advanceTimersByTimeAsync(0);
  expect(i18n.time.now).toBe('Eindelijk');
});
