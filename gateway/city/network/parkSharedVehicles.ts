import { type Coordinate, toPoint } from '../geography/plane';
import { cityName, type District, districts } from '../ground/districts';
import type { Street, Streets } from '../places/Streets';
import type { Random } from '../random';
import type { SharedFleet, SharedModality, SharedVehicle, SharedVehicleLocation } from './sharedVehicles';
import type { Stop } from './stop';

interface Kind {
  modality: SharedModality;
  name: string;
  maxSpeed?: number;
}

const bicycle: Kind = { modality: 'publicBicycle', name: 'Fiets' };
const electricBicycle: Kind = { modality: 'publicElectricBicycle', name: 'E-bike', maxSpeed: 25 };
const moped: Kind = { modality: 'publicMoped', name: 'Scooter', maxSpeed: 45 };

/** Rental bicycles at railway stations, bicycles on street corners, and mopeds left all over the city. */
export function parkSharedVehicles(stops: readonly Stop[], streets: Streets, random: Random): SharedVehicleLocation[] {
  const locations: SharedVehicleLocation[] = [];
  const add = (
    kind: SharedVehicleLocation['kind'],
    brand: string,
    { street, number }: { street: Street; number: number },
    fill: (at: Coordinate, id: string) => SharedFleet[],
  ) => {
    const { coordinate } = streets.address(street, number)!;
    const id = `SV${1001 + locations.length}`;
    locations.push({
      id,
      kind,
      brand,
      coordinate,
      street: street.name,
      houseNumber: String(number),
      place: street.district.town,
      zipCode: street.postcode,
      fleets: fill(coordinate, id),
    });
  };
  const park = (id: string, kind: Kind, spots: readonly Coordinate[]): SharedFleet => ({
    modality: kind.modality,
    vehicles: spots.map((coordinate, i) => parkOne(`${id}-${kind.name[0]}${i + 1}`, kind, coordinate, random)),
  });
  const rack = (at: Coordinate, count: number) => Array.from({ length: count }, () => at);

  for (const stop of stops.filter(({ modes }) => modes.includes('Train'))) {
    const house = streets.nearestHouse(toPoint(stop.coordinate));
    add('Rentalstation', 'OV-Fiets', house, (at, id) => [park(id, bicycle, rack(at, random.whole(4, 40)))]);
  }
  for (const district of districts.filter(({ town }) => town === cityName)) {
    const house = houseFinder(district, streets, random);
    for (let i = 0; i < 3; i++) {
      add('Virtualstation', 'Donkey Republic', house(), (at, id) => {
        const bicycles = park(id, bicycle, rack(at, random.pick([0, 1, 2, 3, 4, 5, 7])));
        return random.chance(0.2) ? [bicycles, park(id, electricBicycle, rack(at, random.whole(1, 3)))] : [bicycles];
      });
    }
    add('Freefloating', 'Check', house(), (_, id) => {
      const spots = Array.from({ length: random.whole(4, 10) }, house);
      return [
        park(
          id,
          moped,
          spots.map(({ street, number }) => streets.address(street, number)!.coordinate),
        ),
      ];
    });
    if (random.chance(0.15)) {
      add('Rentalstation', 'Buurtfiets', house(), (at, id) => [
        park(id, electricBicycle, rack(at, random.whole(1, 6))),
      ]);
    }
  }
  return locations;
}

function houseFinder(district: District, { all }: Streets, random: Random) {
  const near = all.filter((street) => street.district === district && street.metres > 60);
  return () => {
    const street = random.pick(near);
    return { street, number: random.whole(1, Math.floor(street.metres / 9)) };
  };
}

function parkOne(id: string, { name, maxSpeed }: Kind, coordinate: Coordinate, random: Random): SharedVehicle {
  return {
    id,
    name: `${name} ${random.whole(1000, 9999)}`,
    coordinate,
    status: random.pick(['Available', 'Available', 'Available', 'Available', 'Available', 'Reserved', 'Disabled']),
    stateOfCharge: maxSpeed ? random.whole(18, 100) : undefined,
    maxSpeed,
  };
}
