import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { uuidV4 } from '@/platform/random/uuidV4';

const ids = new Map<string, string>();

/** Names this installation. */
export function uniqueId(): string {
  return keptId('uniqueId');
}

/** Names the device towards the gateway. */
export function deviceId(): string {
  return keptId('deviceId');
}

export function brand(): string {
  return Device.brand ?? 'unknown';
}

export function osName(): string {
  return Device.osName ?? Platform.OS;
}

export function osVersion(): string {
  return Device.osVersion ?? String(Platform.Version);
}

export function appVersion(): string {
  return Application.nativeApplicationVersion ?? 'unknown';
}

export function buildNumber(): string {
  return Application.nativeBuildVersion ?? 'unknown';
}

/** What a browser on this device would call itself. */
export async function userAgent(): Promise<string> {
  return (await Constants.getWebViewUserAgentAsync()) ?? 'unknown';
}

function keptId(name: string): string {
  const id = ids.get(name) ?? readOrMakeId(name);
  ids.set(name, id);
  return id;
}

/** A keychain can refuse at any time. The id then lasts as long as the app runs, and the kept one stays as it is. */
function readOrMakeId(name: string): string {
  const id = uuidV4();
  try {
    const kept = SecureStore.getItem(name);
    if (kept) return kept;
    // Push messages wake the app while the phone is locked.
    SecureStore.setItem(name, id, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK });
  } catch {}
  return id;
}
