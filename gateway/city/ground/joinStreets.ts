import { direction, type Point } from '../geography/plane';
import type { Edge } from './way';

interface End {
  street: Edge;
  at: Point;
}

/** How far from straight on a street may turn at a crossing and still be the same street, as a cosine. */
const straightOn = 0.93;

/** Pieces that go straight on across a crossing form one street. Gives each street as its pieces in order. */
export function joinStreets(pieces: readonly Edge[]): Edge[][] {
  const endsAt = new Map<Point, End[]>();
  for (const street of pieces) {
    for (const at of [street.from, street.to]) {
      const ends = endsAt.get(at) ?? [];
      ends.push({ street, at });
      endsAt.set(at, ends);
    }
  }

  const isTaken = new Set<Edge>();
  return pieces.flatMap((piece) => {
    if (isTaken.has(piece)) return [];
    isTaken.add(piece);
    const onwards = follow(piece, piece.to, endsAt, isTaken);
    const backwards = follow(piece, piece.from, endsAt, isTaken);
    return [[...backwards.reverse().map(turnRound), piece, ...onwards]];
  });
}

function follow(start: Edge, from: Point, endsAt: Map<Point, End[]>, isTaken: Set<Edge>): Edge[] {
  const found: Edge[] = [];
  let last = start;
  let at = from;
  for (;;) {
    const arrival = direction(otherEnd(last, at), at);
    const next = endsAt.get(at)!.find(({ street }) => {
      if (isTaken.has(street) || street.way.kind !== start.way.kind) return false;
      const departure = direction(at, otherEnd(street, at));
      return arrival.x * departure.x + arrival.y * departure.y > straightOn;
    })?.street;
    if (!next) return found;
    isTaken.add(next);
    found.push(next.from === at ? next : turnRound(next));
    at = otherEnd(next, at);
    last = next;
  }
}

function otherEnd(edge: Edge, end: Point): Point {
  return edge.from === end ? edge.to : edge.from;
}

function turnRound(edge: Edge): Edge {
  return { ...edge, from: edge.to, to: edge.from };
}
