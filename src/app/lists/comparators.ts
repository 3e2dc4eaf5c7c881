import type { DateTime } from 'luxon';
import { isNumber } from '@/app/formatting/numbers';

/** Sorts missing and invalid date-times last. */
export function compareDateTimes(a: DateTime | null | undefined, b: DateTime | null | undefined): number {
  return compareNumbers(a?.toMillis(), b?.toMillis());
}

/** Sorts what is no number last. */
export function compareNumbers(a: unknown, b: unknown): number {
  if (!isNumber(a) || !isNumber(b)) return Number(isNumber(b)) - Number(isNumber(a));
  return a === b ? 0 : a - b;
}
