/*
 * Builds the localised texts that the disruption cards and the details screen share, so that
 * dates, durations and exits read the same in both.
 */
import { DateTime } from 'luxon';
import { toLocalString } from '@/app/formatting/dateTexts';
import { getQuantityString } from '@/app/formatting/texts';
import { hasField } from '@/app/lists/lists';
import type { ConveyanceDisruption } from '@/app/travel-information/disruption';
import { i18n } from '@/localisation/v2/i18n';

export function nameOfTransportType(transportType: string): string {
  const names = i18n.planner.disruptions.filters;
  // The names are stored under lower-case keys, so 'Elevator' is looked up as 'elevator'. A type
  // without a name of its own gets the text for unknown ones.
  const key = transportType.toLowerCase();
  return hasField(key, names) ? names[key] : names.unknown;
}

/**
 * The title follows from the dates that are present: both give "start - end", one gives that date
 * under its own title. Null and an empty string count as absent. Without dates the result is
 * undefined, which callers have to handle.
 */
export function getDisruptionDuration(start?: string | null, end?: string | null) {
  const { expectedDuration, expectedDurationFrom, expectedDurationUntil } = i18n.planner.disruptions;
  if (start && end) return { title: expectedDuration, description: `${formatMoment(start)} - ${formatMoment(end)}` };
  if (start) return { title: expectedDurationFrom, description: formatMoment(start) };
  if (end) return { title: expectedDurationUntil, description: formatMoment(end) };
  return undefined;
}

export function formatMoment(moment: string): string {
  return toLocalString(DateTime.fromISO(moment), DateTime.DATETIME_MED);
}

export function describeExits({ exits }: ConveyanceDisruption) {
  // Without exits there is no text at all, rather than a title with nothing behind it. Exits named
  // A and B give "A, B".
  if (exits.length === 0) return undefined;
  return {
    title: getQuantityString(i18n.planner.disruptions.exit, exits.length),
    description: exits.map(({ name }) => name).join(', '),
  };
}
