import { useEffect, useRef } from 'react';

/** Tells after an awaited call whether the view still exists. */
export function useIsMountedRef() {
  const isMounted = useRef<boolean | null>(null);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return isMounted;
}
