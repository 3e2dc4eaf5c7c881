import { DateTime, type Zone } from 'luxon';

export type DayKind = 'Workday' | 'Saturday' | 'Sunday';

/** A day of the timetable. Its last trips run into the next morning. */
export interface ServiceDay {
  /** ISO date. */
  date: string;
  kind: DayKind;
  /** Milliseconds since the epoch from which the minutes of its trips count. */
  start: number;
}

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

/** Hour of the night at which one service day ends and the next begins. */
const firstHour = 4;
const holidays = ['01-01', '04-27', '12-25', '12-26'];

/** Turns moments (milliseconds since the epoch) into service days and texts, in the time zone of the clock. */
export class Calendar {
  private readonly days = new Map<string, ServiceDay>();
  private readonly offsets = new Map<number, number>();

  constructor(readonly zone: Zone) {}

  dayOf(date: string): ServiceDay {
    let known = this.days.get(date);
    if (!known) {
      const noon = DateTime.fromISO(`${date}T12:00`, { zone: this.zone });
      known = { date, kind: kindOf(noon), start: noon.toMillis() - 12 * hour };
      this.days.set(date, known);
    }
    return known;
  }

  dayAt(moment: number): ServiceDay {
    return this.dayOf(this.toText(moment - firstHour * hour).slice(0, 10));
  }

  shift({ start }: ServiceDay, days: number): ServiceDay {
    return this.dayOf(this.toText(start + 12 * hour + days * day).slice(0, 10));
  }

  /** ISO text with the offset of the zone. One answer needs many of them, so luxon is asked once a quarter of an hour. */
  toText(moment: number): string {
    const offset = this.offsetAt(moment);
    const local = new Date(moment + offset * minute).toISOString().slice(0, 19);
    const [hours, minutes] = [Math.trunc(Math.abs(offset) / 60), Math.abs(offset) % 60];
    return `${local}${offset < 0 ? '-' : '+'}${twoDigits(hours)}:${twoDigits(minutes)}`;
  }

  private offsetAt(moment: number): number {
    const quarter = Math.floor(moment / (15 * minute));
    let offset = this.offsets.get(quarter);
    if (offset === undefined) {
      offset = this.zone.offset(quarter * 15 * minute);
      if (this.offsets.size > 50_000) this.offsets.clear();
      this.offsets.set(quarter, offset);
    }
    return offset;
  }
}

export function twoDigits(value: number): string {
  return String(value).padStart(2, '0');
}

function kindOf(noon: DateTime): DayKind {
  if (noon.weekday === 7 || holidays.includes(noon.toFormat('MM-dd'))) return 'Sunday';
  return noon.weekday === 6 ? 'Saturday' : 'Workday';
}
