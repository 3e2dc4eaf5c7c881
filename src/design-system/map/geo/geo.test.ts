import { Area } from './Area';
import { calcApproxDistanceInMeters, calcApproxWalkingMinutes } from './distance';
import { initialBearing, interpolate, isRdOrigin, locationIdFromCoordinate } from './position';

const market = { latitude: 52.378, longitude: 4.8997 };
const north = (meters: number) => ({ ...market, latitude: market.latitude + meters / 111_319 });

test('distances agree with the ground', () => {
  expect(calcApproxDistanceInMeters(market, north(400))).toBeCloseTo(400, 3);
  // Great-circle distance, 1 degree of longitude at this latitude.
  expect(calcApproxDistanceInMeters(market, { ...market, longitude: 5.8997 }) / 67_965).toBeCloseTo(1, 3);
});

test.each([
  [0, 0],
  [1, 1],
  [83, 1],
  [84, 2],
  [4999.9, 60],
])('%d m take %i minutes', (meters, minutes) => {
  expect(calcApproxWalkingMinutes(market, north(meters))).toBe(minutes);
});

test.each([
  [1, 0, 0],
  [0, 1, 90],
  [-1, 0, 180],
  [0, -1, 270],
  [0, 0, undefined],
])('%i north and %i east is the bearing %s', (latitude, longitude, bearing) => {
  expect(initialBearing({ latitude: 0, longitude: 0 }, { latitude, longitude })).toBe(bearing);
});

test('positions are named, mixed and recognised', () => {
  expect(locationIdFromCoordinate({ latitude: 52.5, longitude: 4.9 })).toBe('@52.5,4.9');
  expect(interpolate({ latitude: 1, longitude: 4 }, { latitude: 2, longitude: 2 }, 2)).toEqual({
    latitude: 3,
    longitude: 0,
  });
  expect(isRdOrigin({ latitude: 47.9748, longitude: 3.3135 })).toBe(true);
  expect(isRdOrigin({ latitude: 47.9749, longitude: 3.3135 })).toBe(false);
});

test('an area puts its edges in order and holds what it includes', () => {
  const area = new Area(5, 4, 53, 52);
  expect(area).toMatchObject({ west: 4, east: 5, south: 52, north: 53 });
  expect(area.include({ latitude: 54, longitude: 4.5 }).toRegion()).toEqual({
    latitude: 53,
    longitude: 4.5,
    latitudeDelta: 2,
    longitudeDelta: 1,
  });
  expect(area.merge(new Area(1, 2, 50, 51))).toMatchObject({ west: 1, east: 5, south: 50, north: 53 });
  expect(area.enlarge(-1)).toMatchObject({ west: 4, east: 5, south: 52, north: 53 });
  expect(Area.fromRegion(area.toRegion()).equals(area)).toBe(true);
  expect(area.equals(undefined)).toBe(false);
  expect(area.equals(new Area(4, 5, 52, 53.000002))).toBe(false);
});
