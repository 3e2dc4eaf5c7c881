import { DateTime } from 'luxon';
import { type WheelSettings, wheelColumns } from './wheelColumns';

const march31 = DateTime.fromISO('2026-03-31T14:05');
const wheel = (settings: WheelSettings) => {
  const columns = wheelColumns(march31, settings);
  const row = (name: string, label: string) =>
    columns.find((column) => column.name === name)!.rows.find((candidate) => candidate.label === label)!;
  return { row, shown: columns.map(({ name, rows, selected }) => `${name}: ${rows[selected]?.label}`) };
};

test('turns in the words and the order of the language, by the 24-hour clock', () => {
  expect(wheel({ mode: 'date', locale: 'nl' }).shown).toEqual(['dag: 31', 'maand: maart', 'jaar: 2026']);
  expect(wheel({ mode: 'date', locale: 'en' }).shown).toEqual(['month: March', 'day: 31', 'year: 2026']);
  expect(wheel({ mode: 'datetime', locale: 'nl' }).shown).toEqual([
    'dag van de week: di 31 mrt',
    'uur: 14',
    'minuut: 05',
  ]);
  expect(wheel({ mode: 'datetime', locale: 'en' }).shown).toEqual([
    'day of the week: Tue, Mar 31',
    'hour: 14',
    'minute: 05',
  ]);
});

test('each row gives a moment that exists', () => {
  const { row } = wheel({ mode: 'date', locale: 'en' });
  expect(row('month', 'February').date.toISODate()).toBe('2026-02-28');
});

test('marks what lies outside the bounds', () => {
  const { row } = wheel({ mode: 'date', locale: 'en', minimumDate: DateTime.fromISO('2026-03-20T12:00') });
  expect(['19', '20', '21'].map((day) => row('day', day).isWithinBounds)).toEqual([false, true, true]);
  expect(['February', 'March'].map((month) => row('month', month).isWithinBounds)).toEqual([false, true]);
});
