import { distanceInMetres } from '../geography/plane';
import type { WalkingMap } from '../walking/WalkingMap';
import type { FootPath } from './footPath';
import type { Stop } from './stop';

const longestWalk = 650;

/** By street, equally long both ways. */
export function layFootPaths(stops: readonly Stop[], walkingMap: WalkingMap): FootPath[] {
  return stops.flatMap((from, index) => {
    const surroundings = walkingMap.around(from.coordinate, longestWalk);
    const nearby = stops
      .slice(index + 1)
      .filter((to) => distanceInMetres(from.coordinate, to.coordinate) <= longestWalk);
    return nearby.flatMap((to) => {
      const metres = Math.round(surroundings.metresTo(to.coordinate));
      return metres > longestWalk
        ? []
        : [
            { from, to, metres },
            { from: to, to: from, metres },
          ];
    });
  });
}
