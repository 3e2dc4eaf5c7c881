import { createCity } from '../city';
import { distanceInMetres } from '../geography/plane';

const { places, stops } = createCity('test');

test.each([
  ['centraal', 'Lindervoort Centraal'],
  ['lindervoort cen', 'Lindervoort Centraal'],
  ['zuid', 'Middenring Zuid'],
  ['ZOUTW', 'Zoutwaag'],
  ['graaf ald', 'Graaf Aldertlaan'],
  ['torenstraat 12', 'Torenstraat 12'],
  ['Centraal Station', 'Lindervoort Centraal'],
  ['Central Station', 'Lindervoort Centraal'],
  ['station', 'Lindervoort Centraal'],
  ['Hertenkamp Zoo', 'Dierenpark Hertenkamp'],
  ['zoo', 'Dierenpark Hertenkamp'],
  ['stadium', 'Stadion Zuiderkruis'],
  ['centrum', 'Zoutwaag'],
  ['merelveen', 'Merelveen'],
  ['mosselkade lindervoort', 'Mosselkade'],
])('"%s" finds %s first', (query, name) => {
  expect(places.search(query)[0]?.displayName).toBe(name);
});

test('accents may be left out or typed', () => {
  const plain = places.search('fohn').map((place) => place.id);
  expect(plain.length).toBeGreaterThan(0);
  expect(places.search('Föhn').map((place) => place.id)).toEqual(plain);
});

test('only the types asked for, and nothing for an unknown name or house', () => {
  expect(places.search('zoutwaag', ['Station']).map((place) => place.type)).toEqual(['Station']);
  expect(places.search('qqqq')).toEqual([]);
  expect(places.search('torenstraat 9999')).toEqual([]);
  expect(places.search(' ')).toEqual([]);
});

test('a stop is found by its code, at the same spot', () => {
  const stop = stops[7]!;
  const [found, ...others] = places.search(stop.code, ['Stop', 'Station']);
  expect(found).toMatchObject({ id: stop.code, coordinate: stop.coordinate });
  expect(others).toEqual([]);
});

test('every place found is found again by its id', () => {
  for (const query of ['toren', 'torenstraat 12', '7301', '7301 ab', 'museum', 'lindervoort']) {
    const found = places.search(query);
    expect(found.length).toBeGreaterThan(0);
    for (const place of found) expect(places.find(place.id)).toEqual(place);
  }
});

test('any spot is named after a house nearby', () => {
  const spot = { latitude: 52.3651, longitude: 4.8912 };
  const place = places.find('@52.3651,4.8912')!;
  expect(place).toMatchObject({ type: 'LatLong', coordinate: spot });
  const house = places.search(place.displayName, ['Address'])[0]!;
  expect(house.displayName).toBe(place.displayName);
  expect(distanceInMetres(house.coordinate, spot)).toBeLessThan(80);
  expect(places.find('@here')).toBeUndefined();
});
