import { DateTime } from 'luxon';
import { toHumanDateTimeFormat } from '@/app/formatting/dateTexts';
import { i18n } from '@/localisation/v2/i18n';

/** A planning moment: a fixed one, or "now", which stays the present however late it is read. */
export class JourneyDateTime {
  constructor(
    private readonly dateTime: DateTime | 'now',
    /** Nobody chose this moment: it is that of one search, and the next one is for the present again. */
    readonly isOfOneSearch = false,
  ) {}

  static get Now(): JourneyDateTime {
    return new JourneyDateTime('now');
  }

  static fromJSDate(date: Date): JourneyDateTime {
    return new JourneyDateTime(DateTime.fromJSDate(date));
  }

  isNow(): boolean {
    return this.dateTime === 'now';
  }

  toDateTime(): DateTime {
    return this.dateTime === 'now' ? DateTime.now() : this.dateTime;
  }

  toJSDate(): Date {
    return this.toDateTime().toJSDate();
  }

  /** Freezes "now" at the present moment, for one search. */
  fix(): JourneyDateTime {
    return this.dateTime === 'now' ? new JourneyDateTime(DateTime.now(), true) : this;
  }

  toHumanReadableString(): string {
    return this.dateTime === 'now' ? i18n.time.now : toHumanDateTimeFormat(this.dateTime);
  }
}
