import { distanceInMetres } from '../geography/plane';
import type { Trip } from '../timetable/Trip';
import { type FoundJourney, journeysBefore, journeysFrom } from './bestJourneys';
import type { Engine } from './Engine';
import { onFoot } from './mile';
import type { Plan, Stage } from './Plan';
import type { Question } from './question';
import { never } from './Raptor';
import { type Search, StageSearch, ViaSearch } from './Search';
import type { SearchDay } from './SearchDay';
import type { Stretch } from './stretches';

/** Minutes between arriving at the via and going on. */
const stayAtVia = 2;
/** How many departures are looked at in vain before the search gives up. */
const patience = 25;

/** One question with its days of trips: gives plans by departure. Moments are milliseconds since the epoch. */
export class Planning {
  private readonly day: SearchDay;
  private readonly search: Search;

  constructor(
    private readonly engine: Engine,
    private readonly question: Question,
    private readonly stretches: readonly Stretch[],
    private readonly moment: number,
    private readonly missing: readonly Trip[] = [],
  ) {
    this.day = engine.dayAt(moment);
    this.search = this.makeSearch();
  }

  /** The same question without these trips. */
  without(...trips: Trip[]): Planning {
    return new Planning(this.engine, this.question, this.stretches, this.moment, [...this.missing, ...trips]);
  }

  /** Those that leave at or after the moment, the earliest first. */
  from(moment: number, count: number): Plan[] {
    return this.take(journeysFrom(this.search, this.day.toMinute(moment + 59_999)), count);
  }

  /** Those that leave before the moment, the earliest first. */
  before(moment: number, count: number): Plan[] {
    const plans = this.take(journeysBefore(this.search, this.day.toMinute(moment + 59_999)), count);
    return plans.sort((a, b) => a.departure - b.departure);
  }

  /** When one must leave to arrive in time. */
  latestDeparture(arrival: number): number | undefined {
    const latest = Math.max(...this.search.latestDepartures(this.day.toMinute(arrival)).slice(1));
    return latest > -never / 2 ? this.day.toMoment(latest) : undefined;
  }

  /** All journeys of a departure stay together, so that no page leaves one out. */
  private take(journeys: Iterable<FoundJourney[]>, count: number): Plan[] {
    const plans: Plan[] = [];
    let inVain = 0;
    for (const found of journeys) {
      const sensible = found.filter((journey) => this.isSensible(journey));
      plans.push(...sensible.map((journey) => this.toPlan(journey)));
      inVain = sensible.length > 0 ? 0 : inVain + 1;
      if (plans.length >= count || inVain > patience) break;
    }
    return plans;
  }

  /** Nobody rides where walking is as quick, or leaves in the evening to wait for the first tram of the morning. */
  private isSensible({ departure, arrival }: FoundJourney): boolean {
    const { from, to, via, walk = Infinity } = this.question;
    const metres = via
      ? distanceInMetres(from.coordinate, via.coordinate) + distanceInMetres(via.coordinate, to.coordinate)
      : distanceInMetres(from.coordinate, to.coordinate);
    return arrival - departure < Math.min(walk, (via ? 120 : 60) + metres / 120);
  }

  private makeSearch(): Search {
    const keys = this.missing.map((trip) => this.day.keysOf(trip));
    const missing = {
      forward: new Set(keys.map(({ forward }) => forward)),
      mirrored: new Set(keys.map(({ mirrored }) => mirrored)),
    };
    const { limits } = this.question;
    return this.stretches
      .map(({ from, to, direct }): Search => {
        return new StageSearch(this.engine.raptors, this.day, limits, missing, from, to, direct);
      })
      .reduce((first, second) => new ViaSearch(first, second, stayAtVia));
  }

  private toPlan({ departure, arrival, stages }: FoundJourney): Plan {
    const { from, via, to } = this.question;
    return {
      places: [from, via, to].flatMap((place) => (place ? [place.id] : [])),
      departure: this.day.toMoment(departure),
      arrival: this.day.toMoment(arrival),
      isAlternative: this.missing.length > 0,
      stages: stages.map((rides, index) => this.toStage(rides, this.stretches[index]!)),
    };
  }

  private toStage(found: FoundJourney['stages'][number], stretch: Stretch): Stage {
    const rides = found.map(({ route, trip, board, alight }) => ({
      trip: this.day.tripOf(route, trip),
      board,
      alight,
    }));
    const [first, last] = [rides[0], rides.at(-1)];
    if (!first || !last) return { first: onFoot(stretch.direct!), rides };
    return {
      first: stretch.from.miles.get(first.trip.route.quays[first.board]!.stop)!,
      rides,
      last: stretch.to.miles.get(last.trip.route.quays[last.alight]!.stop)!,
    };
  }
}
