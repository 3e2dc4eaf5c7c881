import type { Random } from '../random';
import type { Conveyance } from './conveyance';
import { isStation, type Stop } from './stop';

/** The lifts and escalators between the platforms of a station and its exits. */
export function layConveyances(stops: readonly Stop[], random: Random): Conveyance[] {
  return stops.filter(isStation).flatMap((stop) => {
    const exits = exitsOf(stop, random);
    const types: Conveyance['type'][] = random.chance(0.7)
      ? ['Elevator', 'Elevator', 'Escalator', 'Escalator']
      : ['Elevator', 'Escalator'];
    return types.map((type, i) => ({
      id: `${stop.code}-${type === 'Elevator' ? 'L' : 'R'}${i + 1}`,
      type,
      stop,
      exits: i === 0 && exits.length > 1 ? exits.slice(0, 2) : [exits[i % exits.length]!],
    }));
  });
}

function exitsOf(stop: Stop, random: Random): string[] {
  const streets = new Set(stop.quays.map((quay) => quay.street).filter((street) => street !== undefined));
  const named = [...streets].slice(0, 3);
  return named.length > 1 ? named : [...named, random.pick(['Noordzijde', 'Zuidzijde']), 'Voorplein'];
}
