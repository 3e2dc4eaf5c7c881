import type { Line, Route } from '../network/line';
import type { Calendar, DayKind, ServiceDay } from './Calendar';
import { departuresOf } from './departures';
import { dwellOf, runningTimes, trafficAt } from './runningTimes';
import { type RouteTable, readTripNumber, Trip } from './Trip';

const justEnded = 60 * 60_000;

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

  /** The trip of that number that runs at the moment or has only just ended, or else the one that is still to come. */
  findTrip(line: Line, number: string, moment: number): Trip | undefined {
    const found = readTripNumber(line, number);
    if (!found) return undefined;
    const today = this.calendar.dayAt(moment);
    const trips = [-1, 0, 1]
      .map((shift) => this.trip(found.route, this.calendar.shift(today, shift), found.index))
      .filter((trip) => trip !== undefined);
    return trips.find(({ end }) => end + justEnded >= moment) ?? trips.at(-1);
  }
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
