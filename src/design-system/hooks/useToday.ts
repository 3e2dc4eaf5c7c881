import { DateTime } from 'luxon';
import { toMillis } from '@/app/time/toMillis';
import { useClockReading } from './useClockReading';

/** The start of the present day, also in a screen that stays open for days. */
export function useToday(): DateTime {
  const startOfDay = (now: number) => DateTime.fromMillis(now).startOf('day').toMillis();
  return DateTime.fromMillis(useClockReading(startOfDay, toMillis({ minutes: 1 })));
}
