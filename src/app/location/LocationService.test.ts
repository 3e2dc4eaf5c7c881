import { AppState, type AppStateStatus } from 'react-native';
import type { OnboardingStoreWrapper } from '@/app/onboarding/OnboardingStoreWrapper';
import { askLocationPermission, isLocationPermitted } from '@/platform/location/permission';
import { clearWatch, getCurrentPosition, type PositionListener, watchPosition } from '@/platform/location/position';
import { defaultAcquiredLocation, defaultLocation } from './geoLocation';
import { LocationService } from './LocationService';
import { WatchMode } from './LocationServiceAbstract';
import { locationServiceMiddleware } from './locationServiceMiddleware';

jest.mock('@/platform/location/permission');
jest.mock('@/platform/location/position');

const market = { latitude: 52.37, longitude: 4.9, accuracy: 8, timestamp: 1 };
const declined = { type: 'geolocation', status: 'declined' };
const ask = jest.mocked(askLocationPermission);
const watch = jest.mocked(watchPosition);

let hasOnboarded: boolean;
let isPermitted: boolean;
let running: Map<number, PositionListener>;

beforeEach(() => {
  hasOnboarded = true;
  isPermitted = true;
  running = new Map();
  jest.mocked(AppState.addEventListener).mockClear();
  AppState.currentState = 'active';
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(isLocationPermitted).mockImplementation(async () => isPermitted);
  jest.mocked(clearWatch).mockImplementation((id) => void running.delete(id));
  ask.mockReset().mockImplementation(async () => (isPermitted ? 'granted' : 'denied'));
  jest.mocked(getCurrentPosition).mockReset();
  // The platform's first watch may well be number 0.
  watch.mockReset().mockImplementation((listener) => {
    const id = watch.mock.calls.length - 1;
    running.set(id, listener);
    return id;
  });
});

test('the position is followed for as long as someone listens, as closely as the keenest wants', async () => {
  const service = createService();
  const [plain, keen] = [jest.fn(), jest.fn()];
  const endPlain = service.addLocationListener(plain);
  const endKeen = service.addAcquiredLocationListener(keen, WatchMode.HIGH_FREQUENCY);
  expect(plain).toHaveBeenLastCalledWith(defaultLocation);
  expect(keen).toHaveBeenLastCalledWith(defaultAcquiredLocation);
  expect(service.getLastKnownCoordinate()).toBeUndefined();
  await settle();
  expect(running.size).toBe(1);
  expect(lastOptions()).toEqual({ interval: 1000, fastestInterval: 500, distanceFilter: 10, showLocationDialog: true });

  tell(market);
  expect(plain).toHaveBeenLastCalledWith(expect.objectContaining({ status: 'acquired', latitude: 52.37 }));
  expect(service.getLastKnownCoordinate()).toBe(keen.mock.lastCall[0]);

  endKeen();
  await settle();
  expect(running.size).toBe(1);
  expect(lastOptions()).toMatchObject({ interval: 5000, fastestInterval: 2500, showLocationDialog: false });

  endPlain();
  await settle();
  expect(running.size).toBe(0);
});

test('adding a listener again replaces its kind and mode', async () => {
  const service = createService();
  const listener = jest.fn();
  service.addLocationListener(listener);
  service.addAcquiredLocationListener(listener, WatchMode.HIGH_FREQUENCY);
  expect(service.getWatchMode()).toBe(WatchMode.HIGH_FREQUENCY);
  await settle();
  listener.mockClear();
  tell(market);
  expect(listener).toHaveBeenCalledTimes(1);
});

test('nothing runs in the background, also when the permission was still being checked', async () => {
  const service = createService();
  service.addLocationListener(jest.fn());
  changeAppState('background');
  await settle();
  expect(running.size).toBe(0);

  changeAppState('active');
  await settle();
  expect(running.size).toBe(1);
  changeAppState('inactive');
  expect(running.size).toBe(0);
});

test('without permission the traveller is asked once, and listeners hear the refusal only after it', async () => {
  isPermitted = false;
  let answer = (_: 'granted' | 'denied') => {};
  ask.mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  const service = createService();
  const [plain, acquired] = [jest.fn(), jest.fn()];
  service.addLocationListener(plain);
  await settle();
  service.addAcquiredLocationListener(acquired, WatchMode.HIGH_FREQUENCY);
  await settle();
  expect(ask).toHaveBeenCalledTimes(1);
  expect(plain).not.toHaveBeenCalledWith(declined);

  answer('denied');
  await settle();
  expect(plain).toHaveBeenLastCalledWith(declined);
  expect(acquired).toHaveBeenLastCalledWith(defaultAcquiredLocation);
  service.startWatching();
  await settle();
  expect(ask).toHaveBeenCalledTimes(1);

  service.requestPermission(true);
  isPermitted = true;
  answer('granted');
  await settle();
  expect(running.size).toBe(1);
});

test.each([
  ['denied', 0, 'declined'],
  ['unavailable', 0, 'declined'],
  ['other', 1, 'acquired'],
] as const)('an error of the kind %s leaves %i watches, and the position %s', async (kind, watches, status) => {
  const service = createService();
  service.addLocationListener(jest.fn());
  await settle();
  tell(market);
  for (const listener of [...running.values()]) listener.onError({ kind, code: 'CODE', message: 'no luck' });
  expect(running.size).toBe(watches);
  expect(service.lastKnownLocation.status).toBe(status);
  expect(service.getLastKnownCoordinate()).toMatchObject({ latitude: 52.37 });
});

test('the watch waits for the end of onboarding', async () => {
  hasOnboarded = false;
  const service = createService();
  service.addLocationListener(jest.fn());
  await settle();
  expect(running.size).toBe(0);

  const action = { type: 'onboarding/setHasOnboarded' };
  const next = jest.fn(() => {
    hasOnboarded = true;
    return 'done';
  });
  expect(locationServiceMiddleware({ dispatch: jest.fn(), getState: jest.fn() })(next)(action)).toBe('done');
  await settle();
  expect(running.size).toBe(1);
});

function createService(): LocationService {
  return new LocationService({ hasOnboarded: () => hasOnboarded } as OnboardingStoreWrapper);
}

function changeAppState(state: AppStateStatus): void {
  AppState.currentState = state;
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
}

function tell(position: typeof market): void {
  for (const listener of [...running.values()]) listener.onPosition(position);
}

function lastOptions() {
  return watch.mock.lastCall![1];
}

async function settle(): Promise<void> {
  for (let i = 0; i < 10; i++) await Promise.resolve();
}
