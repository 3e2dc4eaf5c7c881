import type { DateTime } from 'luxon';

/** Keeps a mistyped year from filling the phone's memory. */
const mostDays = 365;

/** The first moment, and the same time of day on each following day that isn't after the last. */
export function everyDay(first: DateTime, last: DateTime): DateTime[] {
  const days: DateTime[] = [];
  for (let count = 0; count < mostDays; count++) {
    const day = first.plus({ days: count });
    if (day > last) break;
    days.push(day);
  }
  return days;
}
