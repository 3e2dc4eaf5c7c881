import type { LegDisruption } from '@/app/travel-information/disruption';
import type { JourneyLeg, LegCall, Occupancy } from '@/app/travel-information/journey';
import { crowdingAt } from '../live/crowding';
import type { Disruption } from '../live/Disruptions';
import type { LiveTrip } from '../live/LiveTrip';
import { RouteWay } from '../live/RouteWay';
import { veluno } from '../network/operators';
import { areaOf } from './area';
import { endpoint, realDatetime, stopWaypoint, type TextOf, type Timing } from './waypoint';

/** A ride with today's news of its trip. */
export interface LiveRide {
  live: LiveTrip;
  board: number;
  alight: number;
  disruptions: Disruption[];
}

const crowdingInOrder: Occupancy[] = ['Unknown', 'Empty', 'Calm', 'Average', 'Crowded', 'Full'];

export function rideLeg(ride: LiveRide, isVia: boolean, textOf: TextOf): JourneyLeg {
  const { live, board, alight, disruptions } = ride;
  const { route } = live.trip;
  const { line, quays } = route;
  const [boardStop, alightStop] = [quays[board]!.stop, quays[alight]!.stop];
  const start = departureTiming(live, board);
  const end = arrivalTiming(live, alight);
  const geography = RouteWay.of(route).between(board, alight);
  const isAccessible = [boardStop, alightStop].every((stop) => stop.isWheelchairAccessible === 'Accessible');

  return {
    modalityModel: { transportType: line.mode, name: line.productFormula },
    departure: { ...endpoint(stopWaypoint(boardStop), start, isVia, textOf), ...platforms(live, board) },
    arrival: { ...endpoint(stopWaypoint(alightStop), end, false, textOf), ...platforms(live, alight) },
    departureDatetime: textOf(start.planned),
    arrivalDatetime: textOf(end.planned),
    calls: quays.slice(board, alight + 1).map((_, index) => writeCall(live, board + index, textOf)),
    route: { geography, area: areaOf(geography) },
    specialLegAction: 'None',
    durationInMinutes: Math.round((end.planned - start.planned) / 60_000),
    numberOfStopovers: alight - board - 1,
    operatorName: line.operator.name,
    destination: live.destination,
    linePublicName: line.number,
    isCancelled: isRideCancelled(ride),
    crowdingIndicator: mostCrowded(quays.slice(board, alight).map((_, index) => crowdingAt(live.trip, board + index))),
    isWheelchairAccessible: isAccessible ? 'Accessible' : 'NotAccessible',
    disruptions: disruptions.map(legDisruption),
  };
}

/** Of an incident that costs no trips, other operators tell only that it is there. */
function legDisruption({ key, lines, cancelled, texts }: Disruption): LegDisruption {
  const isUntold = cancelled === 0 && lines.every(({ operator }) => operator !== veluno);
  return { key, texts: isUntold ? {} : { nl: texts.nl.description, en: texts.en.description } };
}

export function isRideCancelled({ live, board, alight }: LiveRide): boolean {
  return live.isCallCancelled(board) || live.isCallCancelled(alight);
}

export function departureTiming(live: LiveTrip, call: number): Timing {
  return { planned: live.trip.departsAt(call), expected: live.departsAt(call) };
}

export function arrivalTiming(live: LiveTrip, call: number): Timing {
  return { planned: live.trip.arrivesAt(call), expected: live.arrivesAt(call) };
}

export function mostCrowded(crowding: readonly Occupancy[]): Occupancy {
  return crowdingInOrder[Math.max(0, ...crowding.map((each) => crowdingInOrder.indexOf(each)))]!;
}

function writeCall(live: LiveTrip, call: number, textOf: TextOf): LegCall {
  const [arrival, departure] = [arrivalTiming(live, call), departureTiming(live, call)];
  const { stop } = live.trip.route.quays[call]!;
  return {
    location: { id: stop.code, displayName: stop.name, coordinate: stop.coordinate },
    platform: live.quayAt(call).platform,
    arrivalDatetime: textOf(arrival.planned),
    arrivalRealDatetime: realDatetime(arrival, textOf),
    departureDatetime: textOf(departure.planned),
    departureRealDatetime: realDatetime(departure, textOf),
  };
}

function platforms(live: LiveTrip, call: number) {
  const [planned, today] = [live.trip.route.quays[call]!.platform, live.quayAt(call).platform];
  return { platform: planned, platformChange: today === planned ? undefined : today };
}
