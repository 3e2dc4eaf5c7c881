import type { TransportType } from '@/app/travel-information/transportType';
import type { City } from '../city';
import type { Coordinate } from '../geography/plane';
import type { Stop } from '../network/stop';
import type { Place } from '../places/place';
import { type Mile, metresIn, minutesFor, minutesOf, onFoot } from './mile';
import { isShared, type Pickup, type Pickups } from './Pickups';
import { never, type Reach } from './Raptor';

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
const metresToPickup = 1000;
/** Travellers leave their own vehicle when a stop is this near. */
const shortWalk = 5;

/** Finds the stops from which a journey can begin, or at which it can end. */
export class ReachFinder {
  constructor(
    private readonly city: City,
    private readonly pickups: Pickups,
  ) {}

  before(place: Place, wishes: MileWishes, farthest: number): PlaceReach {
    const { mode, speed } = wishes;
    if (!isShared(mode)) {
      return this.collect(place, wishes, farthest, (_, metres) => plainMile(mode, minutesFor(metres, speed), true));
    }
    const pickup = wishes.pickup ?? this.pickups.nearest(place.coordinate, mode, metresToPickup);
    if (!pickup) return this.collect(place, wishes, farthest, () => undefined);
    const walk = this.minutesBetween(place.coordinate, pickup.coordinate, walkingSpeed);
    const ways = this.city.walkingMap.around(pickup.coordinate, farthest);
    return this.collect(place, wishes, farthest, (stop) => ({
      mode,
      walk,
      ride: minutesFor(ways.metresTo(stop.coordinate), speed),
      pickup: pickup.id,
      takesVehicle: true,
      leavesVehicle: true,
    }));
  }

  after(place: Place, wishes: MileWishes, farthest: number): PlaceReach {
    const { mode, speed } = wishes;
    return this.collect(place, wishes, farthest, (stop, metres) =>
      isShared(mode) ? this.sharedLastMile(stop, place, wishes) : plainMile(mode, minutesFor(metres, speed), false),
    );
  }

  sharedLastMile(stop: Stop, place: Place, { mode, speed, pickup: chosen }: MileWishes): Mile | undefined {
    const pickup = chosen ?? this.pickups.nearestTo(stop, mode, metresToPickup);
    return (
      pickup && {
        mode,
        walk: this.minutesBetween(stop.coordinate, pickup.coordinate, walkingSpeed),
        ride: this.minutesBetween(place.coordinate, pickup.coordinate, speed),
        pickup: pickup.id,
        takesVehicle: true,
      }
    );
  }

  private collect(
    place: Place,
    { mode, speed, maxMinutes, isStrict }: MileWishes,
    farthest: number,
    mileTo: (stop: Stop, metres: number) => Mile | undefined,
  ): PlaceReach {
    const miles = new Map<Stop, Mile>();
    const stops: number[] = [];
    const minutes = new Int32Array(this.city.stops.length).fill(never);
    const radius = Math.min(farthest, metresIn(maxMinutes, speed));
    const ways = this.city.walkingMap.around(place.coordinate, radius);
    this.city.stops.forEach((stop, index) => {
      const metres = ways.metresTo(stop.coordinate);
      if (metres > radius) return;
      const walk = minutesFor(metres, mode === 'Walk' ? speed : walkingSpeed);
      const mile = !isStrict && walk <= shortWalk ? onFoot(walk) : mileTo(stop, metres);
      if (!mile || Math.max(mile.walk, mile.ride) > maxMinutes) return;
      miles.set(stop, mile);
      stops.push(index);
      minutes[index] = minutesOf(mile);
    });
    return { stops, minutes, miles };
  }

  private minutesBetween(a: Coordinate, b: Coordinate, speed: number): number {
    return minutesFor(this.city.walkingMap.between(a, b), speed);
  }
}

/** On foot or on one's own vehicle, which is left at the stop or fetched from there. */
function plainMile(mode: TransportType, minutes: number, isFirst: boolean): Mile {
  if (mode === 'Walk') return onFoot(minutes);
  return { mode, walk: 0, ride: minutes, leavesVehicle: isFirst, takesVehicle: !isFirst };
}
