import type { Line, TransitMode } from '../network/line';
import { createRandom } from '../random';
import type { DayKind } from './Calendar';

/** From each time on a vehicle leaves every so many minutes; the last time ends the service. */
const frequencies: Record<TransitMode, Record<DayKind, string>> = {
  Metro: {
    Workday: '05:30 10, 07:00 5, 09:30 7, 15:30 5, 18:30 8, 20:30 10, 24:25',
    Saturday: '06:00 12, 09:00 8, 19:00 10, 24:25',
    Sunday: '07:00 15, 10:00 10, 24:25',
  },
  Tram: {
    Workday: '05:35 12, 07:00 6, 09:30 8, 15:30 6, 18:30 9, 20:30 10, 24:20',
    Saturday: '06:05 15, 09:00 8, 19:00 10, 24:20',
    Sunday: '07:05 15, 10:00 10, 24:20',
  },
  Bus: {
    Workday: '05:40 15, 07:00 8, 09:30 12, 15:30 8, 18:30 15, 24:15',
    Saturday: '06:20 20, 09:00 12, 19:00 20, 24:15',
    Sunday: '07:20 30, 10:00 15, 19:00 20, 24:15',
  },
  Ferry: {
    Workday: '04:30 20, 06:30 6, 09:30 8, 15:30 6, 19:00 10, 24:00 20, 27:25',
    Saturday: '04:30 20, 08:00 10, 11:00 8, 20:00 12, 25:00 20, 27:25',
    Sunday: '04:30 20, 08:00 12, 11:00 8, 20:00 12, 24:00 20, 27:25',
  },
  Train: {
    Workday: '05:30 30, 24:30',
    Saturday: '06:00 30, 24:30',
    Sunday: '07:00 30, 24:30',
  },
};

const nightFrequencies: Record<DayKind, string> = {
  Workday: '24:45 60, 28:30',
  Saturday: '24:45 30, 28:50',
  Sunday: '24:45 60, 28:30',
};

/** This night line only takes people home: its buses come back empty. */
const oneWayLine = 'N37';

/** Minutes since the start of the service day at which a line leaves its first stop. */
export function departuresOf(line: Line, direction: string, kind: DayKind): number[] {
  if (line.number === oneWayLine && direction === 'Inbound') return [];
  const random = createRandom(`${line.operator.code}/${line.planningNumber}/${direction}`);
  const rules = readFrequencies(line.isNight ? nightFrequencies[kind] : frequencies[line.mode][kind]);
  // A quiet bus line runs less often than a busy one.
  const thinning = line.mode === 'Bus' && !line.isNight ? random.pick([1, 1, 1.25, 1.5, 2]) : 1;

  const departures: number[] = [];
  const [first, last] = [rules[0]!, rules.at(-1)!];
  let next = first.from + random.whole(0, first.every - 1);
  while (next < last.from) {
    departures.push(next);
    next += Math.round(rules.findLast(({ from }) => from <= next)!.every * thinning);
  }
  return departures;
}

function readFrequencies(text: string): { from: number; every: number }[] {
  return text.split(', ').map((rule) => {
    const [hours, minutes, every = 0] = rule.split(/[: ]/).map(Number) as [number, number, number?];
    return { from: hours * 60 + minutes, every };
  });
}
