import { DateTime, type DurationLike, Settings } from 'luxon';

/** Sets the clock so much later, where it stands still. */
export function moveOn(duration: DurationLike): void {
  const later = DateTime.now().plus(duration).toMillis();
  Settings.now = () => later;
}
