import type { Point } from '../geography/plane';

export interface Park {
  name: string;
  kind: 'park' | 'wood';
  /** Any point in it; it covers the ground between the roads around that point. */
  at: Point;
}

const drawn: [name: string, kind: Park['kind'], x: number, y: number][] = [
  ['Lindenpark', 'park', -2080, 100],
  ['Dokpark', 'park', 2500, 1000],
  ['Hertenkamp', 'park', -2700, 1500],
  ['Oogstpark', 'park', -1300, 3750],
  ['Vijverhof', 'park', 3700, -1900],
  ['Honingbos', 'wood', 4700, 200],
  ['Nevelbos', 'wood', 3700, 2900],
  ['Zuiderbos', 'wood', 2000, -4600],
  ['Lijsterbos', 'wood', -3300, -4000],
  ['Spoorpark', 'park', 2700, -4000],
  ['Bremheide', 'wood', 5900, 600],
  ['Havenbos', 'wood', -5350, -500],
  ['Weteringbos', 'wood', -5000, 1100],
  ['Vossenhout', 'wood', -3400, 3000],
];

export const parks: Park[] = drawn.map(([name, kind, x, y]) => ({ name, kind, at: { x, y } }));
