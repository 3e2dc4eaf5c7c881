import { type DateTime, Duration } from 'luxon';
import { useClockReading } from './useClockReading';

/** The time left until a moment, in whole units; all 0 once it has come. Draws once a second at most. */
export function useCountdown(target: DateTime, intervalMillis = 1000) {
  const secondsLeft = useClockReading(
    (now) => Math.max(0, Math.floor((target.toMillis() - now) / 1000) || 0),
    intervalMillis,
  );
  const { days, hours, minutes, seconds } = Duration.fromObject({ seconds: secondsLeft }).shiftTo(
    'days',
    'hours',
    'minutes',
    'seconds',
  );
  return { days, hours, minutes, seconds };
}
