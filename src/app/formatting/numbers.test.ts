import { DateTime } from 'luxon';
import { compareDateTimes, compareNumbers } from '@/app/lists/comparators';
import { floatEquals, round } from './numbers';

test.each([
  [2.5, 0, 3],
  [-2.5, 0, -3],
  [1.005, 2, 1],
  [15.25, 1, 15.3],
])('rounds %d to %i decimals', (value, decimals, rounded) => expect(round(value, decimals)).toBe(rounded));

test('compares numbers up to a decimal, without rounding', () => {
  expect(floatEquals(52.37001, 52.37009, 4)).toBe(true);
  expect(floatEquals(52.37001, 52.37009, 5)).toBe(false);
});

test('sorts what is missing last', () => {
  const [noon, one] = [DateTime.fromISO('2026-03-02T12:00'), DateTime.fromISO('2026-03-02T13:00')];
  const invalid = DateTime.invalid('test');
  expect([null, 3, Number.NaN, 1, Number.POSITIVE_INFINITY].sort(compareNumbers)).toEqual([
    1,
    3,
    Number.POSITIVE_INFINITY,
    null,
    Number.NaN,
  ]);
  expect([null, one, invalid, noon].sort(compareDateTimes)).toEqual([noon, one, null, invalid]);
});
