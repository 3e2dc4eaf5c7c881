import { distanceInMetres } from '../geography/plane';
import type { Place } from '../places/place';
import type { WalkingMap } from '../walking/WalkingMap';
import { metresIn, minutesFor } from './mile';
import type { Question } from './question';
import { type MileWishes, type PlaceReach, type ReachFinder, walkingSpeed } from './ReachFinder';

/** The way from one place of a journey to the next, with the stops near both. */
export interface Stretch {
  from: PlaceReach;
  to: PlaceReach;
  /** Minutes on foot, where a stretch can be walked. */
  direct?: number;
}

const onFootAtVia: MileWishes = { mode: 'Walk', speed: walkingSpeed, maxMinutes: 15, isStrict: false };

export function layStretches(
  { from, to, via, firstMile, lastMile }: Question,
  reach: ReachFinder,
  map: WalkingMap,
): Stretch[] {
  if (!via) {
    const farthest = farthestMile(from, to);
    return [{ from: reach.before(from, firstMile, farthest), to: reach.after(to, lastMile, farthest) }];
  }
  return [
    {
      from: reach.before(from, firstMile, farthestMile(from, via)),
      to: reach.after(via, onFootAtVia, Infinity),
      direct: shortWalk(from, via, map),
    },
    {
      from: reach.before(via, onFootAtVia, Infinity),
      to: reach.after(to, lastMile, farthestMile(via, to)),
      direct: shortWalk(via, to, map),
    },
  ];
}

/** Metres: public transport stays the larger part of the journey, however fast one rides to it. */
function farthestMile(from: Place, to: Place): number {
  return Math.max(1500, 0.4 * distanceInMetres(from.coordinate, to.coordinate));
}

function shortWalk(from: Place, to: Place, map: WalkingMap): number | undefined {
  const { speed, maxMinutes } = onFootAtVia;
  const minutes = minutesFor(map.between(from.coordinate, to.coordinate, metresIn(maxMinutes, speed)), speed);
  return minutes <= maxMinutes ? minutes : undefined;
}
