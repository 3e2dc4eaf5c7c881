import { type Coordinate, distanceInMetres, toPoint } from '../geography/plane';
import { placeOfPostcode } from './listPlaces';
import { rateMatch, type Searchable, simplify } from './matching';
import type { Place } from './place';
import type { Streets } from './Streets';
import { searchWordsOf } from './searchWords';

interface Entry extends Searchable {
  place: Place;
}

/** Among equally good matches the earlier type comes first. */
const typesByWeight: Place['type'][] = ['Station', 'Stop', 'Place', 'Poi', 'Street', 'Address', 'Postcode', 'LatLong'];

/** Finds places by name, by id and by position. */
export class PlaceIndex {
  private readonly entries: Entry[];
  private readonly byId: Map<string, Place>;

  /** With everything that has a name, single houses excepted. */
  constructor(
    readonly all: readonly Place[],
    private readonly streets: Streets,
  ) {
    this.entries = all.map((place) => ({
      place,
      name: simplify(place.displayName),
      searchWords: searchWordsOf(place),
      town: simplify(place.placeName),
    }));
    this.byId = new Map(all.map((place) => [place.id, place]));
  }

  /** By its id, or by a coordinate id such as "@52.378,4.8997". */
  find(id: string): Place | undefined {
    if (id.startsWith('@')) return this.placeAt(id);
    const place = this.byId.get(id);
    if (place) return place;
    const [type, town, name, number] = id.split('.');
    const street = type === 'address' && this.streets.find(`street.${town}.${name}`);
    if (street) return this.streets.address(street, Number(number));
    const isPostcode = type === 'postcode';
    return isPostcode ? this.postcodes(name?.replace('-', ' ') ?? '').find((found) => found.id === id) : undefined;
  }

  /** Best first; without types, places of every type. A stop is also found by its code. */
  search(query: string, types?: readonly Place['type'][], limit = 20): Place[] {
    const text = simplify(query);
    if (text === '') return [];
    const isWanted = (place: Place) => !types?.length || types.includes(place.type);
    const stop = this.byId.get(query.trim().toUpperCase());
    if (stop && isWanted(stop)) return [stop];

    const matches = this.entries.flatMap((entry) => {
      const rating = isWanted(entry.place) ? rateMatch(text, entry) : undefined;
      return rating === undefined ? [] : [{ ...entry, rating }];
    });
    matches.sort(
      (a, b) =>
        a.rating - b.rating ||
        typesByWeight.indexOf(a.place.type) - typesByWeight.indexOf(b.place.type) ||
        modeCount(b.place) - modeCount(a.place) ||
        a.name.length - b.name.length ||
        a.name.localeCompare(b.name),
    );
    const others = [...this.addresses(text), ...this.postcodes(text)].filter(isWanted);
    return [...others, ...matches.map(({ place }) => place)].slice(0, limit);
  }

  /** Nearest first. */
  near(coordinate: Coordinate, types: readonly Place['type'][], metres: number, limit = 20): Place[] {
    return this.entries
      .filter(({ place }) => types.includes(place.type))
      .map(({ place }) => ({ place, away: distanceInMetres(place.coordinate, coordinate) }))
      .filter(({ away }) => away <= metres)
      .sort((a, b) => a.away - b.away)
      .slice(0, limit)
      .map(({ place }) => place);
  }

  /** "torenstraat 12": the house number stands last. */
  private addresses(text: string): Place[] {
    const [, name, number] = text.match(/^(.+) (\d{1,4})$/) ?? [];
    if (!name) return [];
    return this.entries
      .filter((entry) => entry.place.type === 'Street' && rateMatch(name, entry) !== undefined)
      .sort((a, b) => a.name.length - b.name.length)
      .slice(0, 5)
      .flatMap(({ place }) => this.streets.address(this.streets.find(place.id)!, Number(number)) ?? []);
  }

  private postcodes(text: string): Place[] {
    const [, figures, letters] = text.match(/^(\d{4}) ?([a-z]{0,2})$/) ?? [];
    if (!figures) return [];
    const start = `${figures} ${letters!.toUpperCase()}`;
    return this.streets.all
      .filter(({ postcode }) => postcode.startsWith(start))
      .slice(0, 10)
      .map(placeOfPostcode);
  }

  private placeAt(id: string): Place | undefined {
    const [latitude, longitude] = id.slice(1).split(',').map(Number);
    if (!Number.isFinite(latitude) || !Number.isFinite(longitude)) return undefined;
    const coordinate = { latitude: latitude!, longitude: longitude! };
    const { street, number } = this.streets.nearestHouse(toPoint(coordinate));
    return {
      id,
      displayName: `${street.name} ${number}`,
      type: 'LatLong',
      coordinate,
      placeName: street.district.town,
      isVisuallyAccessible: 'Unknown',
      isPhysicalDisabledAccessible: 'Unknown',
    };
  }
}

/** The more modes meet at a stop, the more people look for it. */
function modeCount({ typeDescription = '' }: Place): number {
  return typeDescription.split('/').length;
}
