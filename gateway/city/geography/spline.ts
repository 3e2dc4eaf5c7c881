import { distance, type Point } from './plane';

/** A smooth line through the given points, with a point about every `step` metres. */
export function smooth(points: readonly Point[], step = 60): Point[] {
  const isClosed = points.length > 3 && distance(points[0]!, points.at(-1)!) < 1;
  const line: Point[] = [];
  for (let i = 0; i < points.length - 1; i++) {
    const a = points[i]!;
    const b = points[i + 1]!;
    const before = points[i - 1] ?? (isClosed ? points.at(-2)! : mirror(b, a));
    const after = points[i + 2] ?? (isClosed ? points[1]! : mirror(a, b));
    const pieces = Math.max(1, Math.round(distance(a, b) / step));
    for (let piece = 0; piece < pieces; piece++) line.push(between(before, a, b, after, piece / pieces));
  }
  line.push(isClosed ? line[0]! : { ...points.at(-1)! });
  return line;
}

function mirror(point: Point, centre: Point): Point {
  return { x: 2 * centre.x - point.x, y: 2 * centre.y - point.y };
}

/** Catmull-Rom with centripetal knots: no loops or overshoot where the given points lie unevenly. */
function between(p0: Point, p1: Point, p2: Point, p3: Point, share: number): Point {
  const t0 = 0;
  const t1 = t0 + Math.sqrt(distance(p0, p1)) + 1e-6;
  const t2 = t1 + Math.sqrt(distance(p1, p2)) + 1e-6;
  const t3 = t2 + Math.sqrt(distance(p2, p3)) + 1e-6;
  const t = t1 + (t2 - t1) * share;
  const a1 = mix(p0, p1, t0, t1, t);
  const a2 = mix(p1, p2, t1, t2, t);
  const a3 = mix(p2, p3, t2, t3, t);
  return mix(mix(a1, a2, t0, t2, t), mix(a2, a3, t1, t3, t), t1, t2, t);
}

function mix(a: Point, b: Point, from: number, to: number, t: number): Point {
  const share = (t - from) / (to - from);
  return { x: a.x + (b.x - a.x) * share, y: a.y + (b.y - a.y) * share };
}

/** The line moved sideways, to the left of its direction for positive metres. */
export function offset(line: readonly Point[], metres: number | ((along: number) => number)): Point[] {
  let along = 0;
  return line.map((point, i) => {
    const before = line[Math.max(0, i - 1)]!;
    const after = line[Math.min(line.length - 1, i + 1)]!;
    const length = distance(before, after) || 1;
    if (i > 0) along += distance(before, point);
    const aside = typeof metres === 'number' ? metres : metres(along);
    return {
      x: point.x - ((after.y - before.y) / length) * aside,
      y: point.y + ((after.x - before.x) / length) * aside,
    };
  });
}

/** The area that a line of some width covers. */
export function band(line: readonly Point[], width: number | ((along: number) => number)): Point[] {
  const half = typeof width === 'number' ? width / 2 : (along: number) => width(along) / 2;
  const otherHalf = typeof half === 'number' ? -half : (along: number) => -half(along);
  return [...offset(line, half), ...offset(line, otherHalf).reverse()];
}
