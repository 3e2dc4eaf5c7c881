import { DateTime } from 'luxon';
import { i18n } from '@/localisation/v2/i18n';
import { toApiDateTimeString, toHumanDateFormat, toHumanDateTimeFormat, toLocalString } from './dateTexts';
import { getDayPart, getStartOfHalfHour } from './dayParts';
import { formatToDeparturesMinutes, getDelay } from './minutes';
import { getWeekdayTranslation } from './weekdays';

const now = DateTime.fromISO('2026-12-31T23:30:00');

beforeAll(() => jest.useFakeTimers({ now: now.toMillis() }));
afterAll(() => jest.useRealTimers());

test.each([
  ['nl', ['gisteren', 'vandaag', 'morgen', 'zo 27 dec', 'za 2 jan 2027', 'morgen, 08:05', '2 jan 2027, 08:05']],
  [
    'en',
    ['yesterday', 'today', 'tomorrow', 'Sun, Dec 27', 'Sat, Jan 2, 2027', 'tomorrow, 08:05', 'Jan 2, 2027, 08:05'],
  ],
] as const)('writes dates in %s', (language, texts) => {
  i18n.setLanguage(language);
  const [tomorrow, later] = [DateTime.fromISO('2027-01-01T08:05'), DateTime.fromISO('2027-01-02T08:05')];
  const days = [now.minus({ days: 1 }), now.startOf('day'), tomorrow, now.minus({ days: 4 }), later];
  expect([
    ...days.map(toHumanDateFormat),
    toHumanDateTimeFormat(tomorrow),
    toLocalString(later, DateTime.DATETIME_MED).replace('\u202f', ' '),
  ]).toEqual(texts);
});

test('an invalid date-time is an empty text and one warning', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(toHumanDateTimeFormat(DateTime.invalid('test'))).toBe('');
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

test('the gateway is given moments in UTC', () => {
  const moment = DateTime.fromISO('2024-04-10T14:30:00+02:00') as DateTime<true>;
  expect(toApiDateTimeString(moment)).toBe('2024-04-10T12:30:00Z');
  expect(toApiDateTimeString(moment.plus(250))).toBe('2024-04-10T12:30:00.250Z');
});

test.each([
  [59, '<1 min.', 1],
  [61, '1 min.', 1],
  [90, '1 min.', 2],
  [-30, '<1 min.', 0],
  [-150, '<1 min.', -2],
])('%i seconds ahead leaves in %s and is %i late', (seconds, minutes, late) => {
  expect(formatToDeparturesMinutes(now.plus({ seconds }), now)).toBe(minutes);
  expect(getDelay(now.plus({ seconds }), now)).toBe(late);
});

test('counts weekdays from Monday on', () => {
  i18n.setLanguage('nl');
  expect([7, -1, 'sunday' as const, 0.5].map(getWeekdayTranslation)).toEqual([
    'maandag',
    'dinsdag',
    'zondag',
    'zondag',
  ]);
});

test.each([
  ['03:59', 'night', '03:30'],
  ['04:00', 'morning', '04:00'],
  ['14:29:59', 'afternoon', '14:00'],
  ['18:30', 'evening', '18:30'],
])('%s is %s, in the half hour from %s', (time, part, halfHour) => {
  expect(getDayPart(DateTime.fromISO(time))).toBe(part);
  expect(getStartOfHalfHour(DateTime.fromISO(time)).toFormat('HH:mm:ss.SSS')).toBe(`${halfHour}:00.000`);
});
