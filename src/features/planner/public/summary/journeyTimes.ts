/*
 * Works out how long a journey takes now and writes minutes as hours and minutes.
 */
import { DateTime, type Duration } from 'luxon';
import type { Journey } from '@/app/travel-information/journey';

export function fromISODate(text: string): DateTime {
  return DateTime.fromISO(text);
}

/** "1:05" for 65 minutes. */
export function durationMinutes(minutes?: number | null): string {
  // Zero is a known duration and gives "0:00"; a missing one gives no text.
  if (minutes === undefined || minutes === null) return '';
  return `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`;
}

function realDuration(from?: string | null, to?: string | null): Duration | null {
  return from && to ? fromISODate(to).diff(fromISODate(from)) : null;
}

/** The duration to show, and whether it is another than planned. */
export function shownDuration(journey: Journey): { minutes: number | null; isChanged: boolean } {
  const { departureDatetime, departureRealDatetime, arrivalDatetime, arrivalRealDateTime, durationInMinutes } = journey;
  const hasRealTime = Boolean(departureRealDatetime || arrivalRealDateTime);
  // One real time is enough: the planned time stands in at the other end.
  const real = hasRealTime
    ? realDuration(departureRealDatetime || departureDatetime, arrivalRealDateTime || arrivalDatetime)
    : null;
  // Rounded before it is compared, so a few seconds make no change. A date that luxon cannot read
  // gives NaN here, which falls back to the planned duration, as zero does.
  const minutes = Math.round(real?.as('minutes') ?? 0);
  if (!minutes || minutes === durationInMinutes) return { minutes: durationInMinutes, isChanged: false };
  return { minutes, isChanged: true };
}
