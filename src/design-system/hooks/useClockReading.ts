import { useIsFocused } from '@react-navigation/native';
import { DateTime } from 'luxon';
import { useEffect, useEffectEvent, useState } from 'react';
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

type Listener = (nowMillis: number) => void;

const tickers = new Map<number, { listeners: Set<Listener>; timer: ReturnType<typeof setInterval> }>();

/** Views with the same interval share one timer, so that they change together, in one drawing. */
function onEveryTick(intervalMillis: number, listener: Listener): () => void {
  const { listeners, timer } = tickers.get(intervalMillis) ?? startTicker(intervalMillis);
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    tickers.delete(intervalMillis);
  };
}

function startTicker(intervalMillis: number) {
  const listeners = new Set<Listener>();
  const timer = setInterval(() => {
    const now = DateTime.now().toMillis();
    for (const listener of listeners) listener(now);
  }, intervalMillis);
  const ticker = { listeners, timer };
  tickers.set(intervalMillis, ticker);
  return ticker;
}
