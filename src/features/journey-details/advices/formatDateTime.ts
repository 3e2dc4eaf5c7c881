import type { DateTime } from 'luxon';
import { formatTime, toLocalString } from '@/app/formatting/dateTexts';
import { i18n } from '@/localisation/v2/i18n';

/** "Today at 08:15", or "Thu, Mar 5 at 08:15". */
export function formatDateTime(dateTime: DateTime, now: DateTime): string {
  const { yesterday, today, tomorrow, at } = i18n.menu.travelAdvices.dateTime;
  const daysAhead = dateTime.startOf('day').diff(now.startOf('day'), 'days').days;
  const day =
    [yesterday, today, tomorrow][daysAhead + 1] ??
    toLocalString(dateTime, { weekday: 'short', day: 'numeric', month: 'short' });
  return `${day} ${at} ${formatTime(dateTime)}`;
}
