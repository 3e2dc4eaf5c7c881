import { DateTime, type DateTimeFormatOptions } from 'luxon';
import { consoleWarn } from '@/app/log/Log';
import { i18n } from '@/localisation/v2/i18n';

/** The form in which the gateway takes a moment: UTC, with milliseconds only where there are any. */
export function toApiDateTimeString(dateTime: DateTime<true>): string {
  return dateTime.toUTC().toISO({ suppressMilliseconds: true });
}

/** "today", or "Thu, Mar 5", with the year when it is another than this one. */
export function toHumanDateFormat(dateTime: DateTime): string {
  if (!dateTime.isValid) {
    consoleWarn('Encountered invalid dateTime, returning empty string');
    return '';
  }
  const now = DateTime.now();
  const relativeDays = { yesterday: -1, today: 0, tomorrow: 1 };
  for (const [name, days] of Object.entries(relativeDays)) {
    if (dateTime.hasSame(now.plus({ days }), 'day')) return i18n.time.relativeDay[name as keyof typeof relativeDays];
  }
  return dateTime.toLocaleString({
    weekday: 'short',
    day: 'numeric',
    month: 'short',
    year: dateTime.year === now.year ? undefined : 'numeric',
  });
}

/** "today, 14:05". */
export function toHumanDateTimeFormat(dateTime: DateTime): string {
  const date = toHumanDateFormat(dateTime);
  return date && `${date}, ${dateTime.toLocaleString(DateTime.TIME_24_SIMPLE)}`;
}

/** In one of luxon's own formats, in the language of the app whatever the date-time's locale. */
export function toLocalString(dateTime: DateTime, format: DateTimeFormatOptions): string {
  return dateTime.toLocaleString(format, { locale: i18n.getLanguage() });
}
