import { DateTime } from 'luxon';
import { useEffect, useState } from 'react';

/** The time left until a moment, in whole units; all 0 once it has come. */
export function useCountdown(target: DateTime, intervalMillis = 1000) {
  const [now, setNow] = useState(() => DateTime.now());
  useEffect(() => {
    const timer = setInterval(() => setNow(DateTime.now()), intervalMillis);
    return () => clearInterval(timer);
  }, [intervalMillis]);

  const left = target.diff(now, ['days', 'hours', 'minutes', 'seconds']);
  const whole = (amount: number) => Math.max(0, Math.floor(amount));
  return {
    days: whole(left.days),
    hours: whole(left.hours),
    minutes: whole(left.minutes),
    seconds: whole(left.seconds),
  };
}
