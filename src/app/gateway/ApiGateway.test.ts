import { startTestGateway, type TestGateway } from '../../../gateway/testGateway';
import { ApiGateway } from './ApiGateway';
import { buildQueryString } from './buildQueryString';
import { JWTGenerator } from './JWTGenerator';
import { RequestError } from './RequestError';

let server: TestGateway;
let gateway: ApiGateway;

beforeAll(async () => {
  server = await startTestGateway();
  gateway = new ApiGateway(`${server.url}/api`, new JWTGenerator());
});
afterEach(() => server.mend());
afterAll(() => server.close());

test.each([
  [{ a: undefined, b: false, c: [], d: true, e: ['x', 'y z'], f: 0, g: '' }, '?d&e=x&e=y%20z&f=0&g='],
  [
    { 'sys.updatedAt[gte]': '2024-03-05T10:15:30.000+01:00' },
    '?sys.updatedAt%5Bgte%5D=2024-03-05T10%3A15%3A30.000%2B01%3A00',
  ],
  [{ latitude: 4.8997, none: null }, '?latitude=4.8997&none=null'],
  [{ a: undefined }, ''],
  [undefined, ''],
])('the query %j', (query, text) => expect(buildQueryString(query)).toBe(text));

test('the gateway takes the app’s token and its bodies', async () => {
  await expect(gateway.postJson('/log', undefined, [{ level: 'Information', message: 'é' }])).resolves.toEqual({
    taken: 1,
  });
  expect(server.asked('/log')).toMatchObject([{ hasValidToken: true, body: [{ message: 'é' }] }]);
});

test('no answer may stay in the HTTP cache, but for what is public', async () => {
  const sent = jest.spyOn(globalThis, 'fetch');
  await gateway.getJson('/products');
  await gateway.getPublicJson('/products');
  const [own, open] = sent.mock.calls.map(([, request]) => request!);
  // A browser obeys the option alone, a phone the header alone.
  expect(own).toMatchObject({ cache: 'no-store', headers: { 'Cache-Control': 'no-store' } });
  expect([open!.cache, open!.headers]).toEqual([
    'default',
    expect.not.objectContaining({ 'Cache-Control': 'no-store' }),
  ]);
  sent.mockRestore();
});

test('a token signed with another key is refused', async () => {
  const token = new JWTGenerator().generate();
  const forged = new ApiGateway(`${server.url}/api`, { generate: () => `${token.slice(0, -8)}AAAAAAAA` });
  await expect(forged.getJson('/analytics')).rejects.toMatchObject({
    status: 401,
    body: { message: expect.any(String) },
  });
});

test('a failure keeps its address, status and body', async () => {
  server.order('/products', { status: 422, body: { ResultDescription: 'Sold out' } });
  const failure = await gateway.getJson('/products', { page: 2 }).catch((error: RequestError) => error);
  expect(failure).toBeInstanceOf(RequestError);
  expect(failure).toMatchObject({
    message: `${server.url}/api/products?page=2 - 422 - Unprocessable Entity`,
    status: 422,
    body: { ResultDescription: 'Sold out' },
  });
});

test('a lost connection and an unknown path are told apart', async () => {
  server.order('/products', 'broken connection');
  await expect(gateway.getJson('/products')).rejects.not.toBeInstanceOf(RequestError);
  await expect(gateway.getJson('/no/such/path')).rejects.toMatchObject({ status: 404 });
});
