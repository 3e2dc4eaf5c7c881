/*
 * Checks the two pure ends of planning: how a request is translated for the travel information,
 * and how a failure is turned into a text name or a storable error. No request is sent; only the
 * location service is replaced, by positionIs.
 */
import { DateTime } from 'luxon';
import { toTravelOptions } from '@/app/settings/travelOptions';
import { CurrentLocationUnavailableError } from '../places/CurrentLocationUnavailableError';
import { PlanJourneyLocation } from '../places/PlanJourneyLocation';
import { JourneyDateTime } from './JourneyDateTime';
import { toGetJourneysRequest } from './planJourneys';
import { getTravelErrorMessageType, mapToTravelInformationError } from './travelErrors';

const options = toTravelOptions({ isDeveloperMode: false, isTestMode: false });
const place = (id: string) =>
  new PlanJourneyLocation({ id, displayName: id, coordinate: { latitude: 52.1, longitude: -0.5 } });
const request = {
  requestType: 'Departure' as const,
  locationFrom: place('a'),
  locationTo: place(''),
  dateTime: new JourneyDateTime(DateTime.fromISO('2026-07-01T10:15:00')),
};

/**
 * Sets a static field that outlives the test, so a test that uses the current position has to call
 * this first. Without an argument there is no position at all.
 */
function positionIs(position?: { latitude: number; longitude: number }) {
  const acquired = position && {
    type: 'geolocation' as const,
    status: 'acquired' as const,
    displayName: '',
    accuracy: 5,
    timestamp: 1,
    ...position,
  };
  PlanJourneyLocation.locationService = {
    getCurrentCoordinate: () => acquired,
    getLastKnownCoordinate: () => acquired,
  };
}

// The planned 10:15 has no offset and is read in the local zone, so the expected 08:15Z needs a
// zone two hours ahead of UTC on that day.
test('a planning becomes the question of the travel information', () => {
  expect(toGetJourneysRequest(request)).toMatchObject({
    fromId: 'a',
    toId: '@52.1,-0.5',
    viaId: null,
    datetime: '2026-07-01T08:15:00Z',
    isStrictTravel: false,
  });
  // Only the first mile is a shared vehicle. That is enough for strict travel, and each leg takes
  // the speed of its own type: 14 for the bicycle, 4 for the last mile.
  const shared = toGetJourneysRequest({
    ...request,
    journeyOptions: { ...options, firstMile: 'PublicBicycle', via: place('v') },
  });
  expect(shared).toMatchObject({
    viaId: 'v',
    isStrictTravel: true,
    firstMileOptionsUserSpeed: 14,
    lastMileOptionsUserSpeed: 4,
  });
  // Without a chosen pickup place the field is left out, not sent as undefined.
  expect(shared).not.toHaveProperty('firstMileOptionsPickupLocation');
});

test('the current position is read when it is needed, and its absence has a name of its own', () => {
  const fromHere = { ...request, locationFrom: PlanJourneyLocation.CurrentLocation };
  positionIs(undefined);
  expect(() => toGetJourneysRequest(fromHere)).toThrow(CurrentLocationUnavailableError);
  // The same location object that failed a moment ago now works, because its planId is read anew
  // for each request.
  positionIs({ latitude: 51.25, longitude: 3.125 });
  expect(toGetJourneysRequest(fromHere).fromId).toBe('@51.25,3.125');
});

// The second row shows that the message outranks the error type, whatever its case. The row with
// constructor guards against names that every object inherits.
test.each([
  [new CurrentLocationUnavailableError(), 'CurrentLocationUnavailable'],
  [{ message: 'NETWORK error', errorType: 'Unknown' }, 'NetworkError'],
  [{ message: 'x', errorType: 'NoJourneysFound' }, 'NoJourneysFound'],
  [{ message: 'x', errorType: 'constructor' }, 'default'],
  ['text', 'default'],
  [null, 'default'],
])('the failure %j shows the text %s', (error, type) => expect(getTravelErrorMessageType(error)).toBe(type));

test('any failure can be kept in the form of the travel information', () => {
  const known = { errorType: 'NoJourneysFound', message: 'none', httpStatusCode: '404', stackTrace: null };
  // The very same object comes back, not a copy.
  expect(mapToTravelInformationError(known)).toBe(known);
  expect(mapToTravelInformationError(undefined)).toMatchObject({ errorType: 'Unknown', message: '' });
});
