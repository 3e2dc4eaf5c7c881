import type { DateTime } from 'luxon';

type DayPart = 'morning' | 'afternoon' | 'evening' | 'night';

export function getDayPart({ hour }: DateTime): DayPart {
  if (hour >= 18) return 'evening';
  if (hour >= 12) return 'afternoon';
  return hour >= 4 ? 'morning' : 'night';
}

export function getStartOfHalfHour(dateTime: DateTime): DateTime {
  return dateTime.set({ minute: dateTime.minute >= 30 ? 30 : 0, second: 0, millisecond: 0 });
}
