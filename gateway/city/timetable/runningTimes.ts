import type { Route, TransitMode } from '../network/line';
import type { DayKind } from './Calendar';

interface Pace {
  /** Metres a minute between two stops. */
  speed: number;
  /** Minutes lost at each stop by braking, doors and pulling away. */
  stopping: number;
  /** How much longer a trip takes in the middle of the rush hour. */
  rush: number;
}

const paces: Record<TransitMode, Pace> = {
  Bus: { speed: 460, stopping: 0.4, rush: 0.2 },
  Tram: { speed: 430, stopping: 0.45, rush: 0.12 },
  Metro: { speed: 900, stopping: 0.6, rush: 0 },
  Ferry: { speed: 190, stopping: 0.5, rush: 0 },
  Train: { speed: 1500, stopping: 1.5, rush: 0 },
};

const rushHours = [8.2 * 60, 17.2 * 60];
const rushWidth = 80;

/** Whole minutes for which a vehicle stands at the stops on its way. */
export function dwellOf(mode: TransitMode): number {
  return mode === 'Train' ? 1 : 0;
}

/** Minutes from leaving the first stop to arriving at each stop, in quiet traffic. */
export function runningTimes(route: Route): number[] {
  const { speed, stopping } = paces[route.line.mode];
  const minutes = [0];
  for (let call = 1; call < route.distances.length; call++) {
    const metres = route.distances[call]! - route.distances[call - 1]!;
    minutes.push(minutes[call - 1]! + stopping + metres / speed);
  }
  return minutes;
}

/**
 * How much slower traffic is for a trip that starts at this minute of the day. It rises and falls so slowly that no
 * trip overtakes the one before it, which the journey search relies on.
 */
export function trafficAt(start: number, mode: TransitMode, kind: DayKind): number {
  if (kind !== 'Workday') return 1;
  const nearness = Math.max(0, ...rushHours.map((peak) => 1 - Math.abs(start - peak) / rushWidth));
  return 1 + paces[mode].rush * nearness;
}
