import type { GroundLabelKind } from '@/design-system/map/ground';
import type { City } from '../city/city';
import { MeasuredLine } from '../city/geography/MeasuredLine';
import type { Point } from '../city/geography/plane';
import { centroid } from '../city/geography/polygon';
import { cityName, districts } from '../city/ground/districts';
import { venues } from '../city/ground/venues';
import type { WayKind } from '../city/ground/way';

/** A name that wants a place on the map, from some zoom on: at one point, or here and there along a line. */
export interface Wish {
  kind: GroundLabelKind;
  text: string;
  minZoom: number;
  at: Point | { line: MeasuredLine; metres: number[] };
}

/** The most important first. */
export function gatherWishes({ ground }: City): Wish[] {
  const inCity = districts.filter(({ town }) => town === cityName);
  const towns = districts.filter(({ town }) => town !== cityName);
  const lanes = ground.ways.map(({ kind, name, points }) => ({ kind, name, line: new MeasuredLine(points) }));
  const streets = (kind: WayKind, label: GroundLabelKind, minZoom: number) =>
    lanes
      .filter((lane) => lane.kind === kind)
      .sort((a, b) => b.line.length - a.line.length)
      .map(({ name, line }) => alongLine(label, name, minZoom, line, 600));

  return [
    { kind: 'city', text: cityName, minZoom: 0, at: { x: 0, y: 0 } },
    ...towns.map(({ name, at }): Wish => ({ kind: 'town', text: name, minZoom: 0, at })),
    ...ground.waters.map(({ name, kind, middle }) => {
      const isRiver = kind === 'river';
      return alongLine('water', name, isRiver ? 11 : 14, new MeasuredLine(middle), isRiver ? 1500 : 500);
    }),
    ...inCity.map(({ name, at }): Wish => ({ kind: 'district', text: name, minZoom: 12, at })),
    ...ground.greens.map(
      ({ name, face }): Wish => ({ kind: 'park', text: name, minZoom: 13, at: centroid(face.corners) }),
    ),
    ...venues.map(({ name, at }): Wish => ({ kind: 'venue', text: name, minZoom: 15, at })),
    ...streets('avenue', 'avenue', 13),
    ...streets('road', 'avenue', 14),
    ...streets('street', 'street', 15),
  ];
}

function alongLine(kind: GroundLabelKind, text: string, minZoom: number, line: MeasuredLine, every: number): Wish {
  const count = Math.max(1, Math.round(line.length / every));
  const metres = Array.from({ length: count }, (_, i) => ((i + 0.5) * line.length) / count);
  return { kind, text, minZoom, at: { line, metres } };
}
