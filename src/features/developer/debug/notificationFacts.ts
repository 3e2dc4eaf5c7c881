import type { ScheduledNotification } from '@/platform/notifications/LocalNotification';
import { getNotificationPermission, type NotificationPermission } from '@/platform/notifications/permission';

const statusWords: Record<NotificationPermission, string> = {
  granted: 'AUTHORIZED',
  denied: 'DENIED',
  provisional: 'PROVISIONAL',
  undetermined: 'NOT_DETERMINED',
};

export async function stringFromAuthorizationStatus(): Promise<string> {
  try {
    return statusWords[await getNotificationPermission()];
  } catch (error) {
    console.warn('Could not load the notification permission', error);
    return statusWords.undetermined;
  }
}

/** As JSON, the earliest first. */
export function describeScheduledNotifications(scheduled: ScheduledNotification[]): string {
  const records = scheduled
    .map(({ notification: { id, title, body }, trigger: { timestamp } }) => ({ id, timestamp, title, message: body }))
    .sort((one, other) => one.timestamp - other.timestamp);
  return JSON.stringify(records, null, 2);
}
