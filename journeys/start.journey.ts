/*
 * Starts the app against a gateway that accepts its token and one that doesn't; it has to open
 * either way.
 */
import { expect, test } from './harness/test';

test('the app opens, and the gateway knows it by its token', async ({ app, gateway }) => {
  await app.open();
  await app.sees('Plan je reis');
  // Waits for a request first, since every() is true for an empty list.
  await expect.poll(() => gateway.asked('/log').length).toBeGreaterThan(0);
  expect(gateway.requests.every((request) => request.hasValidToken)).toBe(true);
  await app.takesPicture('home');
});

test.describe('with another signing key', () => {
  test.use({ gatewayOptions: { signingKey: 'another key' } });

  test('the gateway refuses, and the app still opens', async ({ app, gateway }) => {
    await app.open();
    await app.sees('Plan je reis');
    // Needed here too: some() is false when nothing was asked.
    await expect.poll(() => gateway.asked('/log').length).toBeGreaterThan(0);
    expect(gateway.requests.some((request) => request.hasValidToken)).toBe(false);
  });
});
