import { startTestGateway, type TestGateway } from './testGateway';

let gateway: TestGateway;

beforeAll(async () => {
  gateway = await startTestGateway();
});
afterAll(() => gateway.close());

test.each([
  ['GET', '/api/analytics', undefined, 401],
  ['GET', '/api/no/such/path', undefined, 401],
  ['POST', '/api/log', '{"half', 400],
  ['GET', '/nowhere', undefined, 404],
])('%s %s answers in JSON (%s) with %i', async (method, path, body, status) => {
  const response = await fetch(`${gateway.url}${path}`, { method, body });
  expect(response.status).toBe(status);
  expect(await response.json()).toEqual({ message: expect.any(String) });
});
