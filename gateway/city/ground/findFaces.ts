import type { Point } from '../geography/plane';
import { signedArea } from '../geography/polygon';
import type { Edge, Face, Way } from './way';

interface Link {
  to: Point;
  edge: Edge;
  angle: number;
  isUsed: boolean;
}

/** The straight pieces of the ways, in their order, and every piece of ground that they enclose. */
export function findFaces(ways: readonly Way[]): { edges: Edge[]; faces: Face[] } {
  const edges = ways.flatMap((way) =>
    way.points.slice(1).map((to, i): Edge => ({ way, from: way.points[i]!, to, junctions: [] })),
  );
  const links = linkPoints(edges);
  dropLooseEnds(links);
  for (const around of links.values()) around.sort((a, b) => a.angle - b.angle);

  const faces: Face[] = [];
  for (const [start, around] of links) {
    for (const first of around) {
      if (first.isUsed) continue;
      const face = walkAround(start, first, links);
      if (signedArea(face.corners) > 0) faces.push(face);
    }
  }
  return { edges, faces };
}

function linkPoints(edges: readonly Edge[]): Map<Point, Link[]> {
  const links = new Map<Point, Link[]>();
  function link(from: Point, to: Point, edge: Edge) {
    const around = links.get(from) ?? [];
    if (from === to || around.some((other) => other.to === to)) return;
    around.push({ to, edge, angle: Math.atan2(to.y - from.y, to.x - from.x), isUsed: false });
    links.set(from, around);
  }
  for (const edge of edges) {
    link(edge.from, edge.to, edge);
    link(edge.to, edge.from, edge);
  }
  return links;
}

function dropLooseEnds(links: Map<Point, Link[]>) {
  const loose = [...links].filter(([, around]) => around.length === 1).map(([point]) => point);
  for (let point = loose.pop(); point; point = loose.pop()) {
    const only = links.get(point)?.[0];
    links.delete(point);
    if (!only) continue;
    const rest = links.get(only.to)!.filter((link) => link.to !== point);
    links.set(only.to, rest);
    if (rest.length === 1) loose.push(only.to);
    if (rest.length === 0) links.delete(only.to);
  }
}

/** Keeps the ground on the left: at every point it takes the sharpest turn to the left. */
function walkAround(start: Point, first: Link, links: Map<Point, Link[]>): Face {
  const face: Face = { corners: [], sides: [] };
  let from = start;
  let link = first;
  do {
    link.isUsed = true;
    face.corners.push(from);
    face.sides.push(link.edge);
    const around = links.get(link.to)!;
    const back = around.findIndex((other) => other.to === from);
    from = link.to;
    link = around[(back + around.length - 1) % around.length]!;
  } while (!link.isUsed);
  return face;
}
