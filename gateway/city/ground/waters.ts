import type { Point } from '../geography/plane';
import { createAreaFinder } from '../geography/polygon';
import { measure, nearestOn, pointAlong, straighten } from '../geography/polyline';
import { band, offset, smooth } from '../geography/spline';
import { roundShape, type Spot, toPoints } from './sketch';
import type { Way } from './way';

export interface Water {
  name: string;
  kind: 'river' | 'canal' | 'harbour' | 'lake';
  area: Point[];
  /** Where its name is written. */
  middle: Point[];
}

const river: [x: number, y: number, width: number][] = [
  [16000, 21000, 110],
  [10500, 13500, 120],
  [6800, 9300, 130],
  [4700, 6600, 140],
  [3300, 4400, 150],
  [2300, 3000, 160],
  [1650, 1900, 170],
  [1270, 900, 180],
  [1080, 100, 190],
  [700, -640, 200],
  [0, -1080, 210],
  [-1000, -1270, 220],
  [-2300, -1330, 240],
  [-3800, -1700, 280],
  [-5500, -2500, 340],
  [-8000, -3300, 420],
  [-12000, -3700, 600],
  [-18000, -3200, 1100],
  [-34000, -4000, 2600],
];

interface Channel {
  name: string;
  quay: string;
  width: number;
  course: string;
}

/** Round the old town, from the river back to the river. */
const canals: Channel[] = [
  {
    name: 'Vestgracht',
    quay: 'Vest',
    width: 30,
    course: '1330,830 800,800 200,800 -380,690 -840,360 -1050,-150 -1090,-700 -1070,-1330',
  },
  {
    name: 'Zoutgracht',
    quay: 'Zoutgracht',
    width: 18,
    course: '1250,560 700,545 150,540 -270,440 -590,170 -740,-200 -770,-650 -745,-1290',
  },
  {
    name: 'Ververgracht',
    quay: 'Ververgracht',
    width: 16,
    course: '1180,290 600,290 130,270 -150,170 -340,-60 -440,-350 -460,-700 -440,-1230',
  },
];

/** From the river into the land. */
const harbours: Channel[] = [
  { name: 'Touwslagersdok', quay: 'Touwslagerskade', width: 90, course: '1080,60 1450,90 1800,60' },
  { name: 'Mosselhaven', quay: 'Mosselkade', width: 110, course: '-2750,-1400 -2700,-1050 -2620,-760' },
  { name: 'Graanhaven', quay: 'Graankade', width: 130, course: '-4020,-1760 -3900,-1200 -3800,-800' },
  { name: 'Teerhaven', quay: 'Teerkade', width: 130, course: '-4600,-2050 -4480,-1500 -4380,-1000' },
  { name: 'Ertshaven', quay: 'Ertskade', width: 170, course: '-6600,-2900 -6500,-2100 -6400,-1300' },
  { name: 'Oliehaven', quay: 'Oliekade', width: 170, course: '-7500,-3150 -7450,-2300 -7350,-1450' },
];

const lakes: { name: string; at: Spot; radius: number; stretch: number }[] = [
  { name: 'Elzenmeer', at: [4100, -9300], radius: 1100, stretch: 1.5 },
  { name: 'Rietplas', at: [-3000, 9700], radius: 620, stretch: 1.3 },
  { name: 'Kleine Plas', at: [6900, 5600], radius: 420, stretch: 1.4 },
  { name: 'Zwaanplas', at: [-7800, 6400], radius: 500, stretch: 1.8 },
];

const riverMiddle = smooth(
  river.map(([x, y]) => ({ x, y })),
  70,
);
const riverKnots = river.map(([x, y, width]) => ({ metres: nearestOn(riverMiddle, { x, y }).metres, width }));

function riverWidth(along: number): number {
  const next = riverKnots.findIndex((knot) => knot.metres >= along);
  if (next <= 0) return (next === 0 ? riverKnots[0]! : riverKnots.at(-1)!).width;
  const [a, b] = [riverKnots[next - 1]!, riverKnots[next]!];
  return a.width + ((b.width - a.width) * (along - a.metres)) / (b.metres - a.metres);
}

