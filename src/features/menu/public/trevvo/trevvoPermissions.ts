/*
 * Tells whether the motion and the notification permission have been given, for the prerequisite
 * check in `voveVudaStore`.
 */
import { Log } from '@/app/log/Log';
import { isMotionPermitted } from '@/platform/motion/isMotionPermitted';
import { getNotificationPermission } from '@/platform/notifications/permission';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';

// These only check, and never ask.

export async function hasMotionOrActivityPermission(): Promise<boolean> {
  const system = operatingSystem();
  // Throwing, rather than answering `false`, makes an unknown platform count as a failed check and
  // not as a missing permission.
  if (!['ios', 'android', 'web'].includes(system)) {
    throw new Error(`Checking permissions on unsupported platform: ${system}`);
  }
  const isPermitted = await isMotionPermitted();
  if (system === 'ios')
    Log.verbose('Motion permission check result on iOS: {result}', isPermitted ? 'granted' : 'denied');
  return isPermitted;
}

export async function hasNotificationsPermission(): Promise<boolean> {
  const result = await getNotificationPermission();
  Log.verbose('Notifications permission check result: {result}', result);
  // Any answer other than "granted" counts as no.
  return result === 'granted';
}
