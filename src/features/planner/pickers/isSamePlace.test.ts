import { isSamePlace } from './isSamePlace';

const stadium = { displayName: 'Stadion Zuiderkruis', coordinate: { latitude: 52.34, longitude: 4.91 } };
const beside = { latitude: 52.3401, longitude: 4.9101 };

test.each([
  [{ ...stadium, displayName: 'Zuiderkruis Stadium' }, true],
  [{ ...stadium, coordinate: beside }, true],
  [{ displayName: 'Zwembad De Fuut', coordinate: beside }, false],
])('a favourite stadium and a suggested %j are one place: %s', (suggested, expected) => {
  expect(isSamePlace(stadium, suggested)).toBe(expected);
});
