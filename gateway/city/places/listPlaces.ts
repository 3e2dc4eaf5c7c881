import { type Point, toCoordinate } from '../geography/plane';
import { cityName, districts } from '../ground/districts';
import type { CityGround } from '../ground/layGround';
import { venues } from '../ground/venues';
import type { Stop } from '../network/stop';
import { layAmenities } from './amenities';
import type { Place } from './place';
import { placeId } from './placeId';
import type { Street, Streets } from './Streets';
import { placeOfStop } from './stopPlace';

/** Everything that travellers search for by name, except single houses. */
export function listPlaces(ground: CityGround, stops: readonly Stop[], streets: Streets): Place[] {
  const sights = [...venues, ...ground.greens];
  const amenities = layAmenities(
    stops,
    streets,
    sights.map(({ at }) => at),
  );
  return [
    ...stops.map(placeOfStop),
    plainPlace('Place', cityName, cityName, { x: 0, y: 0 }),
    ...districts.map(({ name, town, at }) => plainPlace('Place', name, town, at)),
    ...sights.map(({ name, at }) => plainPlace('Poi', name, cityName, at)),
    ...amenities.map(({ name, town, at }) => plainPlace('Poi', name, town, at)),
    ...streets.all.map(placeOfStreet),
  ];
}

function placeOfStreet({ name, district, parts }: Street): Place {
  const part = parts[0]!;
  return plainPlace('Street', name, district.town, part[part.length >> 1]!);
}

export function placeOfPostcode({ postcode, name, district, parts }: Street): Place {
  const place = plainPlace('Postcode', postcode, district.town, parts[0]![0]!);
  return { ...place, displayName: `${postcode}, ${name}` };
}

function plainPlace(type: Place['type'], name: string, town: string, at: Point): Place {
  return {
    id: placeId(type, town, name),
    displayName: name,
    type,
    coordinate: toCoordinate(at),
    placeName: town,
    isVisuallyAccessible: 'Unknown',
    isPhysicalDisabledAccessible: 'Unknown',
  };
}
