import { useEffect, useState } from 'react';

/** Begins at 0, and rises by one in every interval. */
export function useCounter(intervalMillis: number): number {
  const [counter, setCounter] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setCounter((count) => count + 1), intervalMillis);
    return () => clearInterval(timer);
  }, [intervalMillis]);
  return counter;
}
