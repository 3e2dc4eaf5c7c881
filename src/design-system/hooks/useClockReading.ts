import { useIsFocused } from '@react-navigation/native';
import { DateTime } from 'luxon';
import { useEffect, useEffectEvent, useState } from 'react';
import { onEveryTick } from '@/app/time/onEveryTick';
import { useIsAppActive } from './useIsAppActive';

/**
 * What `read` makes of the time. The clock is looked at once in every interval while the screen is in front,
 * but the view draws only when the reading changes.
 */
export function useClockReading<Reading extends number | string | boolean>(
  read: (nowMillis: number) => Reading,
  intervalMillis: number,
): Reading {
  const [lastChange, setLastChange] = useState(() => DateTime.now().toMillis());
  const isFocused = useIsFocused();
  const isInFront = useIsAppActive() && isFocused;
  const reading = read(lastChange);

  const look = useEffectEvent((now: number) => {
    if (read(now) !== reading) setLastChange(now);
  });

  useEffect(() => (isInFront ? onEveryTick(intervalMillis, look) : undefined), [isInFront, intervalMillis]);

  // Catches up when the screen returns, and when there is something else to read.
  useEffect(() => {
    if (isInFront) look(DateTime.now().toMillis());
  });

  return reading;
}
