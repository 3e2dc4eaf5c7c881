import type { Coordinate } from '@/app/travel-information/location';
import { calcApproxDistanceInMeters } from '@/design-system/map/geo/distance';

/** A straight piece of a route; its length is in metres. */
interface RouteSegment {
  start: Coordinate;
  end: Coordinate;
  length: number;
}

export interface RoutePart {
  segments: RouteSegment[];
  length: number;
}

export function convertRouteToSegments(route: readonly Coordinate[]): RouteSegment[] {
  return route.slice(1).map((end, index) => {
    const start = route[index]!;
    return { start, end, length: calcApproxDistanceInMeters(start, end) };
  });
}

/** Between the route's own points nearest to the two positions; empty when those lie in the wrong order. */
export function findRoutePart(route: readonly RouteSegment[], from: Coordinate, to: Coordinate): RoutePart {
  const first = indexOfLeast(route.map(({ start }) => calcApproxDistanceInMeters(start, from)));
  const last = indexOfLeast(route.map(({ end }) => calcApproxDistanceInMeters(end, to)));
  const segments = route.slice(first, last + 1);
  return { segments, length: segments.reduce((sum, { length }) => sum + length, 0) };
}

function indexOfLeast(values: number[]): number {
  return values.reduce((least, value, index) => (value < values[least]! ? index : least), 0);
}
