/*
 * Brings push messages and local notifications into one shape and builds a notification object
 * from it, so that later steps needn't know where a message came from.
 */
import type { LocalNotification } from '@/platform/notifications/LocalNotification';
import type { PushMessage } from '@/platform/push/PushMessaging';
import { NotificationType } from '../public/notifications/NotificationType';
import { PingelNotification } from '../public/notifications/PingelNotification';
import { type NotificationMessage, VelunoNotification } from '../public/notifications/VelunoNotification';

export function remoteMessageToMessage({ messageId, notification, data }: PushMessage): NotificationMessage {
  // A push message may come without its text part. Title and body are then undefined, and
  // validation turns the message down later.
  return { id: messageId, title: notification?.title, body: notification?.body, data };
}

export function localMessageToMessage({ id, title, body, data }: LocalNotification): NotificationMessage {
  return { id, title, body, data };
}

export function messageToVelunoNotification(message: NotificationMessage): VelunoNotification {
  // The comparison is strict, so ['Pingel'] doesn't pass for the type. Anything else, even a
  // message without data, becomes the general class and is judged later.
  const kind = message.data?.type === NotificationType.PINGEL ? PingelNotification : VelunoNotification;
  return kind.fromNotificationMessage(message);
}
