import { DateTime, type DurationLikeObject } from 'luxon';
import { useEffect, useEffectEvent, useState } from 'react';
import { toMillis } from '@/app/time/toMillis';
import { useIsFocused } from './useIsFocused';

/** A clock that ticks once in every interval while the screen is in front, and catches up when it returns there. */
export function useCurrentTime(interval: DurationLikeObject): DateTime {
  const [currentTime, setCurrentTime] = useState(() => DateTime.now());
  const isFocused = useIsFocused();
  const intervalMillis = toMillis(interval);

  const tick = useEffectEvent(() => {
    if (isFocused) setCurrentTime(DateTime.now());
  });

  useEffect(() => {
    if (isFocused) tick();
  }, [isFocused]);

  useEffect(() => {
    const timer = setInterval(() => tick(), intervalMillis);
    return () => clearInterval(timer);
  }, [intervalMillis]);

  return currentTime;
}
