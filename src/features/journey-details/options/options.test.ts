/*
 * Tests both ways in which a journey leaves its screen as data: the text for sharing and the
 * advice for saving. They share two legs, a walk from a nameless position and a train that ends at
 * Ring.
 */
import type { Journey } from '@/app/travel-information/journey';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { selectLanguage } from '@/localisation/selectLanguage';
import { at, coordinate, end, leg } from '../legs/testLegs';
import { getHumanReadableJourney } from './getHumanReadableJourney';
import { toTravelAdvice } from './toTravelAdvice';

const calls = [{ location: { displayName: 'Kade', coordinate }, platform: '5' }];
const legs = [
  leg('Walk', end(undefined, '08:00', { locationType: 'LatLong' }), end('Kade', '08:05'), { durationInMinutes: 4.2 }),
  leg('Train', end('Kade', '08:07'), end('Ring', '08:20'), {
    linePublicName: 'IC',
    destination: 'Duin',
    calls,
    arrivalDatetime: at('08:20'),
  }),
];

// The expected lines are English, so the language is fixed before the tests.
beforeAll(() => selectLanguage('en'));

test('as text, each leg is five lines and an empty one', () => {
  const line = '-'.repeat(40);
  // Date formatting may put a narrow no-break space in the time, hence the replacement. The walk
  // has no arrival time: its first empty line stands for that, the second parts the legs.
  expect(getHumanReadableJourney({ legs }).replaceAll('\u202f', ' ').split('\n')).toEqual([
    ...[' ➔ Kade', line, 'Walk 5 min', 'Departure: Mar 2, 2026, 08:00', '', ''],
    ...[
      'Kade ➔ Ring',
      line,
      'Train From Platform 5 To Duin',
      'Departure: Mar 2, 2026, 08:07',
      'Arrival: Mar 2, 2026, 08:20',
      '',
    ],
    expect.stringMatching(/^NOTE: /),
  ]);
});

test('a journey from the current position can be saved after that position is lost', () => {
  // With neither a current nor a last known coordinate, the place cannot tell where it is.
  PlanJourneyLocation.locationService = {
    getCurrentCoordinate: () => undefined,
    getLastKnownCoordinate: () => undefined,
  } as never;
  const journey = { journeyId: 'j', legs, departureDatetime: at('08:00'), arrivalDatetime: at('08:20') } as Journey;
  const to = new PlanJourneyLocation({ displayName: 'Work', coordinate });
  // The coordinate comes from the start of the walk. That start has no name, so the planner's text
  // is used in its saved form; the arrival does have one, and Ring wins over Work.
  expect(toTravelAdvice(journey, PlanJourneyLocation.CurrentLocation, to)).toMatchObject({
    departureName: 'Current location at the time of saving',
    departureLocation: { type: 'LatLong', coordinate },
    arrivalName: 'Ring',
  });
});
