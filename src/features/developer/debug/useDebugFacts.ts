import { useEffect, useState } from 'react';
import { configuration } from '@/app/configuration/configuration';
import { useService } from '@/app/registry/useService';
import { toPlainError } from '@/app/store/toPlainError';
import { LocalNotificationsService } from '@/features/disruptions/public/notifications/LocalNotificationsService';
import { NotificationAPI } from '@/features/disruptions/public/notifications/NotificationAPI';
import { appVersion, brand, buildNumber, deviceId, osName, osVersion, uniqueId } from '@/platform/device/device';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { getPushMessaging } from '@/platform/push/getPushMessaging';
import { describeScheduledNotifications, stringFromAuthorizationStatus } from './notificationFacts';

type DebugFact = [key: string, value: string];

export function useDebugFacts(): DebugFact[] {
  const { status, token, scheduled, topics } = useNotificationFacts();
  const { windowHeight, windowWidth } = deviceDimensions();

  return [
    ['API_BASE_URL', configuration.API_BASE_URL],
    ['MIJN_VELUNO_URL', configuration.MIJN_VELUNO_URL],
    ['OVPAY_WEBSHOP_URL', configuration.OVPAY_WEBSHOP_URL],
    ['Firebase FCM status', status],
    ['Firebase FCM token', token],
    ['Version', appVersion()],
    ['Build', buildNumber()],
    ['Device', `${brand()} ${deviceId()}`],
    ['OS', `${osName()} ${osVersion()}`],
    ['UniqueId', uniqueId()],
    ['Scheduled notifications', scheduled],
    ['Topics', topics.join(', ')],
    ['Screen size', `HxB: ${Math.round(windowHeight)} x ${Math.round(windowWidth)}`],
    ['Feature flag suffix', configuration.GITLAB_FEATURE_FLAG_SUFFIX],
  ];
}

/** Each is empty until it is loaded, and stays so when that fails. */
function useNotificationFacts() {
  const messaging = useService(getPushMessaging);
  const api = useService(NotificationAPI);
  const reminders = useService(LocalNotificationsService);
  const [status, setStatus] = useState('');
  const [token, setToken] = useState('');
  const [scheduled, setScheduled] = useState('');
  const [topics, setTopics] = useState<string[]>([]);

  useEffect(() => {
    messaging?.getToken().then(setToken, warnOf('the push token'));
    stringFromAuthorizationStatus().then(setStatus);
    reminders
      .getScheduledLocalNotifications()
      .then(describeScheduledNotifications)
      .then(setScheduled, warnOf('the scheduled notifications'));
  }, [messaging, reminders]);

  useEffect(() => {
    if (token) api.getSubscriptions(token).then(setTopics, warnOf('the topics'));
  }, [api, token]);

  return { status, token, scheduled, topics };
}

/** Without the failure's message: that of a request holds its address, and so the push token. */
function warnOf(subject: string) {
  return (error: unknown) => {
    const { name, status = '' } = toPlainError(error);
    console.warn(`Could not load ${subject}: ${name} ${status}`);
  };
}
