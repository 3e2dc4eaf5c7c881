import type { Point } from '../city/geography/plane';
import { contains, inset, signedArea, simplify } from '../city/geography/polygon';
import type { Style } from '../city/ground/districts';
import type { Block } from '../city/ground/layGround';
import { marginBeside } from '../city/ground/way';

/** A corner with the distance that buildings keep from the side that begins there. */
interface Plot extends Point {
  margin: number;
}

const houseDepth = 9.5;
const frontGarden: Record<Style, number> = { oldTown: 0, terraces: 0, garden: 5, modern: 9, harbour: 10, village: 7 };

/** The outlines of the buildings on a block; one inside another is a courtyard. */
export function buildBlock(block: Block): Point[][] {
  const { style } = block.district;
  const ground = groundOf(block, frontGarden[style]);
  if (!ground || signedArea(ground) < 60) return [];
  if (style === 'oldTown' || style === 'terraces') return buildAround(ground);
  if (style === 'modern') return buildSlabs(ground);
  if (style === 'harbour') return [ground];
  return buildRows(ground, style === 'village' ? 34 : 85);
}

/** The block without its pavements and front gardens; small corners are cut off where they leave no room. */
function groundOf({ corners, sides }: Block, garden: number): Point[] | undefined {
  const plot = corners.map(({ x, y }, i): Plot => ({ x, y, margin: marginBeside[sides[i]!.way.kind] + garden }));
  for (const tolerance of [2, 6, 14]) {
    const simple = simplify(plot, tolerance);
    const ground = inset(
      simple,
      simple.map(({ margin }) => margin),
    );
    if (ground) return ground;
  }
  return undefined;
}

/** Houses wall to wall around a courtyard. */
function buildAround(ground: Point[]): Point[][] {
  const courtyard = inset(
    ground,
    ground.map(() => 12),
  );
  return courtyard && signedArea(courtyard) > 220 ? [ground, courtyard] : [ground];
}

/** Terraces of houses along the two longest streets, with their gardens between them. */
function buildRows(ground: readonly Point[], longest: number): Point[][] {
  const rows: Point[][] = [];
  const sides = sidesOf(ground).sort((a, b) => b.length - a.length);
  for (const { a, dx, dy, length } of sides.slice(0, 2)) {
    if (length < 20) continue;
    const count = Math.ceil(length / longest);
    const step = length / count;
    for (let i = 0; i < count; i++) rows.push(bar(a, dx, dy, i * step + 3, (i + 1) * step - 3));
  }
  return rows.filter((row) => row.slice(2).every((corner) => contains(ground, corner)));
}

/** Blocks of flats that stand apart, square to the longest side. */
function buildSlabs(ground: readonly Point[]): Point[][] {
  const longest = sidesOf(ground).reduce((best, side) => (side.length > best.length ? side : best));
  const { a, dx, dy, length } = longest;
  const depth = signedArea(ground) / length;
  const count = Math.max(1, Math.floor(length / 52));
  const slabs: Point[][] = [];
  for (let i = 0; i < count; i++) {
    const middle = ((i + 0.5) * length) / count;
    const corner = (along: number, inwards: number) => ({
      x: a.x + dx * along - dy * inwards,
      y: a.y + dy * along + dx * inwards,
    });
    slabs.push([
      corner(middle - 7, depth * 0.1),
      corner(middle + 7, depth * 0.1),
      corner(middle + 7, depth * 0.85),
      corner(middle - 7, depth * 0.85),
    ]);
  }
  return slabs.filter((slab) => slab.every((corner) => contains(ground, corner)));
}

function sidesOf(ground: readonly Point[]) {
  return ground.map((a, i) => {
    const b = ground[(i + 1) % ground.length]!;
    const length = Math.hypot(b.x - a.x, b.y - a.y) || 1;
    return { a, length, dx: (b.x - a.x) / length, dy: (b.y - a.y) / length };
  });
}

function bar(a: Point, dx: number, dy: number, from: number, to: number): Point[] {
  const corner = (along: number, inwards: number) => ({
    x: a.x + dx * along - dy * inwards,
    y: a.y + dy * along + dx * inwards,
  });
  return [corner(from, 0), corner(to, 0), corner(to, houseDepth), corner(from, houseDepth)];
}
