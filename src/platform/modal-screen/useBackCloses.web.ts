import { useEffectEvent, useLayoutEffect } from 'react';
import type * as Phone from './useBackCloses';

/** What closes each open modal, the one on top last. */
const closings: (() => void)[] = [];

/**
 * A browser's back button would leave the page that lies under a modal. Here it closes the modal, and the page stays.
 * Browsers that can't call off a step back still leave.
 */
export const useBackCloses: typeof Phone.useBackCloses = (isOpen, close) => {
  const closeAsNow = useEffectEvent(() => close?.());
  // No later than the modal goes: a page that leaves with it takes a step back of its own.
  useLayoutEffect(() => {
    if (!isOpen) return;
    const closing = () => closeAsNow();
    closings.push(closing);
    return () => {
      closings.splice(closings.indexOf(closing), 1);
    };
  }, [isOpen]);
};

window.navigation?.addEventListener('navigate', (event) => {
  const close = closings.at(-1);
  // The app's own steps aren't the user's.
  if (!close || !event.cancelable || !event.userInitiated || event.navigationType !== 'traverse') return;
  if (event.destination.index > window.navigation.currentEntry!.index) return;
  event.preventDefault();
  close();
});
