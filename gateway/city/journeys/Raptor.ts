import type { RouteGraph } from './RouteGraph';
import type { TripTimes } from './TripTimes';

export const never = 1 << 29;
export const mostRides = 6;

/** Minutes between a place and each stop; `never` where the stop is out of reach. */
export interface Reach {
  stops: number[];
  minutes: Int32Array;
}

export interface Limits {
  /** 1 for routes and stops that may not be used. */
  closedRoutes: Uint8Array;
  closedStops: Uint8Array;
  /** Minutes added to each change. */
  extraChangeTime: number;
  /** Minutes; longer walks between two stops are left out. */
  longestChange: number;
}

export interface FoundRide {
  route: number;
  trip: number;
  board: number;
  alight: number;
}

/**
 * Round-based public transit routing: round k finds, for every stop, the earliest arrival with k rides, by riding once
 * along each route that serves a stop improved in the round before.
 */
export class Raptor {
  private readonly stopCount: number;
  private readonly routeCount: number;

  // By round and stop: arrival by vehicle, and the ride that it came with.
  private readonly arrival: Int32Array;
  private readonly rideRoute: Int32Array;
  private readonly rideTrip: Int32Array;
  private readonly rideBoard: Int32Array;
  private readonly rideAlight: Int32Array;
  // By round and stop: the moment from which a next vehicle can be boarded, and where one changed from.
  private readonly ready: Int32Array;
  private readonly changedFrom: Int32Array;

  // Over all rounds so far.
  private readonly bestArrival: Int32Array;
  private readonly bestReady: Int32Array;

  private readonly boardable: StopList;
  private readonly reached: StopList;
  private readonly firstCallToRide: Int32Array;
  private readonly routesToRide: number[] = [];

  private atTarget = never;
  private readonly lastStop = new Int32Array(mostRides + 1);

  constructor(private readonly graph: RouteGraph) {
    this.stopCount = graph.stopCount;
    this.routeCount = graph.firstCall.length - 1;
    const labels = () => new Int32Array((mostRides + 1) * this.stopCount);
    this.arrival = labels();
    this.rideRoute = labels();
    this.rideTrip = labels();
    this.rideBoard = labels();
    this.rideAlight = labels();
    this.ready = labels();
    this.changedFrom = labels();
    this.bestArrival = new Int32Array(this.stopCount);
    this.bestReady = new Int32Array(this.stopCount);
    this.boardable = new StopList(this.stopCount);
    this.reached = new StopList(this.stopCount);
    this.firstCallToRide = new Int32Array(this.routeCount).fill(-1);
  }

  /**
   * The earliest arrivals at the target with at most 0, 1, 2, … rides, for who leaves the source at that minute. Only
   * arrivals earlier than those `toBeat` are looked for; the answer repeats the ones that nothing beats.
   */
  run(
    times: TripTimes,
    limits: Limits,
    missingTrips: ReadonlySet<number>,
    source: Reach,
    target: Reach,
    at: number,
    toBeat: readonly number[],
  ): number[] {
    this.arrival.fill(never);
    this.ready.fill(never);
    this.bestArrival.fill(never);
    this.bestReady.fill(never);
    this.boardable.clear();
    this.atTarget = toBeat[0]!;

    for (const stop of source.stops) {
      if (!limits.closedStops[stop]) this.makeReady(0, stop, at + source.minutes[stop]!, -1);
    }

    const arrivals = [this.atTarget];
    for (let round = 1; round <= mostRides; round++) {
      this.lastStop[round] = -1;
      this.atTarget = Math.min(this.atTarget, toBeat[round]!);
      this.reached.clear();
      this.chooseRoutes(limits);
      for (const route of this.routesToRide) this.ride(route, round, times, limits, missingTrips, target);
      arrivals.push(this.atTarget);
      if (round < mostRides) this.change(round, limits);
    }
    return arrivals;
  }

  /** The rides behind the arrival that the latest run found with exactly that many of them. */
  ridesOf(rideCount: number): FoundRide[] {
    const rides: FoundRide[] = [];
    let stop = this.lastStop[rideCount]!;
    for (let round = rideCount; round > 0; round--) {
      const label = round * this.stopCount + stop;
      const route = this.rideRoute[label]!;
      const board = this.rideBoard[label]!;
      rides.unshift({ route, trip: this.rideTrip[label]!, board, alight: this.rideAlight[label]! });
      const boardStop = this.graph.callStop[this.graph.firstCall[route]! + board]!;
      stop = this.changedFrom[(round - 1) * this.stopCount + boardStop]!;
    }
    return rides;
  }

