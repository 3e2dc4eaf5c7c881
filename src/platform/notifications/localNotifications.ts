import {
  AndroidImportance,
  AndroidNotificationVisibility,
  addNotificationResponseReceivedListener,
  cancelScheduledNotificationAsync,
  clearLastNotificationResponse,
  DEFAULT_ACTION_IDENTIFIER,
  dismissNotificationAsync,
  getAllScheduledNotificationsAsync,
  getLastNotificationResponse,
  type NotificationRequest,
  type NotificationResponse,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import type { LocalNotification, ScheduledNotification } from './LocalNotification';

/** firebase.json gives push messages the same one. */
const channelId = 'default';

/** Makes the app's one channel, and lets notifications show while the app is in front too. */
export async function prepareNotifications(): Promise<void> {
  setNotificationHandler({
    async handleNotification({ request }) {
      // The app shows a push message itself, as a local notification.
      const shows = !isPush(request);
      return { shouldShowBanner: shows, shouldShowList: shows, shouldPlaySound: shows, shouldSetBadge: false };
    },
  });
  await setNotificationChannelAsync(channelId, {
    name: 'Default Channel',
    importance: AndroidImportance.HIGH,
    lockscreenVisibility: AndroidNotificationVisibility.PUBLIC,
  });
}

export async function displayNotification({ id, ...content }: LocalNotification): Promise<void> {
  await scheduleNotificationAsync({ identifier: id, content, trigger: { channelId } });
}

/** Android wakes for it at the exact moment where the app may set exact alarms, and a little later where it may not. */
export async function scheduleNotification(
  { id, ...content }: LocalNotification,
  { timestamp }: ScheduledNotification['trigger'],
): Promise<void> {
  await scheduleNotificationAsync({
    identifier: id,
    // iOS keeps only how long it was to wait, not from when.
    content: { ...content, data: { ...content.data, timestamp } },
    trigger: { type: SchedulableTriggerInputTypes.DATE, date: timestamp, channelId },
  });
}

/** Removes it, whether it is shown or scheduled. */
export async function cancelNotification(id: string): Promise<void> {
  await Promise.all([cancelScheduledNotificationAsync(id), dismissNotificationAsync(id)]);
}

export async function getScheduledNotifications(): Promise<ScheduledNotification[]> {
  const requests = await getAllScheduledNotificationsAsync();
  return requests.map((request) => ({
    notification: toLocalNotification(request),
    trigger: { timestamp: Number(request.content.data?.timestamp) },
  }));
}

/** Tells of each press on a local notification, beginning with the one that has started the app. */
export function onNotificationPress(listener: (notification: LocalNotification) => void): void {
  let lastPress: string | undefined;

  function tell({ actionIdentifier, notification: { request, date } }: NotificationResponse) {
    // The system would hand it over again after a reload, and may tell of the first press in both ways.
    clearLastNotificationResponse();
    const press = `${request.identifier} ${date}`;
    if (press === lastPress || actionIdentifier !== DEFAULT_ACTION_IDENTIFIER || isPush(request)) return;
    lastPress = press;
    listener(toLocalNotification(request));
  }

  addNotificationResponseReceivedListener(tell);
  const initial = getLastNotificationResponse();
  if (initial) tell(initial);
}

/** The library sees Firebase's messages pass too. */
function isPush({ trigger }: NotificationRequest): boolean {
  return Boolean(trigger && 'type' in trigger && trigger.type === 'push');
}

function toLocalNotification({ identifier, content }: NotificationRequest): LocalNotification {
  return { id: identifier, title: content.title ?? '', body: content.body ?? '', data: content.data ?? {} };
}
