import { DateTime } from 'luxon';
import { JWTGenerator } from '@/app/gateway/JWTGenerator';
import { startTestGateway, type TestGateway } from './testGateway';
import { requestSchemas } from './travel-information/requestSchemas';

const now = DateTime.fromISO('2026-03-02T12:00:00');
let gateway: TestGateway;

beforeAll(async () => {
  gateway = await startTestGateway({ clock: { now: () => now } });
});
afterAll(() => gateway.close());

function ask(path: string, body?: unknown) {
  return fetch(`${gateway.url}/api${path}`, {
    method: body === undefined ? 'GET' : 'POST',
    headers: { Authorization: `Bearer ${new JWTGenerator().generate()}` },
    body: JSON.stringify(body),
  });
}

test.each([
  ['/travel-information/getLocations', {}, 'query'],
  ['/travel-information/getLocations', { query: 'a '.repeat(100_000) }, 'query'],
  ['/travel-information/getDisruptions', { language: 'fr' }, 'language'],
  ['/log', [null], 'body/0'],
  ['/cms/translations?select=a&select=b', undefined, 'select'],
  ['/cms/translations?limit=many', undefined, 'limit'],
])('%s refuses a request of the wrong shape, and names the field (%#)', async (path, body, field) => {
  const response = await ask(path, body);
  expect(response.status).toBe(400);
  expect(await response.json()).toMatchObject({ message: expect.stringContaining(field) });
});

/** Has all that any question needs. */
const sound: Record<string, unknown> = {
  ...{ requestType: 'Later', fromId: '@52.378,4.8997', toId: '@52.35,4.9', locationId: '@52.378,4.8997' },
  ...{ datetime: now.toISO(), startDateTime: now.toISO(), operatingDate: now.toISODate(), previewInterval: 60 },
  ...{ journeyId: 'x', pickupLocation: 'x', includeVehicleDropOff: true, query: 'zoo', searchString: 'zoo' },
  ...{ latitude: 52, longitude: 4, radius: 1, minLatitude: 1, maxLatitude: 1, minLongitude: 1, maxLongitude: 1 },
  ...{ dataOwnerCode: 'VELUNO', linePlanningNumber: '1', journeyNumber: '1001', direction: 'Inbound' },
  ...{ stopCodes: [], locationTypes: [], language: 'nl' },
};
const oddValues = [null, {}, [{}], -1e300, '@1e308,1e308', '0001-01-01', '9999999999999/9999999999999'];

test.each(Object.entries(requestSchemas))('no odd value makes %s fail', async (question, { properties }) => {
  const failing: unknown[] = [];
  for (const odd of Object.keys(properties as object).flatMap((field) =>
    oddValues.map((value) => ({ [field]: value })),
  )) {
    const response = await ask(`/travel-information/${question}`, { ...sound, ...odd });
    if (response.status >= 500) failing.push(odd);
    await response.text();
  }
  expect(failing).toEqual([]);
});

test('a long answer is compressed', async () => {
  const response = await ask('/travel-information/getFerryStops', {});
  expect(response.headers.get('content-encoding')).toBe('gzip');
  expect(await response.json()).not.toHaveLength(0);
});
