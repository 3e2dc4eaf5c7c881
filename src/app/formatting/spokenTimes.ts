import type { DateTime } from 'luxon';
import { i18n } from '@/localisation/v2/i18n';
import { formatTime } from './dateTexts';
import { getQuantityString } from './texts';

type Moment = DateTime | string | null | undefined;

/** "08:35, was 08:32" where another time than the planned one holds. */
export function sayTime(planned: Moment, expected?: Moment): string {
  const [before, now] = [formatTime(planned), formatTime(expected)];
  return now && now !== before ? `${now}, ${i18n.time.spoken.was} ${before}` : before;
}

/** "1 hour and 5 minutes", where the screen has "1:05". */
export function sayDuration(minutes: number | null | undefined): string {
  if (minutes === null || minutes === undefined) return '';
  const { hour, minute, and } = i18n.time.spoken;
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  const parts = [hours > 0 && quantity(hours, hour), (rest > 0 || hours === 0) && quantity(rest, minute)];
  return parts.filter(Boolean).join(` ${and} `);
}

function quantity(count: number, unit: { singular: string; plural: string }): string {
  return `${count} ${getQuantityString(unit, count)}`;
}
