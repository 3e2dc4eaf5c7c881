import type { City } from '../city';
import { findLine } from '../network/line';
import type { Timetable } from '../timetable/Timetable';
import { readTripNumber, type Trip } from '../timetable/Trip';
import type { Mile } from './mile';

export interface Ride {
  trip: Trip;
  /** Calls of the trip. */
  board: number;
  alight: number;
}

/** The way from one place of the journey to the next: all of it in `first` when nothing is ridden. */
export interface Stage {
  first: Mile;
  rides: Ride[];
  last?: Mile;
}

/** All that is needed to tell a journey again at any later moment. */
export interface Plan {
  /** Ids of the places: origin, perhaps a via, destination. */
  places: string[];
  /** Milliseconds since the epoch. */
  departure: number;
  arrival: number;
  stages: Stage[];
  /** Whether it stands in for a journey that no longer runs. */
  isAlternative: boolean;
}

type WrittenMile = [mode: Mile['mode'], walk: number, ride: number, pickup: string | 0, takes: 0 | 1, leaves: 0 | 1];
type WrittenRide = [owner: string, line: string, trip: string, date: string, board: number, alight: number];
type WrittenStage = [first: WrittenMile, rides: WrittenRide[], last: WrittenMile | 0];
type WrittenPlan = [places: string[], departure: number, arrival: number, isAlternative: 0 | 1, stages: WrittenStage[]];

/** The journey's id: the plan itself, so that any gateway can read it at any time. */
export function writePlan({ places, departure, arrival, isAlternative, stages }: Plan): string {
  const written: WrittenPlan = [
    places,
    departure / 60_000,
    arrival / 60_000,
    isAlternative ? 1 : 0,
    stages.map(({ first, rides, last }) => [writeMile(first), rides.map(writeRide), last ? writeMile(last) : 0]),
  ];
  return Buffer.from(JSON.stringify(written)).toString('base64url');
}

/** Nothing when the text is no journey's id, or names a trip that the timetable doesn't have. */
export function readPlan(id: string, city: City, timetable: Timetable): Plan | undefined {
  try {
    const [places, departure, arrival, isAlternative, stages] = JSON.parse(
      Buffer.from(id, 'base64url').toString(),
    ) as WrittenPlan;
    return {
      places,
      departure: departure * 60_000,
      arrival: arrival * 60_000,
      isAlternative: isAlternative === 1,
      stages: stages.map(([first, rides, last]) => ({
        first: readMile(first),
        rides: rides.map((ride) => readRide(ride, city, timetable)),
        last: last ? readMile(last) : undefined,
      })),
    };
  } catch {
    return undefined;
  }
}

function writeMile({ mode, walk, ride, pickup, takesVehicle, leavesVehicle }: Mile): WrittenMile {
  return [mode, walk, ride, pickup ?? 0, takesVehicle ? 1 : 0, leavesVehicle ? 1 : 0];
}

function readMile([mode, walk, ride, pickup, takes, leaves]: WrittenMile): Mile {
  return { mode, walk, ride, pickup: pickup || undefined, takesVehicle: takes === 1, leavesVehicle: leaves === 1 };
}

function writeRide({ trip, board, alight }: Ride): WrittenRide {
  const { operator, planningNumber } = trip.route.line;
  return [operator.code, planningNumber, trip.number, trip.day.date, board, alight];
}

function readRide([owner, planningNumber, number, date, board, alight]: WrittenRide, city: City, timetable: Timetable) {
  const line = findLine(city.lines, owner, planningNumber)!;
  const { route, index } = readTripNumber(line, number)!;
  const trip = timetable.trip(route, timetable.calendar.dayOf(date), index)!;
  if (!(board >= 0 && board < alight && alight < trip.callCount && trip.start > 0)) throw new Error('No such ride');
  return { trip, board, alight };
}
