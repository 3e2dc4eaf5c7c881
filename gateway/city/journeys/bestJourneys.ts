import { type FoundRide, never } from './Raptor';
import type { Search } from './Search';

/** Minutes of the search day. */
export interface FoundJourney {
  departure: number;
  arrival: number;
  stages: FoundRide[][];
}

/**
 * The best journeys that leave at or after a minute, by departure, in one list for each minute: each leaves later,
 * arrives earlier or changes less often than any other. The next of them is the latest that still arrives earliest.
 */
export function* journeysFrom(search: Search, minute: number): Generator<FoundJourney[]> {
  const latestFor = new Map<number, number[]>();
  let from = minute;
  for (;;) {
    const arrivals = search.earliestArrivals(from);
    const candidates = steps(arrivals).map((rides) => {
      const arrival = arrivals[rides]!;
      const latest = latestFor.get(arrival) ?? search.latestDepartures(arrival, from - 1);
      latestFor.set(arrival, latest);
      return { rides, arrival, departure: latest[rides]! };
    });
    if (candidates.length === 0) return;

    const departure = Math.min(...candidates.map((candidate) => candidate.departure));
    search.earliestArrivals(
      departure,
      arrivals.map((arrival) => arrival + 1),
    );
    yield candidates
      .filter((candidate) => candidate.departure === departure)
      .map(({ rides, arrival }) => ({ departure, arrival, stages: search.stagesWith(rides) }));
    from = departure + 1;
  }
}

/** The best journeys that leave before a minute, the latest first, none of them worse than one that leaves later. */
export function* journeysBefore(search: Search, minute: number): Generator<FoundJourney[]> {
  /** Nobody waits longer than this for a journey with fewer changes. */
  const longest = 240;
  let toBeat = search.earliestArrivals(minute).map((arrival) => Math.min(arrival, minute + longest));
  for (;;) {
    let departure = -never;
    for (const arrival of new Set(toBeat.slice(1))) {
      departure = Math.max(departure, search.latestDepartures(arrival - 1, departure)[toBeat.lastIndexOf(arrival)]!);
    }
    if (departure === -never) return;

    const arrivals = search.earliestArrivals(departure, toBeat);
    yield steps(arrivals)
      .filter((rides) => arrivals[rides]! < toBeat[rides]!)
      .map((rides) => ({ departure, arrival: arrivals[rides]!, stages: search.stagesWith(rides) }));
    toBeat = arrivals;
  }
}

/** The numbers of rides with which one arrives earlier than with fewer of them. */
function steps(arrivals: readonly number[]): number[] {
  return arrivals.flatMap((arrival, rides) => (rides > 0 && arrival < arrivals[rides - 1]! ? [rides] : []));
}
