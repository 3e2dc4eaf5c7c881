import type { Line, Route } from '../network/line';
import type { Calendar, DayKind, ServiceDay } from './Calendar';
import { departuresOf } from './departures';
import { dwellOf, runningTimes, trafficAt } from './runningTimes';
import { type RouteTable, readTripNumber, Trip } from './Trip';

/** The trips of every date, by rules alone. */
export class Timetable {
  private readonly tables = new Map<Route, Partial<Record<DayKind, RouteTable>>>();

  constructor(readonly calendar: Calendar) {}

  tableOf(route: Route, kind: DayKind): RouteTable {
    let tables = this.tables.get(route);
    if (!tables) {
      tables = {};
      this.tables.set(route, tables);
    }
    tables[kind] ??= layTable(route, kind);
    return tables[kind];
  }

  trip(route: Route, day: ServiceDay, index: number): Trip | undefined {
    const table = this.tableOf(route, day.kind);
    return index < table.tripCount ? new Trip(route, day, index, table) : undefined;
  }

  /** By start time. */
  tripsOf(line: Line, day: ServiceDay): Trip[] {
    return line.routes.flatMap((route) => this.tripsOfRoute(route, day)).sort((a, b) => a.start - b.start);
  }

  tripsOfRoute(route: Route, day: ServiceDay): Trip[] {
    const table = this.tableOf(route, day.kind);
    return Array.from({ length: table.tripCount }, (_, index) => new Trip(route, day, index, table));
  }

  /** Those that are planned to leave a call of the route between two moments, the earliest first. */
  tripsLeaving(route: Route, call: number, from: number, until: number): Trip[] {
    const today = this.calendar.dayAt(from);
    return [-1, 0, 1].flatMap((shift) => {
      const day = this.calendar.shift(today, shift);
      const { arrivals, callCount, tripCount, dwell } = this.tableOf(route, day.kind);
      const trips: Trip[] = [];
      for (let index = 0; index < tripCount; index++) {
        const departure = day.start + (arrivals[index * callCount + call]! + dwell) * 60_000;
        if (departure >= from && departure <= until) trips.push(this.trip(route, day, index)!);
      }
      return trips;
    });
  }

  /** The trip of that number that runs at, or else nearest to, the moment. */
  findTrip(line: Line, number: string, moment: number): Trip | undefined {
    const found = readTripNumber(line, number);
    if (!found) return undefined;
    const today = this.calendar.dayAt(moment);
    const trips = [today, this.calendar.shift(today, -1), this.calendar.shift(today, 1)]
      .map((day) => this.trip(found.route, day, found.index))
      .filter((trip) => trip !== undefined);
    return trips.sort((a, b) => timeBetween(a, moment) - timeBetween(b, moment))[0];
  }
}

function timeBetween({ start, end }: Trip, moment: number): number {
  return Math.max(0, start - moment, moment - end);
}

function layTable(route: Route, kind: DayKind): RouteTable {
  const { mode } = route.line;
  const dwell = dwellOf(mode);
  const minutes = runningTimes(route);
  const starts = departuresOf(route.line, route.direction, kind);

  const arrivals = new Int16Array(starts.length * minutes.length);
  let entry = 0;
  for (const start of starts) {
    const traffic = trafficAt(start, mode, kind);
    for (const running of minutes) arrivals[entry++] = start - dwell + Math.round(running * traffic);
  }
  return { tripCount: starts.length, callCount: minutes.length, dwell, arrivals };
}
