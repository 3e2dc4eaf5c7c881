/*
 * Pins the minute at which a day ticket goes off sale. The clock stands still at the given time,
 * and the zoo's closing hour is 18, so 17:59 still offers that day and 18:00 only the next.
 */
import { DateTime } from 'luxon';
import { createOfficeContext } from '../officeContext';
import { findAttraction } from './attractions';
import { ReservationBook } from './ReservationBook';

const zoo = findAttraction(12);

test.each([
  ['17:59', ['2026-12-31', '2027-01-01']],
  ['18:00', ['2027-01-01']],
])('a day ticket is on sale until the doors close: at %s', (time, days) => {
  const now = DateTime.fromISO(`2026-12-31T${time}`);
  const book = createOfficeContext({ clock: { now: () => now }, say: () => {} }).resolve(ReservationBook);
  expect(book.daysOnSale(zoo, now, now.plus({ days: 1 }))).toEqual(days);
});
