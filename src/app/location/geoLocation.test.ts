import { areEqualLocations } from './geoLocation';

const here = { type: 'geolocation', latitude: 52.3781234, longitude: 4.8997 };

test.each([
  [here, { ...here, latitude: 52.3781239 }, 6, true],
  [here, { ...here, latitude: 52.3781239 }, 7, false],
  [here, { id: 'stop', latitude: 52.3781234, longitude: 4.8997 }, 6, true],
  [{ ...here, latitude: 0 }, { ...here, latitude: 0 }, 6, false],
  [{ id: 'a', latitude: 1, longitude: 1 }, { id: 'a' }, 6, true],
  [{ id: 'a', latitude: 1, longitude: 1 }, { id: 'b', latitude: 1, longitude: 1 }, 6, false],
])('%j and %j at %i decimals: the same place is %s', (a, b, decimals, expected) => {
  expect(areEqualLocations(a, b, decimals)).toBe(expected);
});
