import type { Point } from '../geography/plane';
import { roundShape } from './sketch';

const outsideTheCity: [x: number, y: number, radius: number, stretch: number][] = [
  [-11200, -7600, 1300, 1.5],
  [10800, -2600, 900, 1.6],
  [6300, 9300, 1000, 1.2],
  [-12500, 6600, 1400, 1.3],
  [3700, 12300, 900, 1.7],
  [-3300, -7400, 620, 1.2],
  [3300, -6700, 700, 1.1],
  [-6100, 3900, 520, 1.4],
  [15500, 9500, 1500, 1.4],
  [-9500, -1000, 480, 1.2],
  [7600, -4200, 640, 1.3],
];

export function drawWoods(): Point[][] {
  return outsideTheCity.map(([x, y, radius, stretch]) => roundShape([x, y], radius, stretch, 150));
}
