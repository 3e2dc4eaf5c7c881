import { DateTime, type Duration, type DurationLike } from 'luxon';
import { Service } from '@/app/registry/Injector';
import { i18n } from '@/localisation/v1/i18n';
import type { ScheduledNotification } from '@/platform/notifications/LocalNotification';
import { cancelNotification, getScheduledNotifications } from '@/platform/notifications/localNotifications';
import { NotificationSender } from './NotificationSender';
import { NotificationType } from './NotificationType';
import { VelunoNotification } from './VelunoNotification';

/** What the reminders read of a purchase. */
export interface RemindedPurchase {
  id: string;
  activationStatus?: 'unactivated' | 'activated';
  activateBefore?: DateTime;
  expiresOn?: DateTime;
  product?: { validity?: Duration };
}

/** Android numbers its notifications with 32 bits. */
const largestId = 2 ** 31 - 1;
const emvReminderId = 'emv-link-reminder';

/** The reminders of tickets and of linking a bank card. The device keeps them, in the language of the moment. */
@Service()
export class LocalNotificationsService {
  /** Not a number for an id that doesn't begin with a hexadecimal digit. */
  getPurchaseNotificationId(purchase: RemindedPurchase): number {
    return Number.parseInt(purchase.id, 16) % largestId;
  }

  getScheduledLocalNotifications(): Promise<ScheduledNotification[]> {
    return getScheduledNotifications();
  }

  async schedulePurchaseNotifications(purchases: readonly RemindedPurchase[]): Promise<void> {
    for (const purchase of purchases) await this.schedulePurchaseNotification(purchase);
  }

  /** Replaces the purchase's one reminder. Fails only when the earlier one can't be removed. */
  async schedulePurchaseNotification(purchase: RemindedPurchase): Promise<void> {
    const id = this.getPurchaseNotificationId(purchase);
    if (Number.isNaN(id)) return;

    await this.cancelNotification(id);
    if (purchase.activationStatus === 'unactivated') await this.scheduleActivatePurchaseBefore(purchase);
    else await this.scheduleUsePurchaseBefore(purchase);
  }

  async scheduleActivatePurchaseBefore(purchase: RemindedPurchase): Promise<void> {
    if (!purchase.activateBefore) return;
    await this.remind(
      purchase,
      purchase.activateBefore,
      { hours: 48 },
      NotificationType.ACTIVATE_TICKET_BEFORE,
      i18n.screens.pingel.tickets.activateBefore,
    );
  }

  async scheduleUsePurchaseBefore(purchase: RemindedPurchase): Promise<void> {
    const { expiresOn, product } = purchase;
    if (!product?.validity || !expiresOn) return;

    const isShort = product.validity.as('hours') <= 1;
    const { hourTicket, dayTicket } = i18n.screens.pingel.tickets.expires;
    const timeLeft = isShort ? { minutes: 15 } : { hours: 2 };
    await this.remind(
      purchase,
      expiresOn,
      timeLeft,
      NotificationType.USE_TICKET_BEFORE,
      isShort ? hourTicket : dayTicket,
    );
  }

  /** For tomorrow morning, when today's payment is on the bank statement. Tells whether it has been scheduled. */
  scheduleEmvLinkSFRIDNotification(): Promise<boolean> {
    const { reminderNotificationTitle: title, reminderNotificationBody: body } = i18n.components.emvOnboarding;
    const reminder = new VelunoNotification(emvReminderId, title, body, NotificationType.EMV_LINK_SFRID_REMINDER);
    return NotificationSender.ScheduleLocalNotification(reminder, DateTime.now().endOf('day').plus({ hours: 9 }));
  }

  cancelEmvLinkSFRIDNotification(): Promise<void> {
    return cancelNotification(emvReminderId);
  }

  cancelNotification(id: number): Promise<void> {
    return cancelNotification(String(id));
  }

  private async remind(
    purchase: RemindedPurchase,
    end: DateTime,
    timeLeft: DurationLike,
    type: NotificationType,
    { title, message }: { title: string; message: string },
  ): Promise<void> {
    const moment = end.minus(timeLeft);
    if (moment <= DateTime.now()) return;
    const id = String(this.getPurchaseNotificationId(purchase));
    await NotificationSender.ScheduleLocalNotification(new VelunoNotification(id, title, message, type), moment, end);
  }
}
