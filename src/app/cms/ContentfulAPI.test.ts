import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DateTime } from 'luxon';
import { ApiGateway } from '@/app/gateway/ApiGateway';
import { JWTGenerator } from '@/app/gateway/JWTGenerator';
import { startTestGateway, type TestGateway } from '../../../gateway/testGateway';
import { ContentfulAPI } from './ContentfulAPI';
import { getAsset, getEntry } from './cmsPage';

const cmsContent = mkdtempSync(join(tmpdir(), 'cms-'));
let server: TestGateway;
let cms: ContentfulAPI;

beforeAll(async () => {
  const stops = Array.from({ length: 250 }, (_, i) => `stop-${i}: { name: { nl: Halte ${i}, en: Stop ${i} } }`);
  writeFileSync(join(cmsContent, 'stops.yaml'), stops.join('\n'));
  writeFileSync(join(cmsContent, 'nothing.yaml'), '');
  server = await startTestGateway({ cmsContent });
  cms = new ContentfulAPI(new ApiGateway(`${server.url}/api`, new JWTGenerator()));
});
afterAll(() => server.close());

test('reads every page of a content type, one after another', async () => {
  const stops = await cms.getAllEntities<{ name: string }>('stops', ['name'], 'en');
  expect(stops.map((stop) => stop.fields.name)).toEqual(Array.from({ length: 250 }, (_, i) => `Stop ${i}`));
  expect(server.asked('/cms/stops').map(({ query }) => query)).toEqual(
    ['0', '100', '200'].map((skip) => ({ select: 'fields.name,sys.id', skip, locale: 'en' })),
  );

  expect(await cms.getAllEntitiesWithLocales('nothing', ['name'])).toEqual([]);
  expect(server.asked('/cms/nothing')).toHaveLength(1);
});

test('asks for what has changed since a moment, in the device’s time', async () => {
  const since = DateTime.fromISO('2024-03-05T09:15:30Z', { zone: 'utc' });
  await cms.getEntitiesWithLocales('stops', ['name'], 3, since, { limit: 1 }, true);
  expect(Object.entries(server.asked('/cms/stops').at(-1)!.query)).toEqual([
    ['select', 'fields.name,sys.id,sys.updatedAt'],
    ['skip', '3'],
    ['locale', '*'],
    ['sys.updatedAt[gte]', '2024-03-05T10:15:30.000+01:00'],
    ['limit', '1'],
  ]);
});

test('ends at an empty page, whatever total it names', async () => {
  const page = { items: [], total: 5 };
  const getJson = jest.fn(async () => page);
  expect(await new ContentfulAPI({ getJson } as unknown as ApiGateway).getAllEntityPages('stops', [], 'nl')).toEqual([
    page,
  ]);
});

test('finds linked entries and assets by their id', () => {
  const entry = { sys: { id: 'a' }, fields: {} };
  const asset = { sys: { id: 'b' }, fields: { file: { url: '//host/b.png' } } };
  expect([getEntry('a', [entry]), getEntry('b', [entry]), getEntry(undefined, [entry])]).toEqual([
    entry,
    undefined,
    undefined,
  ]);
  expect([getAsset('b', [asset]), getAsset('a', [asset])]).toEqual(['//host/b.png', undefined]);
});
