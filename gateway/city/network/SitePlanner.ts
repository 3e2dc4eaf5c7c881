import { distance, type Point } from '../geography/plane';
import { boxOf } from '../geography/polygon';
import { measure, nearestOn } from '../geography/polyline';
import { districtAt } from '../ground/districts';
import { venues } from '../ground/venues';
import { isBarrier, type Way, type WayKind } from '../ground/way';
import type { StopSite } from './layNetwork';

/** A line calls at a stop that lies this close to its way. */
const reach = 75;
const betweenStops = 520;
const betweenInterchanges = 250;
const kindsByWeight: WayKind[] = ['avenue', 'road', 'street', 'path'];

/** Decides where trams and buses stop: where lines meet, and evenly between those places. */
export class SitePlanner {
  private readonly waysAt = new Map<Point, Way[]>();
  private readonly names: Set<string>;

  constructor(
    ways: readonly Way[],
    private readonly isDry: (point: Point) => boolean,
    readonly sites: StopSite[],
  ) {
    this.names = new Set(sites.map((site) => site.name));
    for (const way of ways) {
      if (isBarrier(way)) continue;
      for (const point of way.points) {
        const here = this.waysAt.get(point);
        if (here) here.push(way);
        else this.waysAt.set(point, [way]);
      }
    }
  }

  placeAlong(routes: readonly Point[][]) {
    for (const point of meetingPoints(routes)) {
      if (!this.isTaken(point, betweenInterchanges)) this.place(point);
    }
    for (const route of routes) this.fill(route);
  }

  /** The stops along a way, in travel order, with their distance along it. */
  callsAlong(way: readonly Point[]): { site: StopSite; metres: number }[] {
    const { west, east, south, north } = boxOf(way);
    return this.sites
      .filter(({ at: { x, y } }) => x > west - reach && x < east + reach && y > south - reach && y < north + reach)
      .map((site) => ({ site, ...nearestOn(way, site.at) }))
      .filter(({ offset }) => offset <= reach)
      .map(({ site, metres }) => ({ site, metres }))
      .sort((a, b) => a.metres - b.metres);
  }

  /** Tells the street in which a way runs at some distance along it. */
  namerOf(way: readonly Point[]): (metres: number) => string | undefined {
    const distances = measure(way);
    return (metres) => {
      const next = Math.max(
        1,
        distances.findIndex((far) => far >= metres),
      );
      const [before, after] = [way[next - 1]!, way[next]!].map((point) => this.waysAt.get(point) ?? []);
      return before!.find((street) => after!.includes(street))?.name;
    };
  }

  private fill(route: readonly Point[]) {
    const metres = measure(route);
    const total = metres.at(-1)!;
    const placeNear = (target: number, slack: number) => {
      const candidates = route
        .map((point, i) => ({ point, gap: Math.abs(metres[i]! - target) }))
        .filter(({ point, gap }) => gap <= slack && !this.isTaken(point, betweenStops / 2))
        .sort((a, b) => a.gap - b.gap);
      for (const { point } of candidates) if (this.place(point)) return;
    };
    const calls = this.callsAlong(route).map((call) => call.metres);
    if (!calls.some((call) => call < betweenStops / 2)) placeNear(0, betweenStops / 2);
    if (!calls.some((call) => call > total - betweenStops / 2)) placeNear(total, betweenStops / 2);

    const stops = [0, ...this.callsAlong(route).map((call) => call.metres), total];
    for (let i = 1; i < stops.length; i++) {
      const gap = stops[i]! - stops[i - 1]!;
      const pieces = Math.round(gap / betweenStops);
      for (let piece = 1; piece < pieces; piece++) placeNear(stops[i - 1]! + (gap * piece) / pieces, betweenStops / 3);
    }
  }

  private isTaken(point: Point, metres: number): boolean {
    return this.sites.some((site) => distance(site.at, point) < metres);
  }

  /** Makes a stop at a crossing and names it; false where there is no crossing or no name left. */
  private place(point: Point): boolean {
    const ways = (this.waysAt.get(point) ?? []).toSorted(
      (a, b) => kindsByWeight.indexOf(a.kind) - kindsByWeight.indexOf(b.kind),
    );
    const district = districtAt(point);
    if (ways.length < 2 || !district || !this.isDry(point)) return false;

    const venue = venues.find(({ name, at }) => distance(at, point) < 150 && !this.names.has(name));
    const names = ways.slice(1).map((way) => way.name);
    const name = venue?.name ?? names.find((other) => !this.names.has(other) && other !== ways[0]!.name);
    if (!name) return false;
    this.names.add(name);
    this.sites.push({ name, place: district.town, at: point });
    return true;
  }
}

/** Where lines come together or part, the busiest first. */
function meetingPoints(routes: readonly Point[][]): Point[] {
  const around = new Map<Point, Set<Point>>();
  for (const route of routes) {
    route.forEach((point, i) => {
      const near = around.get(point) ?? new Set();
      for (const other of [route[i - 1], route[i + 1]]) if (other) near.add(other);
      around.set(point, near);
    });
  }
  return [...around]
    .filter(([, near]) => near.size > 2)
    .sort(([, a], [, b]) => b.size - a.size)
    .map(([point]) => point);
}
