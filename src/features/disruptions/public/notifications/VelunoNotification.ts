/*
 * Carries a message from its loose incoming form to one that the device can show. Reading a
 * message accepts gaps; the check comes when it is turned into a local notification, which throws
 * if a field is blank.
 */
import { getStringOrUndefined } from '@/app/formatting/texts';
import type { LocalNotification } from '@/platform/notifications/LocalNotification';

/** What a push message and a local notification have in common. It comes from outside, so anything may be missing. */
export interface NotificationMessage {
  id?: string;
  title?: string;
  body?: string;
  data?: Record<string, unknown> | null;
}

export class VelunoNotification {
  constructor(
    public id: string | undefined,
    readonly title: string | undefined,
    readonly body: string | undefined,
    readonly type: string | undefined,
  ) {}

  toLocalNotification(): LocalNotification {
    // Comes before the check, so a missing or empty id passes, whereas one of spaces is refused.
    // The filled-in id stays on the object.
    this.id ||= 'test';
    this.validate();
    return { id: this.id, title: this.title, body: this.body, data: this.getData() };
  }

  getData(): Record<string, string> {
    return { type: this.type ?? '' };
  }

  validate(): asserts this is Record<'id' | 'type' | 'title' | 'body', string> {
    for (const field of ['id', 'type', 'title', 'body'] as const) {
      if (!getStringOrUndefined(this[field])?.trim()) throw new Error(`Invalid notification, it has no ${field}`);
    }
  }

  static fromNotificationMessage({ id, title, body, data }: NotificationMessage): VelunoNotification {
    return new VelunoNotification(id, title, body, getStringOrUndefined(data?.type));
  }
}
