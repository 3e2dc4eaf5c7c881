import type { DateTime } from 'luxon';
import { createRandom } from '../city/random';
import type { Attraction } from './attractions';

/** The days from the first to the last on which the attraction is open, as ISO dates. */
export function openDays({ opening }: Attraction, first: DateTime, last: DateTime): string[] {
  if (opening.type === 'period') return [];
  const days: string[] = [];
  for (let day = first; day <= last; day = day.plus({ days: 1 })) {
    if (!opening.closedOn.includes(day.weekday)) days.push(day.toISODate()!);
  }
  return days;
}

/** A day ticket is sold until the doors close. */
export function hasClosed({ opening }: Attraction, day: string, now: DateTime): boolean {
  return opening.type === 'date' && day === now.toISODate() && now.hour >= opening.closingHour;
}

/** A period ticket holds until the end of the next month. */
export function lastDayOfPeriod(today: DateTime): string {
  return today.plus({ months: 1 }).endOf('month').toISODate()!;
}

/** What other visitors have left of a time slot. Every day's second slot is full, and its third nearly. */
export function placesOnSale({ id, opening }: Attraction, day: string, time: string): number {
  if (opening.type !== 'timeslots') return Number.POSITIVE_INFINITY;
  const position = opening.times.indexOf(time);
  if (position === -1 || position === 1) return 0;
  return position === 2 ? 3 : createRandom(`${id}/${day}/${time}`).whole(12, opening.places);
}
