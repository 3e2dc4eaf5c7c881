import { uuidV4 } from '@/platform/random/uuidV4';
import { version } from '../../../package.json';
import type * as Phone from './device';

const ids = new Map<string, string>();

export const uniqueId: typeof Phone.uniqueId = () => keptId('uniqueId');

export const deviceId: typeof Phone.deviceId = () => keptId('deviceId');

export const brand: typeof Phone.brand = () => browser().name;

export const osName: typeof Phone.osName = () => 'Web';

export const osVersion: typeof Phone.osVersion = () => browser().version;

export const appVersion: typeof Phone.appVersion = () => version;

export const userAgent: typeof Phone.userAgent = async () => navigator.userAgent;

function browser(): { name: string; version: string } {
  const match = /(Firefox|Edg|Chrome|Version)\/([\d.]+)/.exec(navigator.userAgent);
  const name = match?.[1] === 'Version' ? 'Safari' : match?.[1];
  return { name: name ?? 'unknown', version: match?.[2] ?? 'unknown' };
}

function keptId(name: string): string {
  let id = ids.get(name);
  if (!id) {
    id = read(name) ?? uuidV4();
    ids.set(name, id);
    keep(name, id);
  }
  return id;
}

// A browser can refuse storage altogether; the id then lasts as long as the page.
function read(name: string): string | null {
  try {
    return localStorage.getItem(name);
  } catch {
    return null;
  }
}

function keep(name: string, id: string): void {
  try {
    localStorage.setItem(name, id);
  } catch {}
}
