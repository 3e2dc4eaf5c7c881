import { type RefObject, useEffect, useEffectEvent, useState } from 'react';

interface PullDownOptions {
  enabled: boolean;
  /** Runs when the content is let go far enough down. */
  onRelease?: () => void;
}

const slop = 8;
const releaseDistance = 56;
const longestPull = 88;

/** Follows a finger or a mouse that drags scrolled-up content further down; tells how far, in pixels. */
export function usePullDown(container: RefObject<HTMLElement | null>, { enabled, onRelease }: PullDownOptions) {
  const [pulled, setPulled] = useState(0);

  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (distance >= releaseDistance) onRelease?.();
  });

  useEffect(() => {
    const element = container.current;
    if (!enabled || !element) return;

    // Keeps the browser from reloading the page for the same gesture.
    scrollViewIn(element).style.overscrollBehaviorY = 'contain';

    let startY: number | undefined;
    let distance = 0;

    const start = (event: Event, y: number) => {
      startY = isScrolledUp(event.target as Element, element) ? y : undefined;
      distance = 0;
    };
    const move = (event: Event, y: number) => {
      if (startY === undefined) return;
      // Half the way of the hand, so that the content feels heavier the further it goes.
      distance = Math.min(Math.max(0, (y - startY - slop) / 2), longestPull);
      if (distance > 0) {
        if (event.cancelable) event.preventDefault();
        getSelection()?.removeAllRanges();
      }
      setPulled(distance);
    };
    const end = () => {
      if (startY === undefined) return;
      startY = undefined;
      release(distance);
    };

    const listeners = new AbortController();
    const listen = <Name extends keyof HTMLElementEventMap>(
      name: Name,
      listener: (event: HTMLElementEventMap[Name]) => void,
      options?: AddEventListenerOptions,
    ) => element.addEventListener(name, listener, { signal: listeners.signal, ...options });

    listen('touchstart', (event) => start(event, event.touches[0]!.clientY), { passive: true });
    listen('touchmove', (event) => move(event, event.touches[0]!.clientY), { passive: false });
    listen('touchend', end);
    listen('touchcancel', end);

    listen('mousedown', (event) => event.button === 0 && start(event, event.clientY));
    window.addEventListener('mousemove', (event) => move(event, event.clientY), { signal: listeners.signal });
    window.addEventListener('mouseup', end, { signal: listeners.signal });
    // A pull that ends on a row is no press of that row.
    listen('click', (event) => distance > 0 && event.stopPropagation(), { capture: true });

    return () => {
      listeners.abort();
      // A refresh can begin by itself in the middle of a pull.
      setPulled(0);
    };
  }, [enabled, container]);

  return { pulled, isPulling: pulled > 0 };
}

export function scrollViewIn(container: HTMLElement): HTMLElement {
  return container.querySelector<HTMLElement>(':scope > div')!;
}

/** Whether nothing between the touched element and the container can scroll further up. */
function isScrolledUp(touched: Element, container: Element): boolean {
  for (let element: Element | null = touched; element && element !== container; element = element.parentElement) {
    if (element.scrollTop > 0) return false;
  }
  return true;
}
