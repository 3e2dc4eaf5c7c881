import type { Point } from '../geography/plane';
import { signedArea } from '../geography/polygon';
import type { Random } from '../random';
import { type Cut, cutFace, planCut } from './cutFace';
import type { Edge, Face } from './way';

/** How the streets of a neighbourhood lie: the size of its blocks in metres and how far they may differ from it. */
export interface Fabric {
  depth: number;
  length: number;
  looseness: number;
}

/** Ground larger than this is first divided by roads, which carry buses, and only then by streets. */
const largestBetweenRoads = 240_000;
const smallestBlock = 700;

/** Divides the ground between the main roads into blocks by laying streets. */
export function layStreets(ground: Face, fabric: Fabric, random: Random): { streets: Edge[]; blocks: Face[] } {
  const streets: Edge[] = [];
  const blocks: Face[] = [];
  const open = [ground];
  for (let face = open.pop(); face; face = open.pop()) {
    const cut = bestCut(face, fabric, random);
    if (!cut) {
      if (signedArea(face.corners) > smallestBlock) blocks.push(face);
      continue;
    }
    const kind = signedArea(face.corners) > largestBetweenRoads ? 'road' : 'street';
    const { street, faces } = cutFace(face, cut, kind);
    streets.push(street);
    open.push(...faces);
  }
  return { streets, blocks };
}

function bestCut(face: Face, { depth, length, looseness }: Fabric, random: Random): Cut | undefined {
  const box = orient(face.corners);
  const isLengthwise = box.long / length >= box.short / depth;
  const [size, target] = isLengthwise ? [box.long, length] : [box.short, depth];
  const pieces = Math.round(size / target);
  if (pieces < 2) return undefined;

  const direction = isLengthwise ? { x: -box.direction.y, y: box.direction.x } : box.direction;
  const across = isLengthwise ? box.direction : { x: -box.direction.y, y: box.direction.x };
  const middle = (Math.floor(pieces / 2) / pieces - 0.5) * size;
  const play = (size / pieces) * looseness;
  let best: Cut | undefined;
  for (const step of [0, 1, -1, 2]) {
    const aside = middle + step * 0.14 * (size / pieces) + random.between(-play, play);
    const through = { x: box.middle.x + across.x * aside, y: box.middle.y + across.y * aside };
    const cut = planCut(face, through, direction.x, direction.y);
    if (cut && (!best || cut.cost < best.cost)) best = cut;
    if (best && best.cost < 0) break;
  }
  return best;
}

interface Oriented {
  middle: Point;
  /** Of the long side, a unit vector. */
  direction: Point;
  long: number;
  short: number;
}

/** The smallest rectangle around the corners that lies along one of their sides. */
function orient(corners: readonly Point[]): Oriented {
  let best: Oriented | undefined;
  const stride = Math.ceil(corners.length / 40);
  for (let i = 0; i < corners.length; i += stride) {
    const a = corners[i]!;
    const b = corners[(i + 1) % corners.length]!;
    const side = Math.hypot(b.x - a.x, b.y - a.y);
    if (side < 4) continue;
    const rectangle = rectangleAlong(corners, (b.x - a.x) / side, (b.y - a.y) / side);
    if (!best || rectangle.long * rectangle.short < best.long * best.short) best = rectangle;
  }
  return best ?? rectangleAlong(corners, 1, 0);
}

function rectangleAlong(corners: readonly Point[], dx: number, dy: number): Oriented {
  let [low, high, left, right] = [Infinity, -Infinity, Infinity, -Infinity];
  for (const { x, y } of corners) {
    const along = x * dx + y * dy;
    const aside = y * dx - x * dy;
    if (along < low) low = along;
    if (along > high) high = along;
    if (aside < left) left = aside;
    if (aside > right) right = aside;
  }
  const along = (low + high) / 2;
  const aside = (left + right) / 2;
  const middle = { x: along * dx - aside * dy, y: along * dy + aside * dx };
  const isLong = high - low >= right - left;
  return {
    middle,
    direction: isLong ? { x: dx, y: dy } : { x: -dy, y: dx },
    long: Math.max(high - low, right - left),
    short: Math.min(high - low, right - left),
  };
}
