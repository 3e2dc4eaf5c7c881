import type { Point } from '../geography/plane';

export type WayKind = 'motorway' | 'avenue' | 'road' | 'street' | 'path' | 'rail';

/** A street, road or railway. Where two ways meet they hold the very same point. */
export interface Way {
  kind: WayKind;
  name: string;
  points: Point[];
}

/** A straight piece of a way, with the points where other streets have come to end on it. */
export interface Edge {
  way: Way;
  from: Point;
  to: Point;
  junctions: Point[];
}

/** Ground enclosed by ways. Counter-clockwise; side i runs from corner i to the next one, on the whole edge or part. */
export interface Face {
  corners: Point[];
  sides: Edge[];
}

/** Metres between the middle of a way and the buildings beside it. */
export const marginBeside: Record<WayKind, number> = {
  motorway: 40,
  avenue: 17,
  road: 12,
  street: 8,
  path: 4,
  rail: 18,
};

/** Nobody turns into a street from a motorway or a railway. */
export function isBarrier({ kind }: Way): boolean {
  return kind === 'motorway' || kind === 'rail';
}
