/*
 * Checks which fault a period gets at a limit of 92 days, with the clock fixed.
 */
import { DateTime } from 'luxon';
import { findPeriodFault } from './Period';

// A period is in the future when it starts after the end of today, so the cases need a fixed
// today. Only the start counts: 1 to 20 December passes.
jest.useFakeTimers({ now: new Date('2026-12-01T09:00') });

test.each([
  ['2026-12-01', '2026-12-01', undefined],
  ['2026-12-01', '2026-12-20', undefined],
  ['2026-12-02', '2026-12-20', 'periodInFuture'],
  ['2026-12-03', '2026-12-02', 'fromDateBeforeToDate'],
  ['2026-05-01', '2026-08-01', undefined],
  ['2026-05-01', '2026-08-02', 'periodTooLong'],
  // 92 days as well, but with the hour that the clocks go back.
  ['2026-08-01', '2026-11-01', 'periodTooLong'],
])('a download from %s to %s has the fault %s', (from, to, fault) => {
  expect(findPeriodFault({ fromDate: DateTime.fromISO(from), toDate: DateTime.fromISO(to) }, 92)).toBe(fault);
});
