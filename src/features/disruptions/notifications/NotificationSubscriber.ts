/*
 * Connects notifications to what the app does with them. Set-up registers callbacks for local
 * presses, for incoming push messages and for push presses. An incoming push message is sent on as
 * a local notification, while presses of both kinds are converted to one class and meet in a
 * single function that validates, handles and then cancels. Failures in set-up and in handling a
 * press are reported instead of passed on.
 */
import type { LocalNotification } from '@/platform/notifications/LocalNotification';
import {
  cancelNotification,
  onNotificationPress,
  prepareNotifications,
} from '@/platform/notifications/localNotifications';
import { getPushMessaging } from '@/platform/push/getPushMessaging';
import type { PushMessage } from '@/platform/push/PushMessaging';
import { NotificationSender } from '../public/notifications/NotificationSender';
import { reportFailure } from '../public/notifications/reportFailure';
import type { VelunoNotification } from '../public/notifications/VelunoNotification';
import { localMessageToMessage, messageToVelunoNotification, remoteMessageToMessage } from './messages';
import { CreateNotificationHandler } from './notificationHandlers';

/** Receives notifications, and acts on those that the traveller presses, also the one that has started the app. */
export const NotificationSubscriber = {
  /** Sets up whatever can be set up, and never fails. */
  async init(): Promise<void> {
    // Each step has its own attempt, so when the first one fails, the presses are still listened
    // to.
    await attempt(prepareNotifications);
    await attempt(setupLocalNotificationHandlers);
    await attempt(setupRemoteNotificationHandlers);
  },
};

async function attempt(step: () => unknown): Promise<void> {
  try {
    // Awaiting inside the try catches a step that throws at once as well as one whose promise is
    // rejected.
    await step();
  } catch (error) {
    reportFailure('Failed to set up notifications', error);
  }
}

function setupLocalNotificationHandlers(): void {
  onNotificationPress(HandleLocalMessage);
}

function setupRemoteNotificationHandlers(): void {
  // Messaging can be absent, in which case neither callback is registered and local notifications
  // work on their own.
  const messaging = getPushMessaging();
  messaging?.onMessage((message) =>
    NotificationSender.SendLocalNotification(messageToVelunoNotification(remoteMessageToMessage(message))),
  );
  // The first view doesn't wait to hear whether a message has started the app.
  attempt(() => messaging?.onMessagePress(HandleRemoteMessage));
}

/**
 * A push message that was shown as a local notification comes back here when it is pressed.
 */
function HandleLocalMessage(notification: LocalNotification): Promise<void> {
  return HandleVelunoNotification(messageToVelunoNotification(localMessageToMessage(notification)));
}

function HandleRemoteMessage(message: PushMessage): Promise<void> {
  return HandleVelunoNotification(messageToVelunoNotification(remoteMessageToMessage(message)));
}

async function HandleVelunoNotification(notification: VelunoNotification): Promise<void> {
  try {
    // The order matters: an incomplete notification is refused before it has any effect, and one
    // whose handler fails isn't cancelled.
    notification.validate();
    await CreateNotificationHandler(notification).Handle();
    await cancelNotification(notification.id);
  } catch (error) {
    const { id, title } = notification;
    // The id and title may be of any type at this point. JSON.stringify copes with a title like {
    // toString: 1 }, which would throw if it were put into the text directly.
    reportFailure(
      `Failed to handle notification with id ${JSON.stringify(id)} and title ${JSON.stringify(title)}`,
      error,
    );
  }
}
