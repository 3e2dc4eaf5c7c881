import { serverOrigin } from '@/platform/server-origin/serverOrigin';
import buildSettings from './buildSettings.json';

/** What is fixed when the app is built. settings.env says what each one is. */
interface Configuration {
  readonly API_BASE_URL: string;
  readonly APP_STORE_URL: string;
  readonly PLAY_STORE_URL: string;
  readonly JWT_SIGNING_KEY: string;
  readonly MIJN_VELUNO_URL: string;
  readonly OVPAY_WEBSHOP_URL: string;
  readonly CONSOLE_LOG_LEVEL: string;
  readonly VELUNO_WEB_SITE_URL: string;
  readonly WAIT_WEBVIEW_URL: string;
  readonly GITLAB_FEATURE_FLAG_SUFFIX: string;
}

/** A setting that begins with "/" lies on the server that the app came from. */
function complete(address: string): string {
  return address.startsWith('/') ? `${serverOrigin()}${address}` : address;
}

export const configuration: Configuration = {
  ...buildSettings,
  API_BASE_URL: complete(buildSettings.API_BASE_URL),
  APP_STORE_URL: complete(buildSettings.APP_STORE_URL),
  PLAY_STORE_URL: complete(buildSettings.PLAY_STORE_URL),
  MIJN_VELUNO_URL: complete(buildSettings.MIJN_VELUNO_URL),
  OVPAY_WEBSHOP_URL: complete(buildSettings.OVPAY_WEBSHOP_URL),
  VELUNO_WEB_SITE_URL: complete(buildSettings.VELUNO_WEB_SITE_URL),
  WAIT_WEBVIEW_URL: complete(buildSettings.WAIT_WEBVIEW_URL),
};

export const crashReporterKey: string = buildSettings.BUGSNAG_API_KEY;

export const usesDevelopmentGateway = buildSettings.API_BASE_URL.startsWith('/');

const [latitude, longitude] = buildSettings.STAND_IN_POSITION.split(',').map(Number);
export const standInPosition = latitude && longitude ? { latitude, longitude } : undefined;
