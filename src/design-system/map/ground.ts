/**
 * The city's ground as a browser map draws it, the answer of `GET /api/map/ground`.
 * Positions are whole numbers: x counts `unit` degrees of longitude east of the origin, y of latitude north of it.
 */
export interface Ground {
  origin: { latitude: number; longitude: number };
  unit: number;
  /** In drawing order, the lowest first. */
  layers: GroundLayer[];
  /** The most important first; from its own zoom on, a label in its size touches no other label. */
  labels: GroundLabel[];
  /** Height of the letters in pixels. */
  labelSizes: Record<GroundLabelKind, number>;
}

export type GroundAreaKind = 'wood' | 'built' | 'industry' | 'park' | 'square' | 'water' | 'building';

export type GroundLineKind =
  'ditch' | 'path' | 'street' | 'road' | 'avenue' | 'motorway' | 'metro' | 'tram' | 'rail' | 'ferry';

export type GroundLayer =
  | { type: 'area'; kind: GroundAreaKind; minZoom: number; parts: GroundPart[] }
  /** `width` in metres on the ground. */
  | { type: 'line'; kind: GroundLineKind; minZoom: number; width: number; parts: GroundPart[] };

/** Paths that lie near each other: a map leaves out the parts whose box it doesn't show. */
export interface GroundPart {
  /** Smallest x, smallest y, largest x, largest y. */
  box: [number, number, number, number];
  /**
   * Each path is x and y of its first point, then the steps in x and y to each next point.
   * Areas are closed by the map and filled together by the even-odd rule, so a path inside another is a hole.
   */
  paths: number[][];
}

export type GroundLabelKind = 'city' | 'town' | 'district' | 'water' | 'park' | 'venue' | 'avenue' | 'street';

export interface GroundLabel {
  kind: GroundLabelKind;
  text: string;
  x: number;
  y: number;
  minZoom: number;
  /** Degrees clockwise from horizontal, between -90 and 90; absent means 0. */
  angle?: number;
}
