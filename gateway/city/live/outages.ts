import type { DisruptionLanguage } from '@/app/travel-information/disruption';
import type { City } from '../city';
import type { Conveyance } from '../network/conveyance';
import { createRandom } from '../random';

/** A lift or escalator out of order. Moments are milliseconds since the epoch. */
interface Outage {
  conveyance: Conveyance;
  updated: number;
  end?: number;
  texts: Record<DisruptionLanguage, { title: string; shortText: string; description?: string }>;
}

const minute = 60_000;
const day = 24 * 60 * minute;
/** Every so many days it is drawn anew which ones stand still. */
const turn = 4 * day;

export function outagesAt({ conveyances }: City, now: number): Outage[] {
  return conveyances.flatMap((conveyance, index) => {
    // Each has its own rhythm, so that repairs end all through the week.
    const period = Math.floor(now / turn + index / conveyances.length);
    const start = (period - index / conveyances.length) * turn;
    const random = createRandom(`${conveyance.id}/${period}`);
    if (!random.chance(0.06)) return [];
    const updated = Math.floor(Math.min(start + random.next() * 120 * minute, now));
    const end = random.chance(0.7) ? Math.ceil((start + turn) / (60 * minute)) * 60 * minute : undefined;
    return [{ conveyance, updated, end, texts: write(conveyance, random.chance(0.3)) }];
  });
}

function write({ type, stop, exits }: Conveyance, isPlanned: boolean): Outage['texts'] {
  const [lift, name] = [type === 'Elevator', stop.name];
  const exit = exits.join(', ');
  return {
    nl: {
      title: `${name}: ${lift ? 'lift' : 'roltrap'} buiten gebruik`,
      shortText: isPlanned ? 'Onderhoud' : 'Storing',
      description: isPlanned
        ? `De ${lift ? 'lift' : 'roltrap'} naar ${exit} krijgt onderhoud. Gebruik een andere uitgang.`
        : `De ${lift ? 'lift' : 'roltrap'} naar ${exit} is defect. Een monteur is onderweg. Gebruik een andere uitgang.`,
    },
    en: {
      title: `${name}: ${lift ? 'lift' : 'escalator'} out of order`,
      shortText: isPlanned ? 'Maintenance' : 'Failure',
      description: isPlanned
        ? `The ${lift ? 'lift' : 'escalator'} to ${exit} is under maintenance. Please use another exit.`
        : `The ${lift ? 'lift' : 'escalator'} to ${exit} is broken. An engineer is on the way. Please use another exit.`,
    },
  };
}
