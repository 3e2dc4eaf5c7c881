import { DateTime } from 'luxon';
import type { Journey } from '@/app/travel-information/journey';
import type { GetJourneysRequest } from '@/app/travel-information/journeyPlanning';
import { Desk } from '../travel-information/Desk';
import { toCoordinate } from './geography/plane';
import { venues } from './ground/venues';
import { createRandom } from './random';
import { rareCases } from './rareCases';
import { theCity } from './theCity';

const city = theCity();
let now: DateTime = DateTime.now();
const desk = new Desk(city, { now: () => now });

function plan(moment: string, from: string, to: string, more: Partial<GetJourneysRequest> = {}) {
  now = DateTime.fromISO(moment);
  const [fromId, toId] = [from, to].map((name) => city.places.search(name)[0]!.id) as [string, string];
  return desk.planner.getJourneys(
    { requestType: 'Departure', fromId, toId, datetime: now.toISO()!, ...more },
    desk.now(),
  );
}

test('venues lie a short walk from a stop, and stops between houses have a place of interest near', () => {
  const remote = venues.filter(({ at }) => {
    const stops = city.places.near(toCoordinate(at), ['Stop', 'Station'], 400);
    return stops.every(({ coordinate }) => city.walkingMap.between(toCoordinate(at), coordinate, 1000) > 400);
  });
  expect(remote).toEqual([]);

  const bare = city.stops.filter(({ coordinate }) => city.places.near(coordinate, ['Poi'], 1000).length === 0);
  expect(bare.map(({ name }) => name)).toEqual(['Westerhoofd', 'Hoogheeze', 'Kamperoord']);
});

test('on a Saturday afternoon few journeys are crowded, and hardly any is cancelled', () => {
  const random = createRandom('saturday');
  const journeys = Array.from({ length: 30 }, () => random.pick(city.stops).name).flatMap(
    (name) => plan('2026-03-07T15:00', name, 'Stadion Zuiderkruis').journeys,
  );
  const shareOf = (holds: (journey: Journey) => boolean) => journeys.filter(holds).length / journeys.length;
  expect(shareOf(({ crowdingIndicator }) => crowdingIndicator === 'Crowded')).toBeLessThan(0.25);
  expect(shareOf(({ isCancelledJourney }) => isCancelledJourney)).toBeLessThan(0.03);
});

test.each<[keyof typeof rareCases, (journey: Journey) => unknown]>([
  ['cancelledTrip', ({ legs }) => legs[0]!.isCancelled],
  [
    'tripCancelledSoon',
    ({ isCancelledJourney, journeyId }) =>
      !isCancelledJourney && desk.planner.getPlannedJourney(journeyId, desk.now() + 5 * 60_000)!.isCancelledJourney,
  ],
  ['skippedStop', ({ legs }) => legs[0]!.isCancelled],
  ['lateTrain', ({ departureRealDatetime, departureDatetime }) => departureRealDatetime! > departureDatetime],
  ['missedChange', ({ isCancelledJourney, legs }) => isCancelledJourney && !legs.some((leg) => leg.isCancelled)],
  ['disturbedLeg', ({ legs }) => legs[0]!.disruptions?.[0]?.texts.nl],
  ['untoldDisruption', ({ legs }) => legs[0]!.disruptions?.some(({ texts }) => !texts.nl)],
  ['fullVehicle', ({ crowdingIndicator }) => crowdingIndicator === 'Full'],
])('the rare case %s is where it is said to be', (name, holds) => {
  const { now: moment, from, to, departure } = rareCases[name];
  const { journeys } = plan(moment, from, to);
  expect(journeys.filter(({ departureDatetime }) => departureDatetime.includes(`T${departure}`)).some(holds)).toBe(
    true,
  );
});

test('what stands in for the last journey of a page is not listed again on the next', () => {
  const question = ['2026-03-02T12:00', 'Lindenpark', 'Zandpadlaan'] as const;
  const first = plan(...question);
  const later = plan(...question, { requestType: 'Later', state: first.requestState });
  expect(first.journeys.at(-1)!.isCancelledJourney).toBe(true);
  const departures = [...first.journeys, ...later.journeys].map(({ departureDatetime }) => departureDatetime);
  expect(new Set(departures).size).toBe(departures.length);
});
