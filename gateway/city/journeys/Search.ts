import { type FoundRide, type Limits, mostRides, never, type Raptor, type Reach } from './Raptor';
import type { SearchDay } from './SearchDay';

/**
 * A search between two places, in minutes of its `SearchDay`. Lists are by number of rides, from none on. Only what
 * beats `toBeat` is looked for; the answers repeat the moments that nothing beats.
 */
export interface Search {
  earliestArrivals(departure: number, toBeat?: readonly number[]): number[];
  latestDepartures(arrival: number, toBeat?: number): number[];
  /** The rides behind the latest answer of `earliestArrivals`, in one list for each stage; some stages have none. */
  stagesWith(rideCount: number): FoundRide[][];
}

export interface Raptors {
  forward: Raptor;
  mirrored: Raptor;
}

interface MissingTrips {
  forward: ReadonlySet<number>;
  mirrored: ReadonlySet<number>;
}

const anyTime: readonly number[] = Array.from({ length: mostRides + 1 }, () => never);

export class StageSearch implements Search {
  constructor(
    private readonly raptors: Raptors,
    private readonly day: SearchDay,
    private readonly limits: Limits,
    private readonly missing: MissingTrips,
    private readonly from: Reach,
    private readonly to: Reach,
    /** Minutes that the way takes without public transport, where that is allowed. */
    private readonly direct?: number,
  ) {}

  earliestArrivals(departure: number, toBeat = anyTime): number[] {
    const { day, limits, missing, from, to } = this;
    const bounds = this.withDirect(departure, toBeat);
    return this.raptors.forward.run(day.times.forward, limits, missing.forward, from, to, departure, bounds);
  }

  latestDepartures(arrival: number, toBeat = -never): number[] {
    const { day, limits, missing, from, to } = this;
    const bounds = this.withDirect(
      -arrival,
      anyTime.map(() => -toBeat),
    );
    return this.raptors.mirrored
      .run(day.times.mirrored, limits, missing.mirrored, to, from, -arrival, bounds)
      .map((minute) => -minute);
  }

  stagesWith(rideCount: number): FoundRide[][] {
    return [this.raptors.forward.ridesOf(rideCount)];
  }

  private withDirect(minute: number, toBeat: readonly number[]): readonly number[] {
    return this.direct === undefined ? toBeat : [minute + this.direct, ...toBeat.slice(1)];
  }
}

/** Two searches one after the other, with a stay in between. */
export class ViaSearch implements Search {
  private departure = 0;
  private combinations: Combination[] = [];

  constructor(
    private readonly first: Search,
    private readonly second: Search,
    private readonly stay: number,
  ) {}

  earliestArrivals(departure: number, toBeat: readonly number[] = []): number[] {
    this.departure = departure;
    this.combinations = this.combine(departure);
    return this.combinations.map(({ arrival }, rides) => Math.min(arrival, toBeat[rides] ?? never));
  }

  latestDepartures(arrival: number, toBeat = -never): number[] {
    const best = Array.from({ length: 2 * mostRides + 1 }, () => toBeat);
    const toVia = this.second.latestDepartures(arrival);
    toVia.forEach((latest, secondRides) => {
      if (latest === -never || latest === toVia[secondRides - 1]) return;
      this.first.latestDepartures(latest - this.stay).forEach((departure, firstRides) => {
        const rides = firstRides + secondRides;
        best[rides] = Math.max(best[rides]!, departure);
      });
    });
    for (let rides = 1; rides < best.length; rides++) best[rides] = Math.max(best[rides]!, best[rides - 1]!);
    return best;
  }

  stagesWith(rideCount: number): FoundRide[][] {
    const { viaArrival, firstRides, secondRides } = this.combinations[rideCount]!;
    // Both stages share their labels, so each is searched again before its rides are read.
    this.first.earliestArrivals(this.departure);
    const toVia = this.first.stagesWith(firstRides);
    this.second.earliestArrivals(viaArrival + this.stay);
    return [...toVia, ...this.second.stagesWith(secondRides)];
  }

  private combine(departure: number): Combination[] {
    const best: Combination[] = Array.from({ length: 2 * mostRides + 1 }, () => nowhere);
    const atVia = this.first.earliestArrivals(departure);
    atVia.forEach((viaArrival, firstRides) => {
      if (viaArrival >= never || viaArrival === atVia[firstRides - 1]) return;
      this.second.earliestArrivals(viaArrival + this.stay).forEach((arrival, secondRides) => {
        const rides = firstRides + secondRides;
        if (arrival < best[rides]!.arrival) best[rides] = { arrival, viaArrival, firstRides, secondRides };
      });
    });
    for (let rides = 1; rides < best.length; rides++) {
      if (best[rides - 1]!.arrival <= best[rides]!.arrival) best[rides] = best[rides - 1]!;
    }
    return best;
  }
}

interface Combination {
  arrival: number;
  viaArrival: number;
  firstRides: number;
  secondRides: number;
}

const nowhere: Combination = { arrival: never, viaArrival: never, firstRides: 0, secondRides: 0 };
