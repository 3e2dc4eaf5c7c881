export interface LocalNotification {
  /** A notification takes the place of an earlier one with the same id. */
  id: string;
  title: string;
  body: string;
  data: Record<string, unknown>;
}

export interface ScheduledNotification {
  notification: LocalNotification;
  /** Milliseconds since the epoch. */
  trigger: {
    timestamp: number;
    /** From then on it would mislead. Only a browser can come so late: a phone wakes for it. */
    until?: number;
  };
}
