import { DateTime } from 'luxon';

type Listener = (nowMillis: number) => void;

const tickers = new Map<number, { listeners: Set<Listener>; timer: ReturnType<typeof setInterval> }>();

/** Views with the same interval share one timer, so that they change together, in one drawing. */
export function onEveryTick(intervalMillis: number, listener: Listener): () => void {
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
