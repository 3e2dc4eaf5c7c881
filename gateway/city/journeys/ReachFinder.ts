import type { TransportType } from '@/app/travel-information/transportType';
import type { City } from '../city';
import { type Coordinate, distanceInMetres } from '../geography/plane';
import type { Stop } from '../network/stop';
import type { Place } from '../places/place';
import { type Mile, minutesOf, onFoot } from './mile';
import type { Pickup, Pickups } from './Pickups';
import { never, type Reach } from './Raptor';
import { minutesBetween } from './walking';

export interface MileWishes {
  mode: TransportType;
  /** Kilometres an hour. */
  speed: number;
  maxMinutes: number;
  /** Whether the vehicle must be used, however near a stop is. */
  isStrict: boolean;
  /** Where the shared vehicle is taken, when the traveller has chosen it. */
  pickup?: Pickup;
}

export interface PlaceReach extends Reach {
  miles: ReadonlyMap<Stop, Mile>;
}

export const walkingSpeed = 4;
/** Nobody looks farther than this for a shared vehicle. */
const metresToPickup = 600;
/** Travellers leave their own vehicle when a stop is this near. */
const shortWalk = 5;

/** Finds the stops from which a journey can begin, or at which it can end. */
export class ReachFinder {
  constructor(
    private readonly city: City,
    private readonly pickups: Pickups,
  ) {}

  before(place: Place, wishes: MileWishes, farthest: number): PlaceReach {
    const pickup = wishes.pickup ?? this.pickups.nearest(place.coordinate, wishes.mode, metresToPickup);
    return this.collect(place, wishes, farthest, (stop) => this.firstMile(place, stop, wishes, pickup));
  }

  after(place: Place, wishes: MileWishes, farthest: number): PlaceReach {
    return this.collect(place, wishes, farthest, (stop) => this.lastMile(stop.coordinate, place, wishes));
  }

  lastMile(from: Coordinate, place: Place, { mode, speed, pickup: chosen }: MileWishes): Mile | undefined {
    if (mode === 'Walk') return onFoot(minutesBetween(from, place.coordinate, speed));
    if (isOwnVehicle(mode)) {
      return { mode, walk: 0, ride: minutesBetween(from, place.coordinate, speed), takesVehicle: true };
    }
    const pickup = chosen ?? this.pickups.nearest(from, mode, metresToPickup);
    return (
      pickup && {
        mode,
        walk: minutesBetween(from, pickup.coordinate, walkingSpeed),
        ride: minutesBetween(pickup.coordinate, place.coordinate, speed),
        pickup: pickup.id,
        takesVehicle: true,
      }
    );
  }

  private firstMile(place: Place, stop: Stop, { mode, speed }: MileWishes, pickup?: Pickup): Mile | undefined {
    if (mode === 'Walk') return onFoot(minutesBetween(place.coordinate, stop.coordinate, speed));
    if (isOwnVehicle(mode)) {
      return { mode, walk: 0, ride: minutesBetween(place.coordinate, stop.coordinate, speed), leavesVehicle: true };
    }
    return (
      pickup && {
        mode,
        walk: minutesBetween(place.coordinate, pickup.coordinate, walkingSpeed),
        ride: minutesBetween(pickup.coordinate, stop.coordinate, speed),
        pickup: pickup.id,
        takesVehicle: true,
        leavesVehicle: true,
      }
    );
  }

  private collect(
    place: Place,
    { mode, speed, maxMinutes, isStrict }: MileWishes,
    farthest: number,
    mileTo: (stop: Stop) => Mile | undefined,
  ): PlaceReach {
    const miles = new Map<Stop, Mile>();
    const stops: number[] = [];
    const minutes = new Int32Array(this.city.stops.length).fill(never);
    const metres = Math.min(farthest, (maxMinutes * speed * 1000) / 60);
    this.city.stops.forEach((stop, index) => {
      if (distanceInMetres(place.coordinate, stop.coordinate) > metres) return;
      const walk = minutesBetween(place.coordinate, stop.coordinate, mode === 'Walk' ? speed : walkingSpeed);
      const mile = !isStrict && walk <= shortWalk ? onFoot(walk) : mileTo(stop);
      if (!mile || Math.max(mile.walk, mile.ride) > maxMinutes) return;
      miles.set(stop, mile);
      stops.push(index);
      minutes[index] = minutesOf(mile);
    });
    return { stops, minutes, miles };
  }
}

function isOwnVehicle(mode: TransportType): boolean {
  return mode === 'PrivateBicycle' || mode === 'PrivateElectricBicycle' || mode === 'PrivateMoped';
}
