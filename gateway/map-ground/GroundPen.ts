import type { GroundPart } from '@/design-system/map/ground';
import { cityCentre, type Point, toCoordinate } from '../city/geography/plane';

/** Degrees: about 20 cm. */
export const unit = 0.000002;

/** In the whole numbers of the ground's answer. */
export function toUnits(point: Point): { x: number; y: number } {
  const { latitude, longitude } = toCoordinate(point);
  return {
    x: Math.round((longitude - cityCentre.longitude) / unit),
    y: Math.round((latitude - cityCentre.latitude) / unit),
  };
}

/** Writes paths down as steps, gathered in parts of about `size` metres. */
export function writeParts(paths: readonly (readonly Point[])[], size: number): GroundPart[] {
  const parts = new Map<string, GroundPart>();
  for (const path of paths) {
    const middle = path[path.length >> 1]!;
    const key = `${Math.round(middle.x / size)}/${Math.round(middle.y / size)}`;
    const part = parts.get(key) ?? { box: [Infinity, Infinity, -Infinity, -Infinity], paths: [] };
    parts.set(key, part);
    part.paths.push(writePath(path, part.box));
  }
  return [...parts.values()];
}

function writePath(path: readonly Point[], box: GroundPart['box']): number[] {
  const steps: number[] = [];
  let [lastX, lastY] = [0, 0];
  for (const point of path) {
    const { x, y } = toUnits(point);
    if (steps.length > 0 && x === lastX && y === lastY) continue;
    steps.push(x - lastX, y - lastY);
    [lastX, lastY] = [x, y];
    box[0] = Math.min(box[0], x);
    box[1] = Math.min(box[1], y);
    box[2] = Math.max(box[2], x);
    box[3] = Math.max(box[3], y);
  }
  return steps;
}
