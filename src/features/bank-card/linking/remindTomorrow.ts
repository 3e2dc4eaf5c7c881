/*
 * Asks for leave to send notifications, schedules the reminder, and then shows the one alert that
 * fits both outcomes. A missing permission outranks the result of scheduling.
 */
import type { LocalNotificationsService } from '@/features/disruptions/public/notifications/LocalNotificationsService';
import { obtainNotificationPermission } from '@/features/disruptions/public/notifications/notificationPermission';
import { i18n } from '@/localisation/v1/i18n';
import { i18n as i18nV2 } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { openAppSettings } from '@/platform/app-settings/openAppSettings';

/** Schedules the reminder to link a card, and promises it only when it will come. */
export async function remindTomorrow(reminders: LocalNotificationsService): Promise<void> {
  // A failed permission request counts as a refusal, so the traveller still gets an alert. A
  // rejection while scheduling is not caught here and reaches the caller.
  const isPermitted = await obtainNotificationPermission().catch(() => false);
  const isScheduled = await reminders.scheduleEmvLinkSFRIDNotification();
  const { button, reminderAlertTitle, reminderAlertBody } = i18n.components.emvOnboarding;

  // Tested before `isScheduled`, so that a reminder that was scheduled without permission is not
  // promised.
  if (!isPermitted) {
    showAlert(button.remindMe, i18nV2.notifications.withoutPermission, [
      { text: i18n.generic.cancelBtn, style: 'cancel' },
      { text: i18nV2.notifications.openSettings, onPress: openAppSettings },
    ]);
  } else if (isScheduled) showAlert(reminderAlertTitle, reminderAlertBody.trim());
  else showAlert(button.remindMe, i18n.generic.error);
}
