import { i18n } from '@/localisation/v2/i18n';

export const days = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const;

type Weekday = (typeof days)[number];

/** The name of a weekday; as a number, 0 is Monday and 7 is Monday again. */
export function getWeekdayTranslation(day: Weekday | number): string {
  const position = typeof day === 'number' ? day : days.indexOf(day);
  return i18n.time.weekdays[days[Math.abs(position % 7)] ?? 'sunday'];
}

export function compareDays(a: Weekday, b: Weekday): number {
  return days.indexOf(a) - days.indexOf(b);
}
