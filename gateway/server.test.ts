/*
 * Tests the gateway from outside, with real requests to one running instance that all tests share.
 * Before them a small web app is written to a temporary folder, with a compressed copy of its
 * script beside it, so that both the API and the serving of files can be tried.
 */
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { startTestGateway, type TestGateway } from './testGateway';

let gateway: TestGateway;

beforeAll(async () => {
  const webRoot = mkdtempSync(join(tmpdir(), 'web-'));
  const files = {
    'index.html': '<html></html>',
    '_expo/app-1a2b.js': 'start()',
    '_expo/app-1a2b.js.gz': gzipSync('start()'),
  };
  mkdirSync(join(webRoot, '_expo'));
  for (const [name, content] of Object.entries(files)) writeFileSync(join(webRoot, name), content);
  gateway = await startTestGateway({ webRoot });
});
afterAll(() => gateway.close());

// An unknown path below /api gives 401 and not 404, because the token is checked before the path
// is reported missing. The broken JSON gives 400 because parsing comes before that check. The last
// path has a file extension, so the app's page does not answer it.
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

test('a file with a digest in its name comes compressed, and once', async () => {
  const response = await fetch(`${gateway.url}/_expo/app-1a2b.js`, { headers: { 'Accept-Encoding': 'gzip' } });
  expect(response.headers.get('content-encoding')).toBe('gzip');
  expect(response.headers.get('cache-control')).toContain('immutable');
  // fetch unpacks the body once, so a file compressed twice would not read as plain text here.
  expect(await response.text()).toBe('start()');
});

test('no answer of the gateway may be kept, not even a refusal', async () => {
  // The header is set as the request arrives, before anything can refuse it.
  const { headers } = await fetch(`${gateway.url}/api/mijn-veluno/login`);
  expect(headers.get('cache-control')).toBe('no-store');
});
