import { removeBanner, showBanner } from './banners.web';
import type { LocalNotification, ScheduledNotification } from './LocalNotification';
import type * as Phone from './localNotifications';

const storageKey = 'scheduledNotifications';
const checkMillis = 1000;

const pressListeners = new Set<(notification: LocalNotification) => void>();
let nextCheck: ReturnType<typeof setTimeout> | undefined;

export const prepareNotifications: typeof Phone.prepareNotifications = async () => {
  document.addEventListener('visibilitychange', showWhatIsDue);
  showWhatIsDue();
};

export const displayNotification: typeof Phone.displayNotification = async (notification) => {
  showBanner(notification, () => {
    for (const listener of pressListeners) listener(notification);
  });
};

export const scheduleNotification: typeof Phone.scheduleNotification = async (notification, trigger) => {
  writeSchedule([...scheduleWithout(notification.id), { notification, trigger }]);
  showWhatIsDue();
};

export const cancelNotification: typeof Phone.cancelNotification = async (id) => {
  removeBanner(id);
  writeSchedule(scheduleWithout(id));
};

export const getScheduledNotifications: typeof Phone.getScheduledNotifications = async () => readSchedule();

export const onNotificationPress: typeof Phone.onNotificationPress = (listener) => {
  pressListeners.add(listener);
};

/** Goes by the clock, because a long timer stands still while the computer sleeps. */
function showWhatIsDue(): void {
  clearTimeout(nextCheck);
  if (document.visibilityState === 'hidden') return;

  const schedule = readSchedule();
  const now = Date.now();
  const due = schedule.filter(({ trigger }) => trigger.timestamp <= now);
  const later = schedule.filter((entry) => !due.includes(entry));
  if (due.length > 0) writeSchedule(later);
  for (const { notification, trigger } of due) {
    if (now < (trigger.until ?? Infinity)) displayNotification(notification);
  }
  if (later.length > 0) nextCheck = setTimeout(showWhatIsDue, checkMillis);
}

function scheduleWithout(id: string): ScheduledNotification[] {
  return readSchedule().filter(({ notification }) => notification.id !== id);
}

function readSchedule(): ScheduledNotification[] {
  try {
    return JSON.parse(localStorage.getItem(storageKey) ?? '[]');
  } catch {
    return [];
  }
}

function writeSchedule(schedule: ScheduledNotification[]): void {
  localStorage.setItem(storageKey, JSON.stringify(schedule));
}
