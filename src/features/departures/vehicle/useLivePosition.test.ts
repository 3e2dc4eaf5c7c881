/*
 * Runs useLivePosition on a fake clock with prepared answers, and checks where the vehicle is,
 * whether it is live and how often its position was asked for. Each run is set up by follow, which
 * returns a function that moves the clock to a given second and reads the state there. The clock
 * goes forward only, so the seconds within a test must rise. The turning of the arrow is checked
 * directly, at the end.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { Coordinate } from '@/app/travel-information/location';
import { getVehiclePosition } from '@/app/travel-information/travelInformation';
import type { VehiclePosition } from '@/app/travel-information/trip';
import { surroundingsOf } from '@/testing/drawView';
import { startTestApp } from '@/testing/startTestApp';
import { interpolateWithModulo } from './interpolation';
import { useLivePosition } from './useLivePosition';

jest.mock('@/app/travel-information/travelInformation');

/**
 * The route goes east from A to B, about 685 metres, and then north to C, about 1112.
 */
const A = { latitude: 52, longitude: 4 };
const B = { latitude: 52, longitude: 4.01 };
const C = { latitude: 52.01, longitude: 4.01 };
const route = [A, B, C];
const request = { dataOwnerCode: 'VELUNO', linePlanningNumber: '5', journeyNumber: '1', operatingDate: '' };
const start = Date.parse('2026-03-02T12:00:00Z');
const asked = jest.mocked(getVehiclePosition);

const seen = (coordinate: Coordinate, second: number) => ({
  coordinate,
  time: new Date(start + second * 1000).toISOString(),
});

/** The answers come in turn; after the last one the requests fail. */
async function follow(answers: VehiclePosition[], initialPosition?: Coordinate) {
  const wrapper = surroundingsOf(await startTestApp());
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  // The times in the answers count from the same start. The clock must be replaced before the hook
  // is rendered, or the hook would set real timers.
  jest.useFakeTimers({ now: start });
  asked.mockReset().mockRejectedValue(new Error('Network Error'));
  for (const answer of answers) asked.mockResolvedValueOnce(answer);
  const { result } = renderHook(() => useLivePosition(request, route, initialPosition), { wrapper });
  return async (second: number) => {
    // Goes in small steps, so that answers, timers and drawing can follow on one another as they
    // would in real time.
    while (Date.now() < start + second * 1000) await act(() => jest.advanceTimersByTimeAsync(250));
    return { ...result.current, requests: asked.mock.calls.length };
  };
}

afterEach(() => jest.useRealTimers());

test('a vehicle follows its route by the clock, is asked for when it is due, and waits there when that fails', async () => {
  const at = await follow([{ lastPosition: seen(A, 0), futurePosition: seen(C, 60) }]);
  expect(await at(10)).toMatchObject({ isLive: true, angle: expect.closeTo(89.996, 2), requests: 1 });
  // Half the time is half the way, about 899 metres: 685 to B and 214 of the 1112 to C. That is
  // 0.192 of the second piece, hence 52.00192.
  expect(await at(30)).toMatchObject({
    position: { latitude: expect.closeTo(52.00192, 5), longitude: 4.01 },
    angle: expect.closeTo(0),
  });
  expect(await at(59)).toMatchObject({ isLive: true, requests: 1 });
  // The request at 60 fails. The vehicle stays live for the 5 seconds of grace, to 65, and the
  // next attempt follows 15 seconds after the failed one, at 75.
  expect(await at(61)).toMatchObject({ position: C, isLive: true, requests: 2 });
  expect(await at(66)).toMatchObject({ position: C, isLive: false, requests: 2 });
  expect(await at(76)).toMatchObject({ position: C, requests: 3 });
});

test('without a last position the former prediction serves, and nothing is asked within 15 seconds', async () => {
  const at = await follow([{ futurePosition: seen(B, 5) }, { futurePosition: seen(C, 25) }]);
  // The prediction is due at 5, but the next request waits until 15. With no last position and no
  // former prediction there is nothing to show.
  expect(await at(14)).toMatchObject({ position: undefined, requests: 1 });
  // The former prediction ended in B at 5 and this one reaches C at 25, so at 20 the vehicle has
  // covered 15 / 20 of that piece.
  expect(await at(20)).toMatchObject({ position: { latitude: expect.closeTo(52.0075, 5) }, isLive: true, requests: 2 });
});

test('a vehicle that stands in a station is live, too', async () => {
  // From B to B no piece of the route is found; what makes the vehicle live is that both places
  // are within 20 metres.
  const at = await follow([{ lastPosition: seen(B, 0), futurePosition: seen(B, 40) }]);
  expect(await at(30)).toMatchObject({ position: B, isLive: true, requests: 1 });
});

// The first two give no usable future position. In the third the route leads from A to C, not
// back, so no piece is found, and the places are too far apart for standing still.
test.each([
  ['at the origin of the grid', { futurePosition: seen({ latitude: 47.9748, longitude: 3.3135 }, 60) }],
  ['without a time', { futurePosition: { coordinate: C } }],
  ['that lies behind the vehicle', { lastPosition: seen(C, 0), futurePosition: seen(A, 60) }],
])('a prediction %s leaves the vehicle where it stood', async (_, answer) => {
  const at = await follow([answer], B);
  expect(await at(2)).toEqual({ position: B, angle: undefined, isLive: false, requests: 1 });
});

// A step makes 0.3 of the turn: from 350 to 10 that is 6 of the 20 degrees. The result, −4, is the
// same direction as 356, so values below 0 are fine for a rotation.
test.each([
  [350, 10, -4],
  [10, 350, 4],
  [170, 190, 176],
  [190, 170, -176],
  [90, 0, 63],
])('from %i towards %i the arrow turns the shorter way, to %i', (from, to, angle) => {
  expect(interpolateWithModulo(from, to, 360, 0.3)).toBeCloseTo(angle);
});
