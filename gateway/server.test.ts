import { join } from 'node:path';
import { startTestGateway, type TestGateway } from './testGateway';

let gateway: TestGateway;

beforeAll(async () => {
  gateway = await startTestGateway({ webRoot: join(__dirname, '../public') });
});
afterAll(() => gateway.close());

test.each([
  ['GET', '/api/analytics', undefined, 401],
  ['GET', '/api/no/such/path', undefined, 401],
  ['POST', '/api/log', '{"half', 400],
  ['GET', '/nowhere.png', undefined, 404],
])('%s %s answers in JSON (%s) with %i', async (method, path, body, status) => {
  const response = await fetch(`${gateway.url}${path}`, { method, body });
  expect(response.status).toBe(status);
  expect(await response.json()).toEqual({ message: expect.any(String) });
});

test('the app’s own paths are answered with its page', async () => {
  const response = await fetch(`${gateway.url}/tickets/travel`);
  expect(response.headers.get('content-type')).toMatch('text/html');
});

test('no answer of the gateway may be kept, not even a refusal', async () => {
  const { headers } = await fetch(`${gateway.url}/api/mijn-veluno/login`);
  expect(headers.get('cache-control')).toBe('no-store');
});
