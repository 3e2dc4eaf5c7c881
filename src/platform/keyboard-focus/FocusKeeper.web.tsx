import { type FocusEvent, useEffect, useRef } from 'react';
import type { FocusKeeperProps } from './FocusKeeper';
import { focusHeading, isFocusLost } from './focusHeading.web';

export function FocusKeeper({ isInFront, children }: FocusKeeperProps) {
  const lastFocused = useRef<HTMLElement>(undefined);

  useEffect(() => {
    // A pressed tab keeps the focus.
    if (!isInFront || !isFocusLost()) return;
    if (lastFocused.current?.isConnected) lastFocused.current.focus({ preventScroll: true });
    else focusHeading(document.body);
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
