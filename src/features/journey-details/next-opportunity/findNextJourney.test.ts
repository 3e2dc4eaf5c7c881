/*
 * Checks with four departures which journey counts as the next one, and that there may be none.
 */
import { DateTime } from 'luxon';
import type { Journey } from '@/app/travel-information/journey';
import { at } from '../legs/testLegs';
import { findNextJourney } from './findNextJourney';

test('the next opportunity runs, and really leaves later than the leg', () => {
  const journeys = [
    { departureDatetime: at('08:10') },
    { departureDatetime: at('08:12'), isCancelledJourney: true },
    { departureDatetime: at('08:09'), departureRealDatetime: at('08:14') },
    { departureDatetime: at('08:20') },
  ] as Journey[];
  // 08:10 is not later than itself and 08:12 is cancelled, but 08:09 really leaves at 08:14.
  expect(findNextJourney(journeys, DateTime.fromISO(at('08:10')))).toBe(journeys[2]);
  // Even the last departure equals the moment, so nothing is left.
  expect(findNextJourney(journeys, DateTime.fromISO(at('08:20')))).toBeUndefined();
});
