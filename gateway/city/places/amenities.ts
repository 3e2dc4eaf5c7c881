import { distance, type Point, toPoint } from '../geography/plane';
import type { Stop } from '../network/stop';
import type { Streets } from './Streets';

/** A place of interest for the neighbourhood alone. */
interface Amenity {
  name: string;
  town: string;
  at: Point;
}

const kinds = ['Buurthuis', 'Basisschool', 'Gezondheidscentrum', 'Sportpark', 'Bibliotheek', 'Speeltuin', 'Moestuin'];
const harbourKinds = ['Bedrijvenhof', 'Werf', 'Veem', 'Zeemanshuis', 'Havenkantoor', 'Kantine', 'Uitkijkpunt'];
/** Metres from a stop. */
const near = 600;
const aroundTheCorner = 120;

/** Gives every stop between houses a place of interest, where none of the `known` ones lies near. */
export function layAmenities(stops: readonly Stop[], streets: Streets, known: readonly Point[]): Amenity[] {
  const amenities: Amenity[] = [];
  const taken = [...known];
  for (const stop of stops) {
    const here = toPoint(stop.coordinate);
    if (taken.some((point) => distance(point, here) < near)) continue;

    const { street, number } = streets.nearestHouse({ x: here.x + aroundTheCorner, y: here.y + aroundTheCorner });
    const { district } = street;
    const house = streets.address(street, number);
    const name = (district.style === 'harbour' ? harbourKinds : kinds)
      .map((kind) => `${kind} ${district.name}`)
      .find((each) => !amenities.some((other) => other.name === each));
    const at = house && toPoint(house.coordinate);
    if (!at || !name || !streets.isDry(at) || distance(at, here) > near) continue;

    amenities.push({ name, town: district.town, at });
    taken.push(at);
  }
  return amenities;
}
