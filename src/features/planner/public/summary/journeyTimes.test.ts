/*
 * Checks how a journey's shown duration follows its real times, and how unknown times and
 * durations are written.
 */
import { formatTime } from '@/app/formatting/dateTexts';
import type { Journey } from '@/app/travel-information/journey';
import { durationMinutes, shownDuration } from './journeyTimes';

/**
 * An absent time stays undefined, so the journey then has no real time at that end.
 */
const at = (time?: string) => time && `2026-03-02T${time}:00+01:00`;

// All rows are planned from 10:00 to 10:40. Leaving at 10:05 leaves 35 minutes, which is a change,
// while moving both ends by five minutes keeps 40 and is none.
test.each([
  ['on time', undefined, undefined, '0:40', false],
  ['leaving late and arriving on time', '10:05', undefined, '0:35', true],
  ['late all the way', '10:05', '10:45', '0:40', false],
  ['held up on its way', undefined, '11:15', '1:15', true],
])('a journey %s shows how long it takes now', (_, realDeparture, realArrival, text, isChanged) => {
  const duration = shownDuration({
    departureDatetime: at('10:00'),
    arrivalDatetime: at('10:40'),
    departureRealDatetime: at(realDeparture),
    arrivalRealDateTime: at(realArrival),
    durationInMinutes: 40,
  } as Journey);
  expect([durationMinutes(duration.minutes), duration.isChanged]).toEqual([text, isChanged]);
});

test('times and durations that are not known are left empty', () => {
  expect([durationMinutes(null), durationMinutes(0), formatTime(null), formatTime('')]).toEqual(['', '0:00', '', '']);
  expect(formatTime('2026-07-02T07:05:00Z')).toBe('09:05');
});
