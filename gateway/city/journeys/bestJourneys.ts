import { type FoundRide, never } from './Raptor';
import type { Search } from './Search';

/** Minutes of the search day. */
export interface FoundJourney {
  departure: number;
  arrival: number;
  stages: FoundRide[][];
}

/**
 * The best journeys that leave at or after a minute, by departure: each leaves later, arrives earlier or changes less
 * often than any other. The latest departure for each earliest arrival is the next one of them.
 */
export function* journeysFrom(search: Search, minute: number): Generator<FoundJourney> {
  const latestFor = new Map<number, number[]>();
  let from = minute;
  for (;;) {
    const arrivals = search.earliestArrivals(from);
    const candidates = steps(arrivals).map((rides) => {
      const arrival = arrivals[rides]!;
      let latest = latestFor.get(arrival);
      if (!latest) {
        latest = search.latestDepartures(arrival);
        latestFor.set(arrival, latest);
      }
      return { rides, arrival, departure: latest[rides]! };
    });
    if (candidates.length === 0) return;

    const departure = Math.min(...candidates.map((candidate) => candidate.departure));
    for (const { rides, arrival } of candidates.filter((candidate) => candidate.departure === departure)) {
      yield { departure, arrival, stages: search.stagesAt(departure, rides) };
    }
    from = departure + 1;
  }
}

/** The best journeys that leave before a minute, the latest first, none of them worse than one that leaves later. */
export function* journeysBefore(search: Search, minute: number): Generator<FoundJourney> {
  /** Nobody waits longer than this for a journey with fewer changes. */
  const longest = 240;
  let toBeat = search.earliestArrivals(minute).map((arrival) => Math.min(arrival, minute + longest));
  for (;;) {
    const latest = new Map([...new Set(toBeat)].map((arrival) => [arrival, search.latestDepartures(arrival - 1)]));
    const departure = Math.max(
      ...toBeat.map((arrival, rides) => (rides === 0 ? -never : latest.get(arrival)![rides]!)),
    );
    if (departure === -never) return;

    const arrivals = search.earliestArrivals(departure);
    for (const rides of steps(arrivals).filter((count) => arrivals[count]! < toBeat[count]!)) {
      yield { departure, arrival: arrivals[rides]!, stages: search.stagesAt(departure, rides) };
    }
    toBeat = arrivals.map((arrival, rides) => Math.min(arrival, toBeat[rides]!));
  }
}

/** The numbers of rides with which one arrives earlier than with fewer of them. */
function steps(arrivals: readonly number[]): number[] {
  return arrivals.flatMap((arrival, rides) => (rides > 0 && arrival < arrivals[rides - 1]! ? [rides] : []));
}