export function drawWaters(): Water[] {
  const channel = (kind: Water['kind'], { name, width, course }: Channel): Water => {
    const middle = smooth(toPoints(course), 40);
    return { name, kind, middle, area: straighten(band(middle, width), 0.3) };
  };
  return [
    { name: 'Linder', kind: 'river', middle: riverMiddle, area: straighten(band(riverMiddle, riverWidth), 0.6) },
    ...canals.map((canal) => channel('canal', canal)),
    ...harbours.map((harbour) => channel('harbour', harbour)),
    ...lakes.map(({ name, at, radius, stretch }): Water => {
      const [x, y] = at;
      const middle = [
        { x: x - radius, y },
        { x: x + radius, y },
      ];
      return { name, kind: 'lake', middle, area: roundShape(at, radius, stretch) };
    }),
  ];
}

/** The streets along the water. */
export function drawQuays(): Way[] {
  return [...drawRiverQuays(), ...canals.flatMap(drawCanalQuays), ...harbours.map(drawHarbourQuay)];
}

/** On both banks within the city, and on the right one as far as the last harbour. */
function drawRiverQuays(): Way[] {
  const metres = measure(riverMiddle);
  const alongOf = (x: number, y: number) => nearestOn(riverMiddle, { x, y }).metres;
  const from = alongOf(3600, 4900);
  const quay = (name: string, side: 1 | -1, to: number): Way => {
    const bank = offset(riverMiddle, (along) => side * (riverWidth(along) / 2 + 14));
    return { name, kind: 'road', points: bank.filter((_, i) => metres[i]! >= from && metres[i]! <= to) };
  };
  return [quay('Overlinderkade', 1, alongOf(-5700, -2550)), quay('Linderkade', -1, alongOf(-8800, -3350))];
}

function drawCanalQuays({ quay, width, course }: Channel): Way[] {
  const middle = smooth(toPoints(course), 40);
  const aside = width / 2 + 7;
  return [aside, -aside].map((metres) => ({
    name: quay,
    kind: width > 20 ? 'road' : 'street',
    points: offset(middle, metres),
  }));
}

/** Round the basin, from the river and back to it. */
function drawHarbourQuay({ quay, width, course }: Channel): Way {
  const middle = smooth(toPoints(course), 40);
  const [before, end] = middle.slice(-2) as [Point, Point];
  const share = 18 / Math.hypot(end.x - before.x, end.y - before.y);
  const beyond = { x: end.x + (end.x - before.x) * share, y: end.y + (end.y - before.y) * share };
  const longer = [...middle.slice(0, -1), beyond];
  const aside = width / 2 + 16;
  return { name: quay, kind: 'road', points: [...offset(longer, aside), ...offset(longer, -aside).reverse()] };
}

/** The way of a boat from bank to bank, and the landings where it calls. Each landing names its bank of the river. */
export function sailRiver(landings: readonly { near: Point; bank: 'left' | 'right' }[]): { way: Point[]; at: Point[] } {
  const metres = measure(riverMiddle);
  const spots = landings.map(({ near, bank }) => {
    const along = nearestOn(riverMiddle, near).metres;
    const { point, heading } = pointAlong(riverMiddle, along);
    const aside = (riverWidth(along) / 2 + 3) * (bank === 'left' ? 1 : -1);
    return { along, middle: point, at: { x: point.x - heading.y * aside, y: point.y + heading.x * aside } };
  });
  const way = spots.flatMap((spot, i) => {
    const next = spots[i + 1];
    if (!next || Math.abs(next.along - spot.along) < 150) return [spot.at];
    const [from, to] = [Math.min(spot.along, next.along), Math.max(spot.along, next.along)];
    const between = riverMiddle.filter((_, p) => metres[p]! > from + 60 && metres[p]! < to - 60);
    return [spot.at, ...(next.along > spot.along ? between : between.reverse())];
  });
  return { way, at: spots.map((spot) => spot.at) };
}

/** Tells land from water. */
export function createLandTest(waters: readonly Water[]): (point: Point) => boolean {
  const findWater = createWaterFinder(waters);
  return (point) => !findWater(point);
}

export function createWaterFinder(waters: readonly Water[]): (point: Point) => Water | undefined {
  return createAreaFinder(waters, ({ area }) => area);
}
