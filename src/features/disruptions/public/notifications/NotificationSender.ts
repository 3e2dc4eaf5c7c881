import type { DateTime } from 'luxon';
import { toPhoneMillis } from '@/app/time/gatewayClock';
import { displayNotification, scheduleNotification } from '@/platform/notifications/localNotifications';
import { reportFailure } from './reportFailure';
import type { VelunoNotification } from './VelunoNotification';

/** Hands notifications to the device. It never fails to its caller. */
export const NotificationSender = {
  async SendLocalNotification(notification: VelunoNotification): Promise<void> {
    try {
      await displayNotification(notification.toLocalNotification());
    } catch (error) {
      reportFailure(`Failed to send local notification with id ${notification.id}`, error, 'warn');
    }
  },

  /** Tells whether the device has taken it. It isn't shown any more once `until` has come. */
  async ScheduleLocalNotification(
    notification: VelunoNotification,
    date: DateTime,
    until?: DateTime,
  ): Promise<boolean> {
    try {
      const trigger = { timestamp: toPhoneMillis(date), until: until && toPhoneMillis(until) };
      await scheduleNotification(notification.toLocalNotification(), trigger);
      return true;
    } catch (error) {
      reportFailure('Failed to schedule local notification', error);
      return false;
    }
  },
};
