/*
 * Tests the release check from a set of settings that passes, of which each case spoils one or
 * two. The last test goes further and loads the app's real configuration with whatever the check
 * lets through.
 */
import { checkReleaseSettings } from './releaseSettings';
import { readReleaseSettings } from './settings';

/**
 * The release settings come first, so that the names not listed here are present too; the values
 * below replace those that the check looks at.
 */
const released: Record<string, string> = {
  ...readReleaseSettings(),
  API_BASE_URL: 'https://veluno.example/api',
  APP_STORE_URL: 'itms-apps://app-store.example/veluno',
  PLAY_STORE_URL: 'market://details?id=veluno',
  JWT_SIGNING_KEY: '/a+key/of/the/operator',
  MIJN_VELUNO_URL: 'https://veluno.example/mijn/',
  OVPAY_WEBSHOP_URL: 'https://veluno.example/ovpay/',
  CONSOLE_LOG_LEVEL: 'none',
  VELUNO_WEB_SITE_URL: 'https://veluno.example',
  WAIT_WEBVIEW_URL: 'https://veluno.example/wait?token=secret',
};

// The first case changes nothing and has to pass. The others give the exact part of the message
// between "needs" and the hint at settings.env.
test.each([
  [{}, undefined],
  [
    { API_BASE_URL: 'http://veluno.example/api', WAIT_WEBVIEW_URL: '/wait?token=secret' },
    'a full https address in API_BASE_URL, WAIT_WEBVIEW_URL',
  ],
  [{ PLAY_STORE_URL: '/web/play-store' }, 'a full address in PLAY_STORE_URL'],
  [{ JWT_SIGNING_KEY: '' }, 'the operator’s key in JWT_SIGNING_KEY'],
  [{ CONSOLE_LOG_LEVEL: 'debug' }, 'info, warn, error, fatal or none in CONSOLE_LOG_LEVEL'],
])('a release with %j needs: %s', (change, needed) => {
  const check = () => checkReleaseSettings({ ...released, ...change });
  if (!needed) expect(check).not.toThrow();
  else expect(check).toThrow(`A release build for phones needs ${needed} (see settings.env)`);
});

// Faults keep the order of the demands, so the pattern finds the last name of each of the first
// three groups in turn.
test('without settings of its own a release takes nothing of this machine', () => {
  expect(() => checkReleaseSettings(readReleaseSettings())).toThrow(
    /WAIT_WEBVIEW_URL; .*PLAY_STORE_URL; .*JWT_SIGNING_KEY/,
  );
});

test('no setting passes with which the app would ask for the development server as it opens', () => {
  jest.doMock('@/platform/server-origin/serverOrigin', () => ({
    serverOrigin() {
      throw new Error('There is no development server');
    },
  }));
  // One setting at a time becomes a bare path. API_BASE_URL is then refused and skipped;
  // JWT_SIGNING_KEY may be any text, so the configuration is loaded with it.
  for (const name of Object.keys(released)) {
    const settings = { ...released, [name]: '/somewhere' };
    if (!passes(settings)) continue;
    // Unlike jest.mock, doMock is not hoisted, so it can use the settings of this turn. The
    // isolated registry makes the configuration run anew for each; if it asks for the server's
    // origin while loading, the mock throws and the test fails.
    jest.doMock('@/app/configuration/buildSettings.json', () => settings);
    jest.isolateModules(() => require('@/app/configuration/configuration'));
  }
});

function passes(settings: Record<string, string>): boolean {
  try {
    checkReleaseSettings(settings);
    return true;
  } catch {
    return false;
  }
}
