import { DateTime } from 'luxon';
import { NotificationSender } from '@/features/disruptions/public/notifications/NotificationSender';
import { NotificationType } from '@/features/disruptions/public/notifications/NotificationType';
import { PingelNotification } from '@/features/disruptions/public/notifications/PingelNotification';
import { VelunoNotification } from '@/features/disruptions/public/notifications/VelunoNotification';
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { askNotificationPermission } from '@/platform/notifications/permission';

const testBody = 'This is a locally scheduled test notification';

export async function checkPermission(): Promise<void> {
  try {
    const status = await askNotificationPermission();
    const isEnabled = status === 'granted' || status === 'provisional';
    showAlert(`Notification permission enabled: ${isEnabled}, status: ${status}`);
  } catch (error) {
    showAlert(`Notification permission request error: ${error}`);
  }
}

export function triggerRouteAlert(): Promise<void> {
  const notification = new PingelNotification('test-local-notification', 'Title', 'Message', 'ongepland', '');
  return NotificationSender.SendLocalNotification(notification);
}

export function scheduleDisruption(): Promise<void> {
  const title = 'Shorter route tram 12.';
  return schedule(new PingelNotification('test-disruption-notification', title, testBody, 'ongepland', ''));
}

export function scheduleTicketWarning(): Promise<void> {
  const { title } = i18n.screens.pingel.tickets.activateBefore;
  return schedule(
    new VelunoNotification('test-ticket-warning', title, testBody, NotificationType.ACTIVATE_TICKET_BEFORE),
  );
}

export function scheduleEmvReminder(): Promise<void> {
  const { reminderNotificationTitle: title, reminderNotificationBody: body } = i18n.components.emvOnboarding;
  return schedule(new VelunoNotification('test-emv-reminder', title, body, NotificationType.EMV_LINK_SFRID_REMINDER));
}

async function schedule(notification: VelunoNotification): Promise<void> {
  const moment = DateTime.now().plus({ seconds: 10 });
  if (await NotificationSender.ScheduleLocalNotification(notification, moment)) {
    showAlert('Done', 'Scheduled in 10 seconds');
  } else {
    showAlert('Failed', 'The device has refused the notification');
  }
}
