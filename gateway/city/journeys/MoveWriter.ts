import type { JourneyLeg, SpecialLegAction } from '@/app/travel-information/journey';
import type { TransportType } from '@/app/travel-information/transportType';
import type { WalkingMap } from '../walking/WalkingMap';
import { areaOf } from './area';
import { type Mile, minutesToLeave, minutesToTake } from './mile';
import type { Pickups } from './Pickups';
import { endpoint, later, pickupWaypoint, type TextOf, type Timing, type Waypoint } from './waypoint';

interface Move {
  mode: TransportType;
  action: SpecialLegAction;
  to: Waypoint;
  minutes: number;
}

/** Tells a way on foot, or on a vehicle of one's own or a shared one, in legs. */
export class MoveWriter {
  constructor(
    private readonly walkingMap: WalkingMap,
    private readonly pickups: Pickups,
    private readonly textOf: TextOf,
  ) {}

  write(mile: Mile, from: Waypoint, to: Waypoint, start: Timing, isVia = false): JourneyLeg[] {
    let at = from;
    let begin = start;
    return this.movesOf(mile, from, to).map((move, index) => {
      const end = later(begin, move.minutes);
      const leg = this.writeLeg(move, at, begin, end, isVia && index === 0);
      at = move.to;
      begin = end;
      return leg;
    });
  }

  private movesOf({ mode, walk, ride, pickup: id, takesVehicle, leavesVehicle }: Mile, from: Waypoint, to: Waypoint) {
    if (mode === 'Walk') return walk > 0 ? [{ mode, action: 'None', to, minutes: walk } satisfies Move] : [];

    const pickup = id ? this.pickups.find(id, mode) : undefined;
    const vehicleAt = pickup ? pickupWaypoint(pickup) : from;
    const moves: Move[] = [{ mode, action: 'None', to, minutes: ride }];
    if (takesVehicle) {
      moves.unshift({ mode, action: id ? 'RentVehicle' : 'RetrieveVehicle', to: vehicleAt, minutes: minutesToTake });
    }
    if (walk > 0) moves.unshift({ mode: 'Walk', action: 'None', to: vehicleAt, minutes: walk });
    if (leavesVehicle) moves.push({ mode, action: id ? 'ReturnVehicle' : 'ParkVehicle', to, minutes: minutesToLeave });
    return moves;
  }

  private writeLeg({ mode, action, to, minutes }: Move, from: Waypoint, start: Timing, end: Timing, isVia: boolean) {
    const isMovement = action === 'None';
    const geography = isMovement ? this.walkingMap.path(from.coordinate, to.coordinate) : [to.coordinate];
    const departure = endpoint(from, start, isVia, this.textOf);
    const arrival = endpoint(to, end, false, this.textOf);
    const leg: JourneyLeg = {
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
    return leg;
  }
}

function locationOf({ id, displayName, coordinate }: Waypoint) {
  return { id, displayName, coordinate };
}
