import type { Point } from '../city/geography/plane';
import { createAreaFinder } from '../city/geography/polygon';
import type { Random } from '../city/random';

const farthest = 12_000;
const field = { length: 900, width: 150 };

/** The ditches between the fields around the city, in polders that each have a direction of their own. */
export function digDitches(taken: readonly (readonly Point[])[], random: Random): Point[][] {
  const findTaken = createAreaFinder(taken, (corners) => corners);
  const isOpen = (point: Point) => !findTaken(point);

  const ditches: Point[][] = [];
  for (let x = -farthest; x < farthest; x += field.length) {
    for (let y = -farthest; y < farthest; y += field.length) {
      // One direction for each polder of some kilometres.
      const turn = Math.sin(Math.round(x / 3600) * 2.1 + Math.round(y / 3600) * 1.3) * 1.4;
      const [dx, dy] = [Math.cos(turn), Math.sin(turn)];
      for (let aside = -field.length / 2; aside < field.length / 2; aside += field.width) {
        const half = field.length * random.between(0.36, 0.48);
        const middle = { x: x - dy * aside, y: y + dx * aside };
        const ends = [-half, half].map((along) => ({ x: middle.x + dx * along, y: middle.y + dy * along }));
        if ([middle, ...ends].every(isOpen)) ditches.push(ends);
      }
    }
  }
  return ditches;
}
