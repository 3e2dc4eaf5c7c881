import { distanceInMetres } from '../geography/plane';
import type { FootPath } from './footPath';
import type { Stop } from './stop';

const longestWalk = 650;
/** Streets never run straight to where one is going. */
const detour = 1.25;

export function layFootPaths(stops: readonly Stop[]): FootPath[] {
  return stops.flatMap((from) =>
    stops
      .filter((to) => to !== from)
      .map((to) => ({ from, to, metres: Math.round(distanceInMetres(from.coordinate, to.coordinate) * detour) }))
      .filter(({ metres }) => metres <= longestWalk),
  );
}
