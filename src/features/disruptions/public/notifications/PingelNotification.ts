/*
 * Adds the kind of disruption and its key to the common notification, under the same data fields
 * from which it reads them back.
 */
import { NotificationType } from './NotificationType';
import { type NotificationMessage, VelunoNotification } from './VelunoNotification';

/** A route alert: a disruption hits one of the traveller's lines. */
export class PingelNotification extends VelunoNotification {
  constructor(
    id: string | undefined,
    title: string | undefined,
    body: string | undefined,
    readonly plannedType: 'gepland' | 'ongepland',
    readonly disruptionKey: string,
  ) {
    super(id, title, body, NotificationType.PINGEL);
  }

  override getData(): Record<string, string> {
    return { ...super.getData(), disruptionCategory: this.plannedType, disruptionKey: this.disruptionKey };
  }

  static override fromNotificationMessage({ id, title, body, data }: NotificationMessage): PingelNotification {
    // Anything but the exact word `gepland`, a missing value included, counts as `ongepland`.
    const plannedType = data?.disruptionCategory === 'gepland' ? 'gepland' : 'ongepland';
    const key = data?.disruptionKey;
    // A number such as 42 becomes `'42'`; an object, an empty value or 0 becomes an empty key.
    return new PingelNotification(id, title, body, plannedType, key && typeof key !== 'object' ? String(key) : '');
  }
}
