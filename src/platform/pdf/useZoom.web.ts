import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { largestZoom } from './largestZoom';

interface Point {
  x: number;
  y: number;
}

/** How far the content of a scrolling element is enlarged: by two fingers, the wheel with Ctrl, a double click, + and -. */
export function useZoom(viewer: RefObject<HTMLElement | null>): number {
  const [zoom, setZoom] = useState(1);
  const current = useRef(1);
  /** What has to stay where it is: a point of the viewer, and the content under it as a part of the whole. */
  const anchor = useRef<{ at: Point; content: Point }>(undefined);

  useEffect(() => {
    const element = viewer.current!;

    const zoomTo = (next: number, client?: Point) => {
      const box = element.getBoundingClientRect();
      const at = client ? { x: client.x - box.x, y: client.y - box.y } : { x: box.width / 2, y: box.height / 2 };
      const content = {
        x: (element.scrollLeft + at.x) / element.scrollWidth,
        y: (element.scrollTop + at.y) / element.scrollHeight,
      };
      anchor.current = { at, content };
      current.current = Math.min(Math.max(1, next), largestZoom);
      setZoom(current.current);
    };

    const listeners = new AbortController();
    const options = { signal: listeners.signal, passive: false };

    element.addEventListener(
      'wheel',
      (event) => {
        if (!event.ctrlKey) return;
        event.preventDefault();
        zoomTo(current.current * Math.exp(-event.deltaY / 200), { x: event.clientX, y: event.clientY });
      },
      options,
    );

    let pinch: { distance: number; zoom: number } | undefined;
    element.addEventListener(
      'touchmove',
      (event) => {
        const [first, second] = event.touches;
        if (!first || !second) return;
        event.preventDefault();
        const distance = Math.hypot(first.clientX - second.clientX, first.clientY - second.clientY);
        pinch ??= { distance, zoom: current.current };
        const middle = { x: (first.clientX + second.clientX) / 2, y: (first.clientY + second.clientY) / 2 };
        zoomTo((pinch.zoom * distance) / pinch.distance, middle);
      },
      options,
    );
    element.addEventListener(
      'touchend',
      () => {
        pinch = undefined;
      },
      options,
    );

    element.addEventListener(
      'dblclick',
      (event) => zoomTo(current.current > 1 ? 1 : 3, { x: event.clientX, y: event.clientY }),
      options,
    );
    element.addEventListener(
      'keydown',
      (event) => {
        if (event.key === '+' || event.key === '=') zoomTo(current.current * 1.5);
        if (event.key === '-') zoomTo(current.current / 1.5);
      },
      options,
    );

    return () => listeners.abort();
  }, [viewer]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once the pages have their new size
  useLayoutEffect(() => {
    if (!anchor.current) return;
    const { at, content } = anchor.current;
    const element = viewer.current!;
    element.scrollTo(content.x * element.scrollWidth - at.x, content.y * element.scrollHeight - at.y);
  }, [zoom, viewer]);

  return zoom;
}
