import { DateTime } from 'luxon';
import { toLocalString } from '@/app/formatting/dateTexts';

/** A range of days, each given by its start. The last one counts in full. */
export interface Period {
  fromDate: DateTime;
  toDate: DateTime;
}

/** Named as its text is. */
export type PeriodFault = 'fromDateBeforeToDate' | 'periodInFuture' | 'periodTooLong';

export function fourWeeksUntil(today: DateTime): Period {
  return { fromDate: today.minus({ weeks: 4 }), toDate: today };
}

export function isSamePeriod(one: Period, other: Period): boolean {
  return one.fromDate.equals(other.fromDate) && one.toDate.equals(other.toDate);
}

/** `mostDays` counts days of 24 hours, whatever the clocks do in between. */
export function findPeriodFault({ fromDate, toDate }: Period, mostDays = Infinity): PeriodFault | undefined {
  if (fromDate > toDate) return 'fromDateBeforeToDate';
  if (fromDate > DateTime.now().endOf('day')) return 'periodInFuture';
  return toDate.diff(fromDate).as('hours') > mostDays * 24 ? 'periodTooLong' : undefined;
}

export function formatPeriod({ fromDate, toDate }: Period): Record<keyof Period, string> {
  return { fromDate: toLocalString(fromDate, DateTime.DATE_MED), toDate: toLocalString(toDate, DateTime.DATE_MED) };
}
