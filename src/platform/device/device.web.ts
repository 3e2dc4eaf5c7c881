import { version } from '../../../package.json';
import type * as Phone from './device';
import { keptId } from './keptId.web';

export const uniqueId: typeof Phone.uniqueId = () => keptId('uniqueId');

export const deviceId: typeof Phone.deviceId = () => keptId('deviceId');

export const brand: typeof Phone.brand = () => browser().name;

export const osName: typeof Phone.osName = () => 'Web';

export const osVersion: typeof Phone.osVersion = () => browser().version;

export const appVersion: typeof Phone.appVersion = () => version;

/** Only the stores count builds. */
export const buildNumber: typeof Phone.buildNumber = () => 'web';

export const userAgent: typeof Phone.userAgent = async () => navigator.userAgent;

function browser(): { name: string; version: string } {
  const match = /(Firefox|Edg|Chrome|Version)\/([\d.]+)/.exec(navigator.userAgent);
  const name = match?.[1] === 'Version' ? 'Safari' : match?.[1];
  return { name: name ?? 'unknown', version: match?.[2] ?? 'unknown' };
}
