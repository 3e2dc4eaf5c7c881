import type { Journey, JourneyLeg } from '@/app/travel-information/journey';
import type { City } from '../city';
import type { LiveDay } from '../live/LiveDay';
import type { FootPath } from '../network/footPath';
import type { Stop } from '../network/stop';
import type { Calendar } from '../timetable/Calendar';
import { changeTimeAlong, changeTimeAt, walkingTime } from './changing';
import { faresOf } from './fares';
import { MoveWriter } from './MoveWriter';
import { minutesOf, onFoot } from './mile';
import type { Pickups } from './Pickups';
import { type Plan, type Ride, type Stage, writePlan } from './Plan';
import { arrivalTiming, departureTiming, isRideCancelled, type LiveRide, mostCrowded, rideLeg } from './rideLeg';
import { later, placeWaypoint, realDatetime, stopWaypoint, type TextOf, type Timing, type Waypoint } from './waypoint';

interface ToldJourney {
  journey: Journey;
  /** The first ride that can't be made: its trip doesn't run, or the one before arrives too late for it. */
  brokenRide?: Ride;
}

/** What a traveller in a hurry gains on a planned change. */
const minutesToSpare = 2;

/** Tells a plan as the traveller reads it, with what is known of its trips at the moment. */
export class JourneyWriter {
  private readonly textOf: TextOf;
  private readonly moves: MoveWriter;

  constructor(
    private readonly city: City,
    calendar: Calendar,
    private readonly live: LiveDay,
    pickups: Pickups,
  ) {
    this.textOf = (moment) => calendar.toText(moment);
    this.moves = new MoveWriter(city.walkingMap, pickups, this.textOf);
  }

  /** Nothing when the city doesn't know the plan's places. */
  write(plan: Plan, now: number): ToldJourney | undefined {
    const places = plan.places.map((id) => this.city.places.find(id));
    if (!places.every((place) => place !== undefined)) return undefined;
    const waypoints = places.map(placeWaypoint);
    const ridesOf = plan.stages.map((stage) => this.liveRides(stage, now));

    const legs: JourneyLeg[] = [];
    let time: Timing = { planned: plan.departure, expected: plan.departure };
    let start: Timing | undefined;
    plan.stages.forEach((stage, index) => {
      const begin = startOf(stage, ridesOf[index]!) ?? time;
      const [from, to] = [waypoints[index]!, waypoints[index + 1]!];
      const written = this.writeStage(stage, ridesOf[index]!, from, to, begin, index > 0);
      legs.push(...written.legs);
      time = written.end;
      start ??= begin;
    });

    const isBroken = ridesOf.flatMap((rides) =>
      rides.map((ride, index) => isRideCancelled(ride) || this.isMissed(rides[index - 1], ride)),
    );
    const brokenRide = plan.stages.flatMap((stage) => stage.rides)[isBroken.indexOf(true)];
    return { journey: this.summarise(plan, legs, start!, time, brokenRide !== undefined), brokenRide };
  }

  private liveRides({ rides }: Stage, now: number): LiveRide[] {
    return rides.map(({ trip, board, alight }) => ({
      live: this.live.see(trip, now),
      board,
      alight,
      disruptions: this.live.disruptions.during(trip.route.line, trip.departsAt(board), trip.arrivesAt(alight), now),
    }));
  }

  private writeStage(
    { first, last }: Stage,
    rides: readonly LiveRide[],
    from: Waypoint,
    to: Waypoint,
    begin: Timing,
    isVia: boolean,
  ): { legs: JourneyLeg[]; end: Timing } {
    const boardsAt = rides[0] ? stopWaypoint(boardStop(rides[0])) : to;
    const legs = this.moves.write(first, from, boardsAt, begin, isVia);
    let end = later(begin, minutesOf(first));
    rides.forEach((ride, index) => {
      const previous = rides[index - 1];
      if (previous && alightStop(previous) !== boardStop(ride)) legs.push(...this.change(previous, ride, end));
      legs.push(rideLeg(ride, isVia && legs.length === 0, this.textOf));
      end = arrivalTiming(ride.live, ride.alight);
    });
    const lastRide = rides.at(-1);
    if (lastRide && last) {
      legs.push(...this.moves.write(last, stopWaypoint(alightStop(lastRide)), to, end));
      end = later(end, minutesOf(last));
    }
    return { legs, end };
  }

  private change(previous: LiveRide, next: LiveRide, start: Timing): JourneyLeg[] {
    const [from, to] = [alightStop(previous), boardStop(next)];
    const walk = onFoot(walkingTime(this.pathBetween(from, to)));
    return this.moves.write(walk, stopWaypoint(from), stopWaypoint(to), start);
  }

  private isMissed(previous: LiveRide | undefined, next: LiveRide): boolean {
    if (!previous) return false;
    const [from, to] = [alightStop(previous), boardStop(next)];
    const planned = from === to ? changeTimeAt(from) : changeTimeAlong(this.pathBetween(from, to));
    const hurried = planned - minutesToSpare;
    return previous.live.arrivesAt(previous.alight) + hurried * 60_000 > next.live.departsAt(next.board);
  }

  private pathBetween(from: Stop, to: Stop): FootPath {
    return this.city.footPaths.find((path) => path.from === from && path.to === to)!;
  }

  private summarise(plan: Plan, legs: JourneyLeg[], start: Timing, end: Timing, isCancelledJourney: boolean): Journey {
    const rides = plan.stages.flatMap((stage) => stage.rides);
    return {
      journeyId: writePlan(plan),
      legs: legs.map((leg, index) => ({ id: String(index + 1), ...leg })),
      departureDatetime: this.textOf(start.planned),
      arrivalDatetime: this.textOf(end.planned),
      departureRealDatetime: realDatetime(start, this.textOf),
      arrivalRealDateTime: realDatetime(end, this.textOf),
      durationInMinutes: Math.round((end.planned - start.planned) / 60_000),
      numberOfChanges: rides.length === 0 ? null : rides.length - 1,
      crowdingIndicator: mostCrowded(legs.map((leg) => leg.crowdingIndicator ?? 'Unknown')),
      isCancelledJourney,
      isChangedJourney: plan.isAlternative,
      wheelchairAccessibility: legs.every((leg) => leg.isWheelchairAccessible === 'Accessible')
        ? 'Accessible'
        : 'NotAccessible',
      fareInfo: faresOf(rides),
    };
  }
}

/** Who begins with a ride leaves in time for it, and later when it is late. */
function startOf({ first }: Stage, [ride]: readonly LiveRide[]): Timing | undefined {
  return ride && later(departureTiming(ride.live, ride.board), -minutesOf(first));
}

function boardStop({ live, board }: LiveRide): Stop {
  return live.trip.route.quays[board]!.stop;
}

function alightStop({ live, alight }: LiveRide): Stop {
  return live.trip.route.quays[alight]!.stop;
}
