import { type FoundRide, type Limits, mostRides, never, type Raptor, type Reach } from './Raptor';
import type { SearchDay } from './SearchDay';

/** A search between two places, in minutes of its `SearchDay`. Lists are by number of rides, from none on. */
export interface Search {
  /** `never` where there is no way. */
  earliestArrivals(departure: number): number[];
  /** `-never` where there is no way. */
  latestDepartures(arrival: number): number[];
  /** The rides of the best way that leaves then, in one list for each stage; none for a stage without a vehicle. */
  stagesAt(departure: number, rideCount: number): FoundRide[][];
}

export interface Raptors {
  forward: Raptor;
  mirrored: Raptor;
}

export interface MissingTrips {
  forward: ReadonlySet<number>;
  mirrored: ReadonlySet<number>;
}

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

  earliestArrivals(departure: number): number[] {
    const { raptors, day, limits, missing, from, to } = this;
    return raptors.forward.run(
      day.times.forward,
      limits,
      missing.forward,
      from,
      to,
      departure,
      this.plusDirect(departure),
    );
  }

  latestDepartures(arrival: number): number[] {
    const { raptors, day, limits, missing, from, to } = this;
    const { mirrored } = day.times;
    return raptors.mirrored
      .run(mirrored, limits, missing.mirrored, to, from, -arrival, this.plusDirect(-arrival))
      .map((minute) => -minute);
  }

  stagesAt(departure: number, rideCount: number): FoundRide[][] {
    this.earliestArrivals(departure);
    return [this.raptors.forward.ridesOf(rideCount)];
  }

  private plusDirect(minute: number): number {
    return this.direct === undefined ? never : minute + this.direct;
  }
}

/** Two searches one after the other, with a stay in between. */
export class ViaSearch implements Search {
  constructor(
    private readonly first: Search,
    private readonly second: Search,
    private readonly stay: number,
  ) {}

  earliestArrivals(departure: number): number[] {
    return this.combine(departure).map(({ arrival }) => arrival);
  }

  latestDepartures(arrival: number): number[] {
    const best = Array.from({ length: 2 * mostRides + 1 }, () => -never);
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

  stagesAt(departure: number, rideCount: number): FoundRide[][] {
    const { viaArrival, firstRides, secondRides } = this.combine(departure)[rideCount]!;
    return [
      ...this.first.stagesAt(departure, firstRides),
      ...this.second.stagesAt(viaArrival + this.stay, secondRides),
    ];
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
