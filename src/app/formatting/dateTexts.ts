import { DateTime, type DateTimeFormatOptions } from 'luxon';
import { consoleWarn } from '@/app/log/Log';
import { i18n } from '@/localisation/v2/i18n';

/** The form in which the gateway takes a moment: UTC, with milliseconds only where there are any. */
export function toApiDateTimeString(dateTime: DateTime<true>): string {
  return dateTime.toUTC().toISO({ suppressMilliseconds: true });
}

export function parseMoment(text?: string | null): DateTime | undefined {
  return text ? DateTime.fromISO(text) : undefined;
}

/** "09:05" in both languages, the one form for a time of day; empty where there is no moment. */
export function formatTime(moment?: DateTime | string | null): string {
  if (!moment) return '';
  return (typeof moment === 'string' ? DateTime.fromISO(moment) : moment).toFormat('HH:mm');
}

const relativeDays = ['yesterday', 'today', 'tomorrow'] as const;

/** "today", or "Thu, Mar 5", with the year when it is another than this one. */
export function toHumanDateFormat(dateTime: DateTime): string {
  if (!dateTime.isValid) {
    consoleWarn('Encountered invalid dateTime, returning empty string');
    return '';
  }
  const now = DateTime.now();
  const relativeDay = relativeDays.find((_, position) => dateTime.hasSame(now.plus({ days: position - 1 }), 'day'));
  if (relativeDay) return i18n.time.relativeDay[relativeDay];
  return toLocalString(dateTime, {
    weekday: 'short',
    day: 'numeric',
    month: 'short',
    year: dateTime.year === now.year ? undefined : 'numeric',
  });
}

/** "today, 14:05". */
export function toHumanDateTimeFormat(dateTime: DateTime): string {
  const date = toHumanDateFormat(dateTime);
  return date && `${date}, ${formatTime(dateTime)}`;
}

/**
 * In the app's present language: a date-time keeps the one in which it was made, from before a change. The time of day
 * is in 24 hours in both.
 */
export function toLocalString(dateTime: DateTime, format: DateTimeFormatOptions): string {
  return dateTime.toLocaleString({ ...format, hourCycle: 'h23' }, { locale: i18n.getLanguage() });
}
