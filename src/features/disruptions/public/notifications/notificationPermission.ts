import {
  askNotificationPermission,
  getNotificationPermission,
  type NotificationPermission,
} from '@/platform/notifications/permission';

function allowsNotifications(permission: NotificationPermission): boolean {
  return permission === 'granted' || permission === 'provisional';
}

export async function hasNotificationPermission(): Promise<boolean> {
  return allowsNotifications(await getNotificationPermission());
}

/** Asks a traveller who has never been asked, and takes any earlier answer as it stands. */
export async function obtainNotificationPermission(): Promise<boolean> {
  const permission = await getNotificationPermission();
  return allowsNotifications(permission === 'undetermined' ? await askNotificationPermission() : permission);
}
