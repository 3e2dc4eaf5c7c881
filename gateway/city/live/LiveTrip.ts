import type { Coordinate } from '../geography/plane';
import type { Quay } from '../network/stop';
import type { Trip } from '../timetable/Trip';
import { RouteWay } from './RouteWay';

interface TripNews {
  isCancelled: boolean;
  /** The first and the last call that the vehicle serves; those outside are cancelled. */
  servedCalls: [first: number, last: number];
  /** Seconds late at each call; absent while the vehicle is not yet followed. */
  delays?: number[];
  /** Calls that have moved to another quay. */
  movedTo: ReadonlyMap<number, Quay>;
}

/** A trip as it runs today, seen at one moment. Moments are milliseconds since the epoch. */
export class LiveTrip {
  constructor(
    readonly trip: Trip,
    private readonly news: TripNews,
  ) {}

  get isCancelled(): boolean {
    return this.news.isCancelled;
  }

  get isFollowed(): boolean {
    return this.news.delays !== undefined;
  }

  isCallCancelled(call: number): boolean {
    const [first, last] = this.news.servedCalls;
    return this.isCancelled || call < first || call > last;
  }

  /** The expected moment while the vehicle is followed, the planned one otherwise. */
  arrivesAt(call: number): number {
    return this.trip.arrivesAt(call) + this.delayAt(call);
  }

  departsAt(call: number): number {
    return this.trip.departsAt(call) + this.delayAt(call);
  }

  /** When it arrives at the last stop that it serves. */
  get end(): number {
    return this.arrivesAt(this.news.servedCalls[1]);
  }

  quayAt(call: number): Quay {
    return this.news.movedTo.get(call) ?? this.trip.route.quays[call]!;
  }

  /** Name of the last stop that it still serves. */
  get destination(): string {
    const { route } = this.trip;
    const [, last] = this.news.servedCalls;
    return last < this.trip.callCount - 1 ? route.quays[last]!.stop.name : route.destination;
  }

  /** Where the vehicle is at a moment; nowhere before it sets out and after its last stop. */
  positionAt(moment: number): Coordinate | undefined {
    const [first, last] = this.news.servedCalls;
    if (!this.isFollowed || this.isCancelled) return undefined;
    if (moment < this.departsAt(first) || moment > this.arrivesAt(last)) return undefined;

    let next = first + 1;
    while (next < last && this.arrivesAt(next) < moment) next++;
    const { distances } = this.trip.route;
    const [left, arrives] = [this.departsAt(next - 1), this.arrivesAt(next)];
    const share = Math.min(1, Math.max(0, (moment - left) / (arrives - left || 1)));
    const metres = distances[next - 1]! + (distances[next]! - distances[next - 1]!) * share;
    return RouteWay.of(this.trip.route).coordinateAt(metres);
  }

  private delayAt(call: number): number {
    return (this.news.delays?.[call] ?? 0) * 1000;
  }
}
