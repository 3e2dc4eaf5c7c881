import { checkReleaseAddresses } from './releaseAddresses';
import { readSettings } from './settings';

const released = Object.fromEntries(
  Object.entries(readSettings()).map(([name, value]) => [name, value.replace(/^\//, 'https://veluno.example/')]),
);

test('a release build goes on with full https addresses', () => {
  expect(() => checkReleaseAddresses(released)).not.toThrow();
});

// The pattern is tied to the end of the message, right after the two names, so a value printed
// behind them, token included, would fail the test.
test('it stops at the others, names their settings and keeps their secrets', () => {
  const settings = { ...released, API_BASE_URL: 'http://veluno.example/api', WAIT_WEBVIEW_URL: '/wait?token=secret' };
  expect(() => checkReleaseAddresses(settings)).toThrow(/in API_BASE_URL, WAIT_WEBVIEW_URL \(see settings.env\)$/);
});
