import type { Journey } from '@/app/travel-information/journey';
import type {
  GetJourneysRequest,
  GetLastMileJourneyByIdRequest,
  JourneysResponse,
} from '@/app/travel-information/journeyPlanning';
import { TravelInformationFailure } from '@/app/travel-information/travelInformationError';
import type { City } from '../city';
import type { LiveDay } from '../live/LiveDay';
import type { Timetable } from '../timetable/Timetable';
import { Engine } from './Engine';
import { JourneyWriter } from './JourneyWriter';
import { minutesOf } from './mile';
import { Pickups } from './Pickups';
import { type Plan, type Ride, readPlan, writePlan } from './Plan';
import { Planning } from './Planning';
import { addWalk, makePage, type Page } from './page';
import { checkReach, readQuestion } from './question';
import { ReachFinder } from './ReachFinder';
import { layStretches } from './stretches';
import { validDateRange } from './validDateRange';
import { defaultSpeed } from './wishes';

/** How often another way is looked for when the last one found doesn't run either. */
const attempts = 3;

/** Plans journeys, and tells them as they stand at the moment `now`. */
export class JourneyPlanner {
  private readonly engine: Engine;
  private readonly pickups: Pickups;
  private readonly reachFinder: ReachFinder;
  private readonly writer: JourneyWriter;

  constructor(
    private readonly city: City,
    private readonly timetable: Timetable,
    live: LiveDay,
  ) {
    this.engine = new Engine(city, timetable);
    this.pickups = new Pickups(city);
    this.reachFinder = new ReachFinder(city, this.pickups);
    this.writer = new JourneyWriter(city, timetable.calendar, live, this.pickups);
  }

  getJourneys(request: GetJourneysRequest, now: number): JourneysResponse {
    const question = readQuestion(request, this.city, this.engine.routes, this.pickups);
    const moment = readMoment(request, now);
    const stretches = layStretches(question, this.reachFinder, this.city.walkingMap);
    checkReach(question, stretches, this.pickups);

    const planning = new Planning(this.engine, question, stretches, moment);
    const page = addWalk(makePage(request, planning, moment), question, request, moment);
    if (page.plans.length === 0) {
      throw new TravelInformationFailure(
        request.isVelunoOnly ? 'NoJourneysFoundVelunoOnly' : 'NoJourneysFound',
        'No journeys found',
      );
    }
    const range = validDateRange(now);
    const [first, last] = page.edges;
    return {
      ...this.tellPage(page, planning, now),
      earlierJourneysPossible: first > range.from,
      laterJourneysPossible: last < range.until,
      requestState: `${first}/${last}`,
    };
  }

  /** The journey of an id as it stands now. */
  getPlannedJourney(journeyId: string, now: number): Journey | undefined {
    const plan = readPlan(journeyId, this.city, this.timetable);
    return plan && this.writer.write(plan, now)?.journey;
  }

  /** The journey with its shared last mile begun at another pickup; nothing when that vehicle doesn't lead there. */
  replanLastMile(request: GetLastMileJourneyByIdRequest, now: number): Journey | undefined {
    const plan = readPlan(request.journeyId, this.city, this.timetable);
    const stage = plan?.stages.at(-1);
    const lastRide = stage?.rides.at(-1);
    const to = plan && this.city.places.find(plan.places.at(-1)!);
    if (!plan || !stage?.last || !lastRide || !to) return undefined;

    const { mode } = stage.last;
    const pickup = this.pickups.find(request.pickupLocation, mode);
    if (!pickup) return undefined;
    const stop = lastRide.trip.route.quays[lastRide.alight]!.stop;
    const wishes = { mode, speed: defaultSpeed(mode), maxMinutes: Infinity, isStrict: true, pickup };
    const last = {
      ...this.reachFinder.sharedLastMile(stop, to, wishes)!,
      leavesVehicle: request.includeVehicleDropOff,
    };
    // No street leads to the pickup, or on from there.
    if (!Number.isFinite(minutesOf(last))) return undefined;
    const arrival = lastRide.trip.arrivesAt(lastRide.alight) + minutesOf(last) * 60_000;
    return this.writer.write({ ...plan, arrival, stages: [...plan.stages.slice(0, -1), { ...stage, last }] }, now)
      ?.journey;
  }

  private tellPage({ plans, fitting, edges: [, last] }: Page, planning: Planning, now: number) {
    const known = new Set(plans.map(idOf));
    // What leaves after this page's last journey is told by the next page.
    const isNew = (plan: Plan) => plan.departure <= last && !known.has(idOf(plan));
    const running = new Map<Plan, Journey>();
    const journeys = plans.flatMap((plan) => {
      const { journey, brokenRide } = this.writer.write(plan, now)!;
      const alternative = brokenRide && this.findAlternative(plan, brokenRide, planning, isNew, now);
      if (alternative) known.add(idOf(alternative.plan));
      if (alternative || !brokenRide) running.set(plan, alternative?.journey ?? journey);
      return alternative ? [journey, alternative.journey] : [journey];
    });
    journeys.sort((a, b) => Date.parse(a.departureDatetime) - Date.parse(b.departureDatetime));
    const best = fitting.find((plan) => running.has(plan));
    return { journeys, selectedJourneyIndex: best && journeys.indexOf(running.get(best)!) };
  }

  private findAlternative(
    plan: Plan,
    brokenRide: Ride,
    planning: Planning,
    isNew: (plan: Plan) => boolean,
    now: number,
  ): { plan: Plan; journey: Journey } | undefined {
    let broken: Ride | undefined = brokenRide;
    let search = planning;
    for (let attempt = 0; broken && attempt < attempts; attempt++) {
      search = search.without(broken.trip);
      const other = search.from(plan.departure, 1)[0];
      if (!other || !isNew(other)) return undefined;
      const told = this.writer.write(other, now)!;
      if (!told.brokenRide) return { plan: other, journey: told.journey };
      broken = told.brokenRide;
    }
    return undefined;
  }
}

/** The same for a plan and for the alternative that goes the same way. */
function idOf(plan: Plan): string {
  return writePlan({ ...plan, isAlternative: false });
}

function readMoment({ datetime }: GetJourneysRequest, now: number): number {
  const moment = Date.parse(datetime);
  const { from, until } = validDateRange(now);
  if (!(moment >= from && moment <= until)) {
    throw new TravelInformationFailure('InvalidDatetime', 'The moment is too far in the past or future');
  }
  return moment;
}
