/*
 * Prepares a journey for use outside the app, as a shared text or a calendar event. Both carry the
 * same title and the same written-out journey.
 */
import { DateTime } from 'luxon';
import type { Journey } from '@/app/travel-information/journey';
import { i18n } from '@/localisation/v2/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import type { CalendarEvent } from '@/platform/calendar/CalendarEvent';
import { shareText } from '@/platform/share/shareText';
import { getHumanReadableJourney } from './getHumanReadableJourney';

export async function shareJourney(journey: Journey): Promise<void> {
  const { isCopied } = await shareText(title(), getHumanReadableJourney(journey));
  // The alert appears only if the text was copied; otherwise sharing ends without a message.
  if (isCopied) showAlert(i18n.planner.journey.options.copied);
}

/** By the planned times; nothing for a journey that lacks them. */
export function toCalendarEvent(journey: Journey): CalendarEvent | undefined {
  const last = journey.legs.at(-1);
  const startDate = toUtc(journey.legs[0]?.departureDatetime);
  const endDate = toUtc(last?.arrivalDatetime);
  // Covers a journey without legs too, since both ends are then null.
  if (!startDate || !endDate) return undefined;
  return {
    title: title(),
    startDate,
    endDate,
    notes: getHumanReadableJourney(journey),
    location: last?.arrival.displayName ?? '',
  };
}

function title(): string {
  return `Veluno - ${i18n.planner.journey.detailsHeaderTitle}`;
}

/**
 * Keeps the moment and changes the notation: 08:00+01:00 becomes 07:00Z. A text that is no valid
 * date also gives null.
 */
function toUtc(moment?: string | null): string | null {
  return moment ? DateTime.fromISO(moment).toUTC().toISO() : null;
}
