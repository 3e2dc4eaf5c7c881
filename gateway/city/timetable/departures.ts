import type { Line, TransitMode } from '../network/line';
import { createRandom } from '../random';
import type { DayKind } from './Calendar';

/** From this hour on a vehicle leaves every so many minutes; the last entry only ends the service. */
type Frequencies = [hour: number, minutes: number][];

const frequencies: Record<TransitMode, Record<DayKind, Frequencies>> = {
  Metro: {
    Workday: [
      [5.5, 10],
      [7, 5],
      [9.5, 7],
      [15.5, 5],
      [18.5, 8],
      [20.5, 10],
      [24.4, 0],
    ],
    Saturday: [
      [6, 12],
      [9, 8],
      [19, 10],
      [24.4, 0],
    ],
    Sunday: [
      [7, 15],
      [10, 10],
      [24.4, 0],
    ],
  },
  Tram: {
    Workday: [
      [5.6, 12],
      [7, 6],
      [9.5, 8],
      [15.5, 6],
      [18.5, 9],
      [20.5, 10],
      [24.3, 0],
    ],
    Saturday: [
      [6.1, 15],
      [9, 8],
      [19, 10],
      [24.3, 0],
    ],
    Sunday: [
      [7.1, 15],
      [10, 10],
      [24.3, 0],
    ],
  },
  Bus: {
    Workday: [
      [5.7, 15],
      [7, 8],
      [9.5, 12],
      [15.5, 8],
      [18.5, 15],
      [24.2, 0],
    ],
    Saturday: [
      [6.3, 20],
      [9, 12],
      [19, 20],
      [24.2, 0],
    ],
    Sunday: [
      [7.3, 30],
      [10, 15],
      [19, 20],
      [24.2, 0],
    ],
  },
  Ferry: {
    Workday: [
      [4.5, 20],
      [6.5, 6],
      [9.5, 8],
      [15.5, 6],
      [19, 10],
      [24, 20],
      [27.4, 0],
    ],
    Saturday: [
      [4.5, 20],
      [8, 10],
      [11, 8],
      [20, 12],
      [25, 20],
      [27.4, 0],
    ],
    Sunday: [
      [4.5, 20],
      [8, 12],
      [11, 8],
      [20, 12],
      [24, 20],
      [27.4, 0],
    ],
  },
  Train: {
    Workday: [
      [5.5, 30],
      [24.5, 0],
    ],
    Saturday: [
      [6, 30],
      [24.5, 0],
    ],
    Sunday: [
      [7, 30],
      [24.5, 0],
    ],
  },
};

const nightFrequencies: Record<DayKind, Frequencies> = {
  Workday: [
    [24.75, 60],
    [28.5, 0],
  ],
  Saturday: [
    [24.75, 30],
    [28.8, 0],
  ],
  Sunday: [
    [24.75, 60],
    [28.5, 0],
  ],
};

/** Minutes since the start of the service day at which a line leaves its first stop. */
export function departuresOf(line: Line, direction: string, kind: DayKind): number[] {
  const random = createRandom(`${line.operator.code}/${line.planningNumber}/${direction}`);
  const rules = line.isNight ? nightFrequencies[kind] : frequencies[line.mode][kind];
  // A quiet bus line runs less often than a busy one.
  const thinning = line.mode === 'Bus' && !line.isNight ? random.pick([1, 1, 1.25, 1.5, 2]) : 1;

  const departures: number[] = [];
  const end = rules.at(-1)![0] * 60;
  let next = Math.round(rules[0]![0] * 60 + random.between(0, rules[0]![1]));
  while (next < end) {
    departures.push(next);
    const [, minutes] = rules.findLast(([hour]) => hour * 60 <= next) ?? rules[0]!;
    next += Math.round(minutes * thinning);
  }
  return departures;
}
