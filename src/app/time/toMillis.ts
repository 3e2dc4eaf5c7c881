import { Duration, type DurationLikeObject } from 'luxon';

export function toMillis(duration: DurationLikeObject): number {
  return Duration.fromObject(duration).toMillis();
}
