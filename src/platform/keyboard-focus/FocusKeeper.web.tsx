import { type FocusEvent, useEffect, useRef } from 'react';
import type { FocusKeeperProps } from './FocusKeeper';

export function FocusKeeper({ isInFront, children }: FocusKeeperProps) {
  const lastFocused = useRef<HTMLElement>(undefined);

  useEffect(() => {
    // What went away has taken the focus with it; a pressed tab has kept it.
    if (isInFront && document.activeElement === document.body) lastFocused.current?.focus({ preventScroll: true });
  }, [isInFront]);

  return (
    // biome-ignore lint/a11y: it only watches; what has the focus stands inside it
    <div
      style={{ display: 'contents' }}
      onFocus={(event: FocusEvent<HTMLElement>) => {
        lastFocused.current = event.target;
      }}
    >
      {children}
    </div>
  );
}
