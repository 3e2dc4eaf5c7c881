import type { Point } from '../geography/plane';
import { smooth } from '../geography/spline';

/** How the plans of the city are written: metres east and north of the market square. */
export type Spot = readonly [x: number, y: number];

/** From "0,0 20,290 40,560". */
export function toPoints(course: string): Point[] {
  return course.split(' ').map((spot) => {
    const [x, y] = spot.split(',').map(Number);
    return { x: x!, y: y! };
  });
}

/** A round shape as a landscape makes it; the same place always gives the same shape. */
export function roundShape([x, y]: Spot, radius: number, stretch = 1, step = 60): Point[] {
  const corners = Array.from({ length: 11 }, (_, i) => {
    const turn = (i % 10) * (Math.PI / 5);
    const wobble = 1 + 0.13 * Math.sin(turn * 2 + x) + 0.08 * Math.sin(turn * 3 + y);
    return { x: x + Math.cos(turn) * radius * stretch * wobble, y: y + Math.sin(turn) * radius * wobble };
  });
  return smooth(corners, step);
}
