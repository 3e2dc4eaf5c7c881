import type { DateTime } from 'luxon';

/** Whole days, the last one included. */
export class DateRange {
  readonly start: DateTime;
  readonly end: DateTime;

  constructor(firstDay: DateTime, lastDay: DateTime) {
    if (!firstDay.isValid || !lastDay.isValid) throw new Error('invalid start or end date');
    this.start = firstDay.startOf('day');
    this.end = lastDay.endOf('day');
    if (this.end < this.start) throw new Error('end date may not be before start date');
  }

  isWithinRange(moment: DateTime): boolean {
    return this.start <= moment && moment <= this.end;
  }
}
