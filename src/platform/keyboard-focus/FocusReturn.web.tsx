import { useEffect, useState } from 'react';
import { isCovered, isFocusLost } from './focusHeading.web';

/** The library's own dialog does so too, but not when a field in it takes the focus at once. */
export function FocusReturn() {
  const [opener] = useState(() => document.activeElement as HTMLElement | null);
  useEffect(
    () => () => {
      if (opener && isFocusLost() && !isCovered(opener)) opener.focus({ preventScroll: true });
    },
    [opener],
  );
  return null;
}
