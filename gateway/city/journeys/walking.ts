import { type Coordinate, distanceInMetres } from '../geography/plane';

/** Streets never run straight to where one is going. */
const detour = 1.25;

/** Whole minutes by street between two places, at a speed in km/h. */
export function minutesBetween(a: Coordinate, b: Coordinate, speed: number): number {
  return Math.ceil((distanceInMetres(a, b) * detour * 60) / (speed * 1000));
}
