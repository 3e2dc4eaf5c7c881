import { CRS, latLng, type Point } from 'leaflet';
import type { Ground, GroundAreaKind, GroundLabel, GroundLineKind, GroundPart } from '../ground';

/** The plane's unit is a layout unit at this zoom level. */
export const planeZoom = 16;

export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

interface PlanePart extends Box {
  path(): Path2D;
}

export type PlaneLayer =
  | { type: 'area'; kind: GroundAreaKind; minZoom: number; parts: PlanePart[] }
  | { type: 'line'; kind: GroundLineKind; minZoom: number; parts: PlanePart[]; width: number };

export interface PlaneLabel extends GroundLabel {
  /** Where its middle lies on the plane. */
  at: Point;
  /** Height of its letters in layout units. */
  size: number;
}

/** The ground on the plane of a web map, with x to the east and y to the south of the ground's origin. */
export class GroundPlane {
  readonly origin;
  readonly layers: PlaneLayer[];
  readonly labels: PlaneLabel[];

  private readonly originPoint: Point;
  private readonly unitsPerMeter: number;

  constructor(private readonly ground: Ground) {
    const { latitude, longitude } = ground.origin;
    this.origin = latLng(latitude, longitude);
    this.originPoint = CRS.EPSG3857.latLngToPoint(this.origin, planeZoom);
    this.unitsPerMeter = CRS.EPSG3857.scale(planeZoom) / (40_075_016 * Math.cos((latitude * Math.PI) / 180));

    this.layers = ground.layers.map((layer) => {
      const parts = layer.parts.map((part) => this.placePart(part, layer.type === 'area'));
      return layer.type === 'area' ? { ...layer, parts } : { ...layer, parts, width: layer.width * this.unitsPerMeter };
    });
    this.labels = ground.labels.map((label) => ({
      ...label,
      at: this.place(label.x, label.y),
      size: ground.labelSizes[label.kind],
    }));
  }

  private place(x: number, y: number): Point {
    const { origin, unit } = this.ground;
    const position = latLng(origin.latitude + y * unit, origin.longitude + x * unit);
    return CRS.EPSG3857.latLngToPoint(position, planeZoom).subtract(this.originPoint);
  }

  private placePart({ box: [west, south, east, north], paths }: GroundPart, isClosed: boolean): PlanePart {
    const { x: left, y: top } = this.place(west, north);
    const { x: right, y: bottom } = this.place(east, south);
    let drawn: Path2D | undefined;
    const path = () => {
      drawn ??= this.draw(paths, isClosed);
      return drawn;
    };
    return { left, top, right, bottom, path };
  }

  private draw(paths: readonly number[][], isClosed: boolean): Path2D {
    const drawn = new Path2D();
    for (const steps of paths) {
      let x = 0;
      let y = 0;
      for (let i = 0; i < steps.length; i += 2) {
        x += steps[i]!;
        y += steps[i + 1]!;
        const point = this.place(x, y);
        if (i === 0) drawn.moveTo(point.x, point.y);
        else drawn.lineTo(point.x, point.y);
      }
      if (isClosed) drawn.closePath();
    }
    return drawn;
  }
}
