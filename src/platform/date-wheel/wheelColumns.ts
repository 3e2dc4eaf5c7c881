import { DateTime, type DateTimeUnit } from 'luxon';

export interface WheelSettings {
  mode: 'date' | 'datetime';
  locale: string;
  minimumDate?: DateTime;
  maximumDate?: DateTime;
}

export interface WheelRow {
  label: string;
  /** The moment that choosing this row gives, with what the other columns show. */
  date: DateTime;
  isWithinBounds: boolean;
}

export interface WheelColumn {
  /** What the column turns, in the wheel's language: "day", "maand". */
  name: string;
  rows: WheelRow[];
  selected: number;
}

type Field = 'day' | 'month' | 'year' | 'weekday' | 'hour' | 'minute';

/** What each column of the wheel offers while it stands at `date`. */
export function wheelColumns(date: DateTime, settings: WheelSettings): WheelColumn[] {
  const { locale, mode } = settings;
  const local = date.setLocale(locale);
  const fieldNames = new Intl.DisplayNames(locale, { type: 'dateTimeField' });

  const column = (field: Field, unit: DateTimeUnit, dates: DateTime[], label: (row: DateTime) => string) => ({
    name: fieldNames.of(field) ?? field,
    rows: dates.map((row) => ({
      label: label(row),
      date: row,
      isWithinBounds: clampDate(row, settings).hasSame(row, unit),
    })),
    selected: dates.findIndex((row) => row.hasSame(local, unit)),
  });

  if (mode === 'date') {
    const columns = {
      day: () =>
        column(
          'day',
          'day',
          from(1, local.daysInMonth!, (day) => local.set({ day })),
          (row) => `${row.day}`,
        ),
      month: () =>
        column(
          'month',
          'month',
          from(1, 12, (month) => local.set({ month })),
          (row) => row.monthLong!,
        ),
      year: () =>
        column(
          'year',
          'year',
          from(1900, 2100, (year) => local.set({ year })),
          (row) => `${row.year}`,
        ),
    };
    return fieldOrder(locale).map((field) => columns[field]());
  }

  const { hour, minute } = local;
  return [
    column(
      'weekday',
      'day',
      daysOf(local, settings).map((day) => day.set({ hour, minute })),
      (row) => row.toLocaleString({ weekday: 'short', day: 'numeric', month: 'short' }),
    ),
    column(
      'hour',
      'hour',
      from(0, 23, (row) => local.set({ hour: row })),
      (row) => row.toFormat('HH'),
    ),
    column(
      'minute',
      'minute',
      from(0, 59, (row) => local.set({ minute: row })),
      (row) => row.toFormat('mm'),
    ),
  ];
}

export function clampDate(date: DateTime, { minimumDate, maximumDate }: Partial<WheelSettings>): DateTime {
  if (minimumDate && date < minimumDate) return minimumDate;
  if (maximumDate && date > maximumDate) return maximumDate;
  return date;
}

function daysOf(date: DateTime, { minimumDate, maximumDate, locale }: WheelSettings): DateTime[] {
  const today = DateTime.now();
  const first = DateTime.min(minimumDate ?? today.minus({ years: 1 }), date).startOf('day');
  const last = DateTime.max(maximumDate ?? today.plus({ years: 1 }), date).startOf('day');
  return from(0, Math.round(last.diff(first, 'days').days), (days) => first.plus({ days }).setLocale(locale));
}

/** Day, month and year as the language writes them. */
function fieldOrder(locale: string) {
  return new Intl.DateTimeFormat(locale, { day: 'numeric', month: 'long', year: 'numeric' })
    .formatToParts()
    .map(({ type }) => type)
    .filter((type) => type === 'day' || type === 'month' || type === 'year');
}

function from<Row>(first: number, last: number, row: (value: number) => Row): Row[] {
  return Array.from({ length: last - first + 1 }, (_, index) => row(first + index));
}
