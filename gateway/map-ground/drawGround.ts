import type { Ground, GroundAreaKind, GroundLayer, GroundLineKind } from '@/design-system/map/ground';
import type { City } from '../city/city';
import { cityCentre, type Point, toPoint } from '../city/geography/plane';
import { centroid, contains, signedArea, simplify } from '../city/geography/polygon';
import { nearestOn, partOf, straighten } from '../city/geography/polyline';
import { band } from '../city/geography/spline';
import type { Block, CityGround, Green } from '../city/ground/layGround';
import { layStreets } from '../city/ground/layStreets';
import { roundShape } from '../city/ground/sketch';
import { venues } from '../city/ground/venues';
import type { WayKind } from '../city/ground/way';
import { drawWoods } from '../city/ground/woods';
import type { TransitMode } from '../city/network/line';
import { createRandom, type Random } from '../city/random';
import { buildBlock } from './buildBlock';
import { digDitches } from './digDitches';
import { unit, writeParts } from './GroundPen';
import { labelSizes, placeLabels } from './placeLabels';

type Paths = (readonly Point[])[];

/** Paths of a wood or park wind loosely between its edges. */
const betweenPaths = { depth: 170, length: 260, looseness: 0.3 };
const partSize = 1500;

export function drawGround(city: City): Ground {
  const { ground } = city;
  const random = createRandom('ground');
  const blocks = sortBlocks(ground, random);
  const greens = ground.greens.map((green) => layPaths(green, random));
  const built = (isHarbour: boolean) =>
    ground.neighbourhoods
      .filter(({ district }) => (district.style === 'harbour') === isHarbour)
      .map(({ area }) => simplify(area, 1));
  const greensOf = (kind: Green['kind']) =>
    ground.greens.filter((green) => green.kind === kind).map(({ face }) => simplify(face.corners, 1));

  const woods = drawWoods();
  const taken = [
    ...ground.neighbourhoods.map((neighbourhood) => neighbourhood.area),
    ...ground.greens.map(({ face }) => face.corners),
    ...ground.waters.map((water) => water.area),
    ...woods,
  ];
  const ditches = digDitches(
    taken.map((corners) => simplify(corners, 15)),
    random,
  );

  return {
    origin: cityCentre,
    unit,
    layers: [
      area('built', 0, built(false)),
      area('industry', 0, built(true)),
      area('wood', 0, [...greensOf('wood'), ...woods]),
      area('park', 0, greensOf('park')),
      area('park', 13, blocks.parks),
      area('square', 14, blocks.squares),
      // Waters run into each other, so each is a part of its own.
      {
        type: 'area',
        kind: 'water',
        minZoom: 0,
        parts: ground.waters.flatMap((water) => writeParts([water.area], Infinity)),
      },
      line('ditch', 13, 4, ditches),
      area(
        'water',
        13,
        greens.flatMap((green) => green.ponds),
      ),
      area('building', 15, blocks.buildings),
      line(
        'path',
        14,
        3,
        greens.flatMap((green) => green.paths),
      ),
      line('metro', 13, 5, routesOf(city, 'Metro')),
      line('ferry', 12, 3, routesOf(city, 'Ferry')),
      ...drawWays(ground),
      line('tram', 16, 2, routesOf(city, 'Tram')),
      area('building', 14, stationRoofs(city)),
    ],
    labels: placeLabels(city),
    labelSizes,
  };
}

function area(kind: GroundAreaKind, minZoom: number, paths: Paths): GroundLayer {
  return { type: 'area', kind, minZoom, parts: writeParts(paths, partSize) };
}

function line(kind: GroundLineKind, minZoom: number, width: number, paths: Paths): GroundLayer {
  const straight = paths.map((path) => straighten(path, 0.5));
  return { type: 'line', kind, minZoom, width, parts: writeParts(straight, partSize) };
}

function drawWays({ ways }: CityGround): GroundLayer[] {
  const paths = (kind: WayKind) => ways.filter((way) => way.kind === kind).map((way) => way.points);
  return [
    line('street', 13, 9, paths('street')),
    line('road', 12, 13, paths('road')),
    line('avenue', 0, 20, paths('avenue')),
    line('rail', 0, 8, paths('rail')),
    line('motorway', 0, 28, paths('motorway')),
  ];
}

/** Which blocks are built on, and which stay open. */
function sortBlocks({ blocks }: CityGround, random: Random) {
  const squares = venues.filter(({ kind }) => kind === 'market' || kind === 'square');
  const isSquare = ({ corners }: Block) => squares.some(({ at }) => contains(corners, at));
  const greenShare = { oldTown: 0.02, terraces: 0.04, garden: 0.07, modern: 0.12, harbour: 0.02, village: 0.08 };
  const used = { buildings: [] as Paths, parks: [] as Paths, squares: [] as Paths };
  for (const block of blocks) {
    const isGreen = random.chance(greenShare[block.district.style]);
    if (isSquare(block)) used.squares.push(simplify(block.corners, 1));
    else if (isGreen) used.parks.push(simplify(block.corners, 1));
    else used.buildings.push(...buildBlock(block));
  }
  return used;
}

function layPaths({ face }: Green, random: Random): { paths: Paths; ponds: Paths } {
  const { streets, blocks } = layStreets(face, betweenPaths, random);
  const glades = blocks.toSorted((a, b) => signedArea(b.corners) - signedArea(a.corners)).slice(0, 2);
  return {
    paths: streets.map(({ from, to }) => [from, to]),
    ponds: glades.map(({ corners }) => {
      const { x, y } = centroid(corners);
      return roundShape([x, y], Math.min(120, Math.sqrt(signedArea(corners)) * 0.24), 1.2, 15);
    }),
  };
}

function routesOf({ lines }: City, mode: TransitMode): Paths {
  return lines.filter((other) => other.mode === mode).map(({ routes }) => routes[0]!.shape.map(toPoint));
}

/** Over the platforms of each railway station. */
function stationRoofs({ lines, stops }: City): Paths {
  const tracks = lines.filter(({ mode }) => mode === 'Train').map(({ routes }) => routes[0]!.shape.map(toPoint));
  return stops
    .filter(({ modes }) => modes.includes('Train'))
    .flatMap(({ coordinate }) => {
      const at = toPoint(coordinate);
      const track = tracks.find((points) => nearestOn(points, at).offset < 100);
      if (!track) return [];
      const { metres } = nearestOn(track, at);
      return [band(partOf(track, Math.max(0, metres - 130), metres + 130), 34)];
    });
}
