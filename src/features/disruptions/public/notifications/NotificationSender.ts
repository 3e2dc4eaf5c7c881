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

  /** Tells whether the device has taken it. */
  async ScheduleLocalNotification(notification: VelunoNotification, date: DateTime): Promise<boolean> {
    try {
      await scheduleNotification(notification.toLocalNotification(), toPhoneMillis(date));
      return true;
    } catch (error) {
      reportFailure('Failed to schedule local notification', error);
      return false;
    }
  },
};
