import { mkdirSync, mkdtempSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ApiGateway } from '../../src/app/gateway/ApiGateway';
import { JWTGenerator } from '../../src/app/gateway/JWTGenerator';
import { startTestGateway, type TestGateway } from '../testGateway';

const cmsContent = mkdtempSync(join(tmpdir(), 'cms-'));
let server: TestGateway;
let gateway: ApiGateway;

beforeAll(async () => {
  mkdirSync(join(cmsContent, 'pictures'));
  writeFileSync(join(cmsContent, 'pictures/tram 2.svg'), '<svg xmlns="http://www.w3.org/2000/svg"/>');
  write('translations', 'menu.title: { nl: Meer, en: More }\nmenu.back: { nl: Terug }\n');
  write(
    'venue',
    `
    museum: { name: { nl: Museum, en: The museum }, order: 2, rooms: [{ entry: room.hall }, { entry: room.gone }] }
    zoo: { name: Zoo, order: 10, location: { lat: 52.1, lon: 4.3 } }
    park: { name: { nl: Parkzaal } }`,
  );
  write('room', 'hall: { title: Hall, image: { picture: tram 2.svg }, door: { entry: door.front } }');
  write('door', 'front: { colour: red }');
  utimesSync(join(cmsContent, 'venue.yaml'), new Date('2026-01-05T12:00:00Z'), new Date('2026-01-05T12:00:00Z'));

  server = await startTestGateway({ cmsContent });
  gateway = new ApiGateway(`${server.url}/api`, new JWTGenerator());
});
afterAll(() => server.close());

function write(contentType: string, content: string) {
  writeFileSync(join(cmsContent, `${contentType}.yaml`), content);
}

test('a text carries its path with dashes, and each language that it has', async () => {
  const page = await gateway.getJson('/cms/translations', { locale: '*', order: 'fields.key' });
  expect(page).toMatchObject({
    total: 2,
    items: [
      { fields: { key: { nl: 'menu-back' }, content: { nl: 'Terug' } } },
      { fields: { key: { nl: 'menu-title' }, content: { nl: 'Meer', en: 'More' } } },
    ],
  });
});

test.each([
  ['the file’s own order', {}, ['museum', 'zoo', 'park']],
  ['order, with what lacks the field last', { order: 'fields.order' }, ['museum', 'zoo', 'park']],
  ['backward order', { order: '-fields.name' }, ['zoo', 'park', 'museum']],
  ['a page', { skip: 1, limit: 1 }, ['zoo']],
  ['match, in the language asked for', { 'fields.name[match]': 'MUSEUM', locale: 'en' }, ['museum']],
  ['exists', { 'fields.order[exists]': 'false' }, ['park']],
  ['changed before', { 'sys.updatedAt[gte]': '2026-01-05T13:00:02.000+01:00' }, []],
  ['changed since', { 'sys.updatedAt[gte]': '2026-01-05T12:59:58.000+01:00' }, ['museum', 'zoo', 'park']],
])('finds entries by %s', async (_, query, names) => {
  const { items } = await gateway.getJson<{ items: { sys: { id: string } }[] }>('/cms/venue', query);
  expect(items.map((item) => item.sys.id)).toEqual(names.map((name) => `venue.${name}`));
});

test('gives selected fields in one language, and what they link to', async () => {
  const query = { select: 'fields.name,fields.rooms,sys.id', locale: 'en', limit: 1 };
  const shallow = await gateway.getJson<Page>('/cms/venue', query);
  expect(shallow).toMatchObject({ total: 3, items: [{ fields: { name: 'The museum' } }] });
  expect(Object.keys(shallow.items[0]!.fields)).toEqual(['name', 'rooms']);
  expect(shallow.items[0]!.fields.rooms).toMatchObject([{ sys: { id: 'room.hall' } }, { sys: { id: 'room.gone' } }]);
  expect(shallow.includes.Entry).toMatchObject([
    { sys: { type: 'Entry', id: 'room.hall', contentType: { sys: { id: 'room' } } }, fields: { title: 'Hall' } },
  ]);

  expect(shallow.includes.Asset).toMatchObject([{ sys: { type: 'Asset' } }]);
  const picture = await fetch(`http:${shallow.includes.Asset[0]!.fields.file.url}?w=500`);
  expect(picture.headers.get('content-type')).toContain('image/svg+xml');

  const deep = await gateway.getJson<Page>('/cms/venue', { ...query, include: '2' });
  expect(deep.includes.Entry.map((entry) => entry.sys.id)).toEqual(['room.hall', 'door.front']);
});

interface Page {
  items: { fields: Record<string, unknown> }[];
  includes: { Entry: { sys: { id: string } }[]; Asset: { fields: { file: { url: string } } }[] };
}

test.each([
  ['/cms/nothing', {}, 404],
  ['/cms/..%2Fcontent%2Fvenue', {}, 404],
  ['/cms/venue', { 'fields.name[near]': 1 }, 400],
  ['/cms/venue', { locale: 'fr' }, 400],
])('refuses %s with %j', async (path, query, status) => {
  await expect(gateway.getJson(path, query)).rejects.toMatchObject({ status });
});
