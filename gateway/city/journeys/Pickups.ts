import type { TransportType } from '@/app/travel-information/transportType';
import type { City } from '../city';
import { type Coordinate, distanceInMetres } from '../geography/plane';
import type { SharedModality } from '../network/sharedVehicles';
import type { Stop } from '../network/stop';

/** A place where shared vehicles of one kind can be taken. */
export interface Pickup {
  /** Of the one vehicle, or of its rental station. */
  id: string;
  name: string;
  mode: TransportType;
  coordinate: Coordinate;
}

const modes: Record<SharedModality, TransportType> = {
  publicBicycle: 'PublicBicycle',
  publicElectricBicycle: 'PublicElectricBicycle',
  publicMoped: 'PublicMoped',
};

export function isShared(mode: TransportType): boolean {
  return Object.values(modes).includes(mode);
}

export class Pickups {
  private readonly all: Pickup[];
  private readonly byStop = new Map<string, Pickup | undefined>();

  constructor({ sharedVehicles }: City) {
    this.all = sharedVehicles.flatMap((location) =>
      location.fleets.flatMap(({ modality, vehicles }) => {
        const mode = modes[modality];
        const available = vehicles.filter(({ status }) => status === 'Available');
        if (location.kind === 'Freefloating') {
          return available.map(({ id, coordinate }) => ({ id, name: location.brand, mode, coordinate }));
        }
        const name = `${location.brand} ${location.street}`;
        return available.length > 0 ? [{ id: location.id, name, mode, coordinate: location.coordinate }] : [];
      }),
    );
  }

  find(id: string, mode: TransportType): Pickup | undefined {
    return this.all.find((pickup) => pickup.id === id && pickup.mode === mode);
  }

  nearestTo(stop: Stop, mode: TransportType, metres: number): Pickup | undefined {
    const key = `${stop.code}/${mode}`;
    if (!this.byStop.has(key)) this.byStop.set(key, this.nearest(stop.coordinate, mode, metres));
    return this.byStop.get(key);
  }

  nearest(to: Coordinate, mode: TransportType, metres: number): Pickup | undefined {
    let best: Pickup | undefined;
    let shortest = metres;
    for (const pickup of this.all) {
      if (pickup.mode !== mode) continue;
      const distance = distanceInMetres(pickup.coordinate, to);
      if (distance > shortest) continue;
      best = pickup;
      shortest = distance;
    }
    return best;
  }
}
