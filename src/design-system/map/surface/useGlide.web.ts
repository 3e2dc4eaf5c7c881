import { useEffect, useRef, useState } from 'react';
import type { Coordinate } from '@/app/travel-information/location';
import { interpolate } from '../geo/position';
import { glideMillis, stillness } from './view.web';

/** The coordinate on its way to its latest value, in step with a map that goes along. */
export function useGlide({ latitude, longitude }: Coordinate): Coordinate {
  const [shown, setShown] = useState<Coordinate>({ latitude, longitude });
  const latest = useRef(shown);

  useEffect(() => {
    const from = latest.current;
    const to = { latitude, longitude };
    if (from.latitude === latitude && from.longitude === longitude) return;
    const start = performance.now();
    const step = (now: number) => {
      const part = stillness.matches ? 1 : Math.min(Math.max(now - start, 0) / glideMillis, 1);
      latest.current = interpolate(from, to, 1 - (1 - part) ** 3);
      setShown(latest.current);
      if (part < 1) frame = requestAnimationFrame(step);
    };
    let frame = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame);
  }, [latitude, longitude]);

  return shown;
}
