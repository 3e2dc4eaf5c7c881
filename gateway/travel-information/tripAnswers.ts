import type { TravelInformation } from '@/app/travel-information/travelInformation';
import { TravelInformationFailure } from '@/app/travel-information/travelInformationError';
import type { Moment, TimeTableCall, TimeTableJourney } from '@/app/travel-information/trip';
import { type Coordinate, distanceInMetres } from '../city/geography/plane';
import { crowdingAt } from '../city/live/crowding';
import type { LiveTrip } from '../city/live/LiveTrip';
import { findLine, type Line } from '../city/network/line';
import type { Desk } from './Desk';
import { writeDisruption } from './disruptionAnswers';
import { writeLine } from './lineAnswers';

type TripQuestions =
  'getJourneysByOwner' | 'getJourneyByNumber' | 'getTimeTableJourneyInTimeColumns' | 'getVehiclePosition';

/** Vehicles report where they are, and where they will be so many milliseconds later. */
const prediction = 45_000;
/** In metres. */
const longestStep = 80;

export function tripAnswers(desk: Desk): Pick<TravelInformation, TripQuestions> {
  const { city, timetable, live, textOf } = desk;

  function lineOf(owner: string, planningNumber: string): Line {
    const line = findLine(city.lines, owner, planningNumber);
    if (!line) throw new TravelInformationFailure('NotFound', `${owner} has no line ${planningNumber}`);
    return line;
  }

  function seeTrip(owner: string, planningNumber: string, number: string, moment: number): LiveTrip {
    const trip = timetable.findTrip(lineOf(owner, planningNumber), number, moment);
    if (!trip) throw new TravelInformationFailure('NotFound', `Line ${planningNumber} has no trip ${number}`);
    return live.see(trip, desk.now());
  }

  return {
    getJourneysByOwner({ dataOwnerCode, linePlanningNumber, datetime }) {
      const line = lineOf(dataOwnerCode, linePlanningNumber);
      const now = desk.now();
      const moment = read(datetime);
      const today = timetable.calendar.dayAt(moment);
      // With the first trips of tomorrow, so that there is a next one at any hour.
      const trips = [today, timetable.calendar.shift(today, 1)]
        .flatMap((day) => timetable.tripsOf(line, day))
        .filter(({ start }) => start <= moment + 24 * 60 * 60_000);
      return {
        line: writeLine(line),
        disruptions: live.disruptions
          .during(line, moment, moment, now)
          .map((each) => writeDisruption(each, 'nl', desk)),
        journeys: trips.map((trip) => ({
          journeyNumber: trip.number,
          direction: trip.route.direction,
          startDatetime: textOf(trip.start),
          status: statusOf(live.see(trip, now), now),
        })),
      };
    },

    getJourneyByNumber({ dataOwnerCode, linePlanningNumber, journeyNumber, datetime }) {
      const trip = seeTrip(dataOwnerCode, linePlanningNumber, journeyNumber, read(datetime));
      return { journeys: [writeTrip(trip, desk)] };
    },

    getTimeTableJourneyInTimeColumns({ dataOwnerCode, linePlanningNumber, direction, startDateTime }) {
      // A timetable names its direction the other way round than a line does; the ferry widget counts on that.
      const route = lineOf(dataOwnerCode, linePlanningNumber).routes.find((each) => each.direction !== direction);
      if (!route) throw new TravelInformationFailure('NotFound', `Line ${linePlanningNumber} doesn't run ${direction}`);
      const start = read(startDateTime);
      const trips = timetable.tripsLeaving(route, 0, start, start + 60 * 60_000);
      return {
        stops: route.quays.map(({ stop }, call) => ({
          clusterCode: stop.code,
          name: stop.name,
          departures: trips.map((trip) => textOf(trip.departsAt(call))),
        })),
      };
    },

    getVehiclePosition({ dataOwnerCode, linePlanningNumber, journeyNumber, operatingDate }) {
      const trip = seeTrip(dataOwnerCode, linePlanningNumber, journeyNumber, read(operatingDate));
      const now = desk.now();
      const coordinate = trip.positionAt(now);
      if (!coordinate) return {};
      const later = Math.min(now + prediction, trip.end);
      return {
        lastPosition: { coordinate, time: textOf(now) },
        futurePosition: { coordinate: trip.positionAt(later), time: textOf(later) },
      };
    },
  };
}

function writeTrip(live: LiveTrip, desk: Desk): TimeTableJourney {
  const { route, number, start } = live.trip;
  const now = desk.now();
  const coordinate = live.positionAt(now);
  return {
    journeyNumber: number,
    direction: route.direction,
    startDatetime: desk.textOf(start),
    status: statusOf(live, now),
    modality: { transportType: route.line.mode },
    geography: inShortSteps(route.shape),
    vehicle: coordinate && { coordinate },
    plannedDestination: route.destination,
    actualDestination: live.destination,
    calls: route.quays.map((_, call) => writeCall(live, call, now, desk)),
  };
}

/** The app moves a vehicle from point to point of its route, so those may not lie far apart. */
function inShortSteps(shape: Coordinate[]): Coordinate[] {
  return shape.flatMap((point, index) => {
    const next = shape[index + 1] ?? point;
    const steps = Math.ceil(distanceInMetres(point, next) / longestStep) || 1;
    return Array.from({ length: steps }, (_, step) => ({
      latitude: point.latitude + ((next.latitude - point.latitude) * step) / steps,
      longitude: point.longitude + ((next.longitude - point.longitude) * step) / steps,
    }));
  });
}

function writeCall(live: LiveTrip, call: number, now: number, { textOf }: Desk): TimeTableCall {
  const { trip } = live;
  const quay = live.quayAt(call);
  const real = (moment: number) => (live.isFollowed ? textOf(moment) : null);
  return {
    stop: {
      stopId: quay.code,
      name: quay.stop.name,
      coordinate: quay.stop.coordinate,
      clusterCode: quay.stop.code,
      quayCode: quay.code,
    },
    plannedArrivalDatetime: textOf(trip.arrivesAt(call)),
    actualArrivalDatetime: real(live.arrivesAt(call)),
    plannedDepartureDatetime: textOf(trip.departsAt(call)),
    actualDepartureDatetime: real(live.departsAt(call)),
    crowdingIndicator: crowdingAt(trip, call),
    callStatus: live.isCallCancelled(call) ? 'Cancelled' : live.departsAt(call) < now ? 'Passed' : 'Planned',
  };
}

function statusOf(live: LiveTrip, now: number): TimeTableJourney['status'] {
  if (live.isCancelled) return 'Cancelled';
  if (now < live.departsAt(0)) return 'Planned';
  return now > live.end ? 'Arrived' : 'Driving';
}

function read(moment: Moment): number {
  return new Date(String(moment)).getTime();
}
