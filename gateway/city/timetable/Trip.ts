import type { Route } from '../network/line';
import { type ServiceDay, twoDigits } from './Calendar';

/** All trips of a route on one kind of day. No trip overtakes another. */
export interface RouteTable {
  tripCount: number;
  callCount: number;
  /** Minutes for which the vehicle stands at each stop. */
  dwell: number;
  /** Minutes of the service day, trip by trip; departures are `dwell` later. */
  arrivals: Int16Array;
}

/** One vehicle on its way from the first to the last stop of a route. Moments are milliseconds since the epoch. */
export class Trip {
  constructor(
    readonly route: Route,
    readonly day: ServiceDay,
    readonly index: number,
    private readonly table: RouteTable,
  ) {}

  /** Unique within its line and day. */
  get number(): string {
    return tripNumber(this.route, this.index);
  }

  get callCount(): number {
    return this.table.callCount;
  }

  get start(): number {
    return this.departsAt(0);
  }

  get end(): number {
    return this.arrivesAt(this.callCount - 1);
  }

  arrivesAt(call: number): number {
    return this.day.start + this.table.arrivals[this.index * this.callCount + call]! * 60_000;
  }

  departsAt(call: number): number {
    return this.arrivesAt(call) + this.table.dwell * 60_000;
  }
}

/** A train's number begins with the two digits of its line; outbound trips have odd numbers. */
function tripNumber({ line, direction }: Route, index: number): string {
  const order = 2 * index + (direction === 'Outbound' ? 1 : 2);
  return line.mode === 'Train' ? `${line.planningNumber}${twoDigits(order)}` : String(1000 + order);
}

export function readTripNumber(line: Route['line'], number: string): { route: Route; index: number } | undefined {
  const order = line.mode === 'Train' ? Number(number.slice(line.planningNumber.length)) : Number(number) - 1000;
  const direction = order % 2 === 1 ? 'Outbound' : 'Inbound';
  const route = line.routes.find((candidate) => candidate.direction === direction);
  const index = Math.floor((order - 1) / 2);
  return route && index >= 0 && tripNumber(route, index) === number ? { route, index } : undefined;
}
