import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';

/** One permission covers push messages and reminders. Provisional is iOS's: delivered, but quietly. */
export type NotificationPermission = 'granted' | 'provisional' | 'denied' | 'undetermined';

export async function getNotificationPermission(): Promise<NotificationPermission> {
  return toPermission(await getPermissionsAsync());
}

/** Shows the system's question, unless the person has already answered it for good. */
export async function askNotificationPermission(): Promise<NotificationPermission> {
  return toPermission(await requestPermissionsAsync());
}

function toPermission({ status, ios }: NotificationPermissionsStatus): NotificationPermission {
  return ios?.status === IosAuthorizationStatus.PROVISIONAL ? 'provisional' : status;
}
