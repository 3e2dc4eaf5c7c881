import type { DateTime } from 'luxon';
import { i18n } from '@/localisation/v2/i18n';

/** "5 min.", or "<1 min." for what leaves now or has left. */
export function formatToDeparturesMinutes(departure: DateTime, now: DateTime): string {
  const minutes = Math.floor(departure.diff(now).as('minutes'));
  return `${minutes < 1 ? '<1' : minutes} ${i18n.time.minutes.abbreviated}`;
}

/** In whole minutes; positive means late. */
export function getDelay(actual: DateTime, planned: DateTime): number {
  const minutes = Math.round(actual.diff(planned).as('minutes'));
  return minutes === 0 ? 0 : minutes; // rounding gives -0 for less than half a minute early
}