  private makeReady(round: number, stop: number, at: number, from: number) {
    if (at >= this.bestReady[stop]! || at >= this.atTarget) return;
    this.bestReady[stop] = at;
    this.ready[round * this.stopCount + stop] = at;
    this.changedFrom[round * this.stopCount + stop] = from;
    this.boardable.add(stop);
  }

  private chooseRoutes({ closedRoutes }: Limits) {
    const { firstServing, servingRoute, servingCall } = this.graph;
    for (const route of this.routesToRide) this.firstCallToRide[route] = -1;
    this.routesToRide.length = 0;
    for (let i = 0; i < this.boardable.count; i++) {
      const stop = this.boardable.stops[i]!;
      for (let entry = firstServing[stop]!; entry < firstServing[stop + 1]!; entry++) {
        const route = servingRoute[entry]!;
        if (closedRoutes[route]) continue;
        const call = servingCall[entry]!;
        const known = this.firstCallToRide[route]!;
        if (known < 0) this.routesToRide.push(route);
        if (known < 0 || call < known) this.firstCallToRide[route] = call;
      }
    }
    this.boardable.clear();
  }

  private ride(
    route: number,
    round: number,
    times: TripTimes,
    { closedStops }: Limits,
    missingTrips: ReadonlySet<number>,
    target: Reach,
  ) {
    const { firstCall, callStop } = this.graph;
    const { arrivals } = times;
    const first = firstCall[route]!;
    const callCount = firstCall[route + 1]! - first;
    const start = times.firstEntry[route]!;
    const dwell = times.dwell[route]!;
    const before = (round - 1) * this.stopCount;
    const now = round * this.stopCount;

    let trip = -1;
    let board = -1;
    for (let call = this.firstCallToRide[route]!; call < callCount; call++) {
      const stop = callStop[first + call]!;
      let here = never;
      if (trip >= 0) {
        here = arrivals[start + trip * callCount + call]!;
        if (here < this.bestArrival[stop]! && here < this.atTarget && !closedStops[stop]) {
          const label = now + stop;
          this.bestArrival[stop] = here;
          this.arrival[label] = here;
          this.rideRoute[label] = route;
          this.rideTrip[label] = trip;
          this.rideBoard[label] = board;
          this.rideAlight[label] = call;
          this.reached.add(stop);
          const end = here + target.minutes[stop]!;
          if (end < this.atTarget) {
            this.atTarget = end;
            this.lastStop[round] = stop;
          }
        }
      }
      const ready = this.ready[before + stop]!;
      if (ready < never && ready <= here + dwell) {
        const earliest = this.firstTrip(route, call, ready, callCount, times, missingTrips);
        if (earliest >= 0 && (trip < 0 || earliest < trip)) {
          trip = earliest;
          board = call;
        }
      }
    }
  }

  /** The first trip that leaves the call at or after the minute, or -1. */
  private firstTrip(
    route: number,
    call: number,
    minute: number,
    callCount: number,
    { arrivals, firstEntry, tripCount, dwell }: TripTimes,
    missingTrips: ReadonlySet<number>,
  ): number {
    const start = firstEntry[route]! + call;
    const arrival = minute - dwell[route]!;
    let low = 0;
    let high = tripCount[route]!;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (arrivals[start + middle * callCount]! < arrival) low = middle + 1;
      else high = middle;
    }
    while (missingTrips.size > 0 && missingTrips.has(tripKey(route, low))) low++;
    return low < tripCount[route]! ? low : -1;
  }

  private change(round: number, { closedStops, extraChangeTime, longestChange }: Limits) {
    const { firstChange, changeStop, changeMinutes } = this.graph;
    for (let i = 0; i < this.reached.count; i++) {
      const stop = this.reached.stops[i]!;
      const arrival = this.arrival[round * this.stopCount + stop]!;
      const own = firstChange[stop]!;
      for (let entry = own; entry < firstChange[stop + 1]!; entry++) {
        const minutes = changeMinutes[entry]!;
        const to = changeStop[entry]!;
        if (closedStops[to] || (minutes > longestChange && entry !== own)) continue;
        this.makeReady(round, to, arrival + minutes + extraChangeTime, stop);
      }
    }
  }
}

/** One number for a trip of the search, for sets of trips that don't run. */
export function tripKey(route: number, trip: number): number {
  return route * 4096 + trip;
}

/** A list of stops that takes each stop once. */
class StopList {
  readonly stops: Int32Array;
  count = 0;
  private readonly has: Uint8Array;

  constructor(stopCount: number) {
    this.stops = new Int32Array(stopCount);
    this.has = new Uint8Array(stopCount);
  }

  add(stop: number) {
    if (this.has[stop]) return;
    this.has[stop] = 1;
    this.stops[this.count++] = stop;
  }

  clear() {
    for (let i = 0; i < this.count; i++) this.has[this.stops[i]!] = 0;
    this.count = 0;
  }
}
