import { useEffect, useState } from 'react';

/** The value as it was when it last stayed the same for `delayMillis`. */
export function useDebounced<Value>(value: Value, delayMillis: number): Value {
  const [settled, setSettled] = useState(value);

  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), delayMillis);
    return () => clearTimeout(timer);
  }, [value, delayMillis]);

  return settled;
}
