/*
 * Compares by whole days, so the time of day in from and to makes no difference.
 */
import type { DateTime } from 'luxon';
import type { MijnVelunoTrip } from '../public/records/trip';

/** Whole days, the first and the last included. */
export interface Period {
  from: DateTime;
  to: DateTime;
}

export function isReversed({ from, to }: Period): boolean {
  return to.startOf('day') < from.startOf('day');
}

export function tripsInPeriod(trips: MijnVelunoTrip[], { from, to }: Period): MijnVelunoTrip[] {
  // From 5 to 3 May, start lies after end and no trip passes.
  const [start, end] = [from.startOf('day'), to.endOf('day')];
  return trips.filter(({ checkInTime }) => checkInTime >= start && checkInTime <= end);
}
