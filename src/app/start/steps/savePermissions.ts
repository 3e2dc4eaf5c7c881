import { hasLocationPermission } from '@/app/location/locationPermission';
import type { Injector } from '@/app/registry/Injector';
import { settingsStore } from '@/app/settings/settingsStore';
import { initializeStore } from '@/app/store/initializeStore';
import { hasNotificationPermission } from '@/features/disruptions/public/notifications/notificationPermission';

/** A step of its own, and early: asked in its turn, a browser's answer would queue up behind the views' code. */
export function lookUpLocationPermission(): Promise<boolean> {
  return hasLocationPermission();
}

export async function saveLocationAndNotificationPermission(injector: Injector): Promise<void> {
  const { dispatch } = injector.resolve(initializeStore);
  const { setSetting } = injector.resolve(settingsStore).actions;
  dispatch(setSetting({ setting: 'hasLocationPermission', value: await injector.resolve(lookUpLocationPermission) }));
  dispatch(setSetting({ setting: 'hasNotificationPermission', value: await hasNotificationPermission() }));
}
