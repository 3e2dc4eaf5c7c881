/*
 * Checks visitChoiceOf at fixed moments, with entries built by the real mapping from both kinds of
 * availability: time slots with amounts, and bare dates. The table compares the dateTime of the
 * chosen entry; the last test looks at when slots are handed out. The times given as now have no
 * offset, so luxon reads them in its default zone. In UTC, 23:58 would lie past 23:59+01:00, and
 * the last case would find no entry.
 */
import { DateTime } from 'luxon';
import { AvailabilityType, mapTicketAvailabilityToAvailability } from '../public/attractions/availability';
import { visitChoiceOf } from './visitChoice';

const slots = mapTicketAvailabilityToAvailability({
  availabilityType: AvailabilityType.timeslot,
  availability: { '2026-03-02': { '10:00': 5, '14:00': 0, '16:00': 2 }, '2026-03-03': { '10:00': 5 } },
});
const days = mapTicketAvailabilityToAvailability({
  availabilityType: AvailabilityType.date,
  availability: ['2026-03-02'],
});

test.each([
  ['a slot of today', slots, { timeslot: '16:00' }, '12:00', '2026-03-02T16:00:00.000+01:00'],
  ['a slot of another day', slots, { day: '2026-03-03', timeslot: '10:00' }, '17:00', '2026-03-03T10:00:00.000+01:00'],
  ['a slot that has begun', slots, { timeslot: '10:00' }, '12:00', undefined],
  ['a full slot', slots, { timeslot: '14:00' }, '12:00', undefined],
  ['today, of itself, until its end', days, {}, '23:58', '2026-03-02T23:59:00.000+01:00'],
])('%s', (_, entries, picked, time, dateTime) => {
  expect(visitChoiceOf(entries, picked, DateTime.fromISO(`2026-03-02T${time}`)).entry?.dateTime).toBe(dateTime);
});

test('a time is asked for once there is a day', () => {
  const tomorrow = DateTime.fromISO('2026-03-03T12:00');
  // Every slot moves to one future day, so none is filtered out. Without a pick the day falls back
  // to 2026-03-03, which has no entries.
  const later = slots.map((slot) => ({ ...slot, day: '2026-03-04', dateTime: '2026-03-04T10:00' }));
  expect(visitChoiceOf(later, {}, tomorrow).slots).toBeUndefined();
  expect(visitChoiceOf(later, { day: '2026-03-04' }, tomorrow).slots).toHaveLength(slots.length);
});
