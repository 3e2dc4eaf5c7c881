import type { FootPath } from '../network/footPath';
import type { Stop } from '../network/stop';

/** Minutes needed to change vehicles at one stop, by its most important mode. */
const minutesAtStop = { Train: 4, Metro: 3, Tram: 2, Bus: 2, Ferry: 2 };
const metresPerMinute = 67;

export function changeTimeAt({ modes }: Stop): number {
  return minutesAtStop[modes[0] ?? 'Bus'];
}

export function walkingTime({ metres }: FootPath): number {
  return Math.ceil(metres / metresPerMinute);
}

/** The walk with a minute to spare. */
export function changeTimeAlong(path: FootPath): number {
  return walkingTime(path) + 1;
}
