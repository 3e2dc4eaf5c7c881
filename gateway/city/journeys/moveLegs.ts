import type { JourneyLeg, SpecialLegAction } from '@/app/travel-information/journey';
import type { TransportType } from '@/app/travel-information/transportType';
import { areaOf } from './area';
import { type Mile, minutesToLeave, minutesToTake } from './mile';
import type { Pickups } from './Pickups';
import { endpoint, pickupWaypoint, type TextOf, type Timing, type Waypoint } from './waypoint';

interface Move {
  mode: TransportType;
  action: SpecialLegAction;
  to: Waypoint;
  minutes: number;
}

/** The legs of a way on foot or on a vehicle of one's own or a shared one. */
export function moveLegs(
  mile: Mile,
  from: Waypoint,
  to: Waypoint,
  start: Timing,
  isVia: boolean,
  pickups: Pickups,
  textOf: TextOf,
): JourneyLeg[] {
  const moves = movesOf(mile, from, to, pickups);
  let at = from;
  let begin = start;
  return moves.map((move, index) => {
    const end = later(begin, move.minutes);
    const leg = moveLeg(move, at, begin, end, isVia && index === 0, textOf);
    at = move.to;
    begin = end;
    return leg;
  });
}

export function later({ planned, expected }: Timing, minutes: number): Timing {
  return { planned: planned + minutes * 60_000, expected: expected + minutes * 60_000 };
}

function movesOf(mile: Mile, from: Waypoint, to: Waypoint, pickups: Pickups): Move[] {
  const { mode, walk, ride, takesVehicle, leavesVehicle } = mile;
  if (mode === 'Walk') return walk > 0 ? [{ mode, action: 'None', to, minutes: walk }] : [];

  const pickup = mile.pickup ? pickups.find(mile.pickup, mode) : undefined;
  const vehicleAt = pickup ? pickupWaypoint(pickup) : from;
  const moves: Move[] = [{ mode, action: 'None', to, minutes: ride }];
  if (takesVehicle) {
    const action = mile.pickup ? 'RentVehicle' : 'RetrieveVehicle';
    moves.unshift({ mode, action, to: vehicleAt, minutes: minutesToTake });
  }
  if (walk > 0) moves.unshift({ mode: 'Walk', action: 'None', to: vehicleAt, minutes: walk });
  if (leavesVehicle) {
    moves.push({ mode, action: mile.pickup ? 'ReturnVehicle' : 'ParkVehicle', to, minutes: minutesToLeave });
  }
  return moves;
}

function moveLeg(
  { mode, action, to, minutes }: Move,
  from: Waypoint,
  start: Timing,
  end: Timing,
  isVia: boolean,
  textOf: TextOf,
): JourneyLeg {
  const geography = action === 'None' ? [from.coordinate, to.coordinate] : [to.coordinate];
  const departure = endpoint(from, start, isVia, textOf);
  const arrival = endpoint(to, end, false, textOf);
  return {
    modalityModel: { transportType: mode },
    departure,
    arrival,
    departureDatetime: departure.datetime,
    arrivalDatetime: arrival.datetime,
    calls: [
      {
        location: locationOf(from),
        departureDatetime: departure.datetime,
        departureRealDatetime: departure.realDatetime,
      },
      { location: locationOf(to), arrivalDatetime: arrival.datetime, arrivalRealDatetime: arrival.realDatetime },
    ],
    route: { geography, area: areaOf(geography) },
    specialLegAction: action,
    durationInMinutes: minutes,
    isCancelled: false,
    isWheelchairAccessible: mode === 'Walk' ? 'Accessible' : 'NotAccessible',
  };
}

function locationOf({ id, displayName, coordinate }: Waypoint) {
  return { id, displayName, coordinate };
}
