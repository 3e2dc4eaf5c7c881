import { distance, type Point } from '../geography/plane';
import { centroid, contains, signedArea } from '../geography/polygon';
import { lengthOf, straighten } from '../geography/polyline';
import type { Random } from '../random';
import { crossWays } from './crossWays';
import { type District, districtAt, fabrics } from './districts';
import { findFaces } from './findFaces';
import { joinStreets } from './joinStreets';
import { layStreets } from './layStreets';
import { drawMainRoads } from './mainRoads';
import { type Park, parks } from './parks';
import { StreetNamer } from './StreetNamer';
import { createWaterFinder, drawQuays, drawWaters, type Water } from './waters';
import type { Edge, Face, Way } from './way';

export interface Block extends Face {
  district: District;
}

export interface Green extends Park {
  face: Face;
}

/** Built-up ground between main roads. */
interface Neighbourhood {
  district: District;
  area: Point[];
}

export interface CityGround {
  waters: Water[];
  /** Main roads and railways first. */
  ways: Way[];
  neighbourhoods: Neighbourhood[];
  blocks: Block[];
  greens: Green[];
}

/** Streets cross a canal at least this often. */
const betweenBridges = { depth: 1000, length: 210, looseness: 0.1 };
/** Larger ground between roads is countryside. */
const largestNeighbourhood = 4_500_000;

export function layGround(random: Random): CityGround {
  const waters = drawWaters();
  const findWater = createWaterFinder(waters);
  const drawn = [...drawMainRoads(), ...drawQuays()];
  const mainWays = crossWays(drawn.map((way) => ({ ...way, points: straighten(way.points, 0.6) })));
  const { edges, faces } = findFaces(mainWays);

  const ground: CityGround = { waters, ways: [], neighbourhoods: [], blocks: [], greens: [] };
  const streets: Edge[] = [];
  const canalFaces: Face[] = [];
  for (const face of faces) {
    const area = signedArea(face.corners);
    if (area > largestNeighbourhood) continue;
    const water = waterIn(face, area, findWater);
    if (water) {
      if (water.kind === 'canal') canalFaces.push(face);
      continue;
    }
    const park = parks.find(({ at }) => contains(face.corners, at));
    if (park) {
      ground.greens.push({ ...park, face });
      continue;
    }
    const district = districtAt(centroid(face.corners));
    if (!district) continue;
    ground.neighbourhoods.push({ district, area: face.corners });
    const laid = layStreets(face, fabrics[district.style], random);
    streets.push(...laid.streets);
    ground.blocks.push(...laid.blocks.map((block) => ({ ...block, district })));
  }
  for (const face of canalFaces) streets.push(...layStreets(face, betweenBridges, random).streets);

  const namer = new StreetNamer(random, new Set(mainWays.map((way) => way.name)));
  ground.ways = [...withJunctions(mainWays, edges), ...nameStreets(joinStreets(streets), namer)];
  return ground;
}

/** The water that fills most of the ground, told by a dozen points midway between its sides. */
function waterIn({ corners }: Face, area: number, findWater: (point: Point) => Water | undefined): Water | undefined {
  const inwards = area / lengthOf([...corners, corners[0]!]);
  const stride = Math.ceil(corners.length / 12);
  const found: (Water | undefined)[] = [];
  for (let i = 0; i < corners.length; i += stride) {
    const a = corners[i]!;
    const b = corners[(i + 1) % corners.length]!;
    const length = distance(a, b) || 1;
    const point = {
      x: (a.x + b.x) / 2 - ((b.y - a.y) / length) * inwards,
      y: (a.y + b.y) / 2 + ((b.x - a.x) / length) * inwards,
    };
    found.push(findWater(point));
  }
  const wet = found.filter((water) => water !== undefined);
  return wet.length > found.length / 2 ? wet[0] : undefined;
}

/** The main ways with the points where streets come out on them. */
function withJunctions(ways: readonly Way[], edges: readonly Edge[]): Way[] {
  const piecesOf = new Map<Way, Edge[]>(ways.map((way) => [way, []]));
  for (const edge of edges) piecesOf.get(edge.way)!.push(edge);
  return ways.map((way) => ({ ...way, points: pointsAlong(piecesOf.get(way)!) }));
}

function pointsAlong(pieces: readonly Edge[]): Point[] {
  const points = pieces.flatMap(({ from, junctions }) => [
    from,
    ...junctions.toSorted((a, b) => distance(from, a) - distance(from, b)),
  ]);
  return pieces.length > 0 ? [...points, pieces.at(-1)!.to] : points;
}

function nameStreets(streets: readonly Edge[][], namer: StreetNamer): Way[] {
  return streets.flatMap((pieces) => {
    const points = pointsAlong(pieces);
    const district = districtAt(points[Math.floor(points.length / 2)]!);
    if (!district) return [];
    return [{ kind: pieces[0]!.way.kind, name: namer.nameFor(district, lengthOf(points)), points }];
  });
}
