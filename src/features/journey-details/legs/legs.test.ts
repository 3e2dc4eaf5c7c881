import { DateTime, Settings } from 'luxon';
import type { Journey, JourneyLeg } from '@/app/travel-information/journey';
import type { TransportType } from '@/app/travel-information/transportType';
import { getLegSummaryText } from './getLegSummaryText';
import { isReplannableJourney } from './isReplannableJourney';
import { getLegDeparturePoint, getLegStopoverLocations, mapLegRouteToArea } from './legPoints';
import { mapToLegProps } from './mapToLegProps';

import { at, coordinate, end, leg } from './testLegs';

const legs = [
  leg('Walk', end(undefined, '08:00', { locationType: 'LatLong' }), end('Kade', '08:05')),
  leg(
    'Tram',
    end('Kade', '08:07', { realDatetime: at('08:09') }),
    end('Ring', '08:20', { platform: '2', platformChange: '4' }),
  ),
  leg('Metro', end('Ring', '08:25', { isVia: true }), end('Duin', '08:40')),
  leg('Walk', end('Duin', '08:40'), end('', '08:50')),
];

afterEach(() => {
  Settings.now = () => Date.now();
});

function rows(now: string) {
  const moment = new Date(at(now)).getTime();
  Settings.now = () => moment;
  return legs.map((one, position) => mapToLegProps(one, position, legs, DateTime.now(), { from: 'Current location' }));
}

test('the ends of the journey have names, and no place is told twice', () => {
  const [first, tram, , last] = rows('07:00');
  expect(first).toMatchObject({
    id: '0',
    departure: { displayName: 'Current location', isHidden: false },
    arrival: { isHidden: true },
  });
  expect(tram).toMatchObject({
    arrival: { displayName: 'Ring', platform: '4', isHidden: false },
    crowdingIndicator: 'Unknown',
  });
  expect(last).toMatchObject({
    departure: { isHidden: true },
    arrival: { displayName: 'Destination', isHidden: false },
  });
});

test.each([
  ['07:59', -1],
  ['08:08', 1],
  ['08:09', 2],
  ['08:30', -1],
])('at %s the next opportunity stands at leg %i', (now, position) => {
  expect(rows(now).findIndex(({ showNextOpportunity }) => showNextOpportunity)).toBe(position);
});

test('legs before the via are told apart', () => {
  expect(rows('07:00').map((row) => row.isBeforeVia)).toEqual([true, true, false, false]);
});

test.each<[TransportType, Partial<JourneyLeg>, string]>([
  ['Walk', { durationInMinutes: 7 }, 'Walk 7 min.'],
  ['PublicBicycle', { specialLegAction: 'RentVehicle' }, 'Rent vehicle'],
  ['Train', {}, 'Train'],
  [
    'Train',
    { operatorName: 'Noorderspoor', destination: 'Duin', modalityModel: { transportType: 'Train', name: 'Sprinter' } },
    'Noorderspoor Sprinter to Duin',
  ],
  ['Unknown', {}, ''],
  ['Elevator', { destination: 'Perron' }, 'Elevator To Perron'],
])('a %s leg with %j reads "%s"', (type, more, text) => {
  expect(getLegSummaryText(leg(type, end('a', '08:00'), end('b', '08:10'), more))).toBe(text);
});

test('a drawn route gives the exact ends, and a whole area only', () => {
  const place = { location: { displayName: 'x', coordinate } };
  const first = { latitude: 52.2, longitude: 4.8 };
  const drawn = leg('Tram', end('a', '08:00'), end('b', '08:10'), {
    route: { geography: [first] },
    calls: [place, place, place],
  });
  expect(getLegDeparturePoint(drawn).coordinate).toBe(first);
  expect(getLegStopoverLocations(drawn)).toHaveLength(1);
  expect(
    mapLegRouteToArea({ geography: [], area: { minLatitude: 52, maxLatitude: 53, minLongitude: 0, maxLongitude: 5 } }),
  ).toBeUndefined();
});

test('a journey that ends with a shared vehicle runs anew only with a chosen pickup', () => {
  const shared = leg('PublicBicycle', end('a', '08:00'), end('b', '08:10'));
  const journey = (...parts: JourneyLeg[]) => ({ legs: parts }) as Journey;
  expect(isReplannableJourney(journey(shared, ...legs))).toBe(true);
  expect(isReplannableJourney(journey(...legs, shared))).toBe(false);
  expect(isReplannableJourney({ ...journey(...legs, shared), isLastMileReplanned: true })).toBe(true);
});
