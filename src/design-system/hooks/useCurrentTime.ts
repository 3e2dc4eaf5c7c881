import { DateTime, type DurationLikeObject } from 'luxon';
import { useEffect, useEffectEvent, useState } from 'react';
import { toMillis } from '@/app/time/toMillis';
import { useIsAppActive } from './useIsAppActive';
import { useIsScreenInFront } from './useIsScreenInFront';

/** A clock that ticks once in every interval while the screen is in front, and catches up when it returns there. */
export function useCurrentTime(interval: DurationLikeObject): DateTime {
  const [currentTime, setCurrentTime] = useState(() => DateTime.now());
  const isFocused = useIsScreenInFront();
  const isInFront = useIsAppActive() && isFocused;
  const intervalMillis = toMillis(interval);

  const tick = useEffectEvent(() => {
    if (isInFront) setCurrentTime(DateTime.now());
  });

  useEffect(() => {
    if (isInFront) tick();
  }, [isInFront]);

  useEffect(() => {
    const timer = setInterval(() => tick(), intervalMillis);
    return () => clearInterval(timer);
  }, [intervalMillis]);

  return currentTime;
}
