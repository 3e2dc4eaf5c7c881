import { DateTime } from 'luxon';
import { toTravelOptions } from '@/app/settings/travelOptions';
import type { Journey, JourneyLeg } from '@/app/travel-information/journey';
import { getLocations } from '@/app/travel-information/travelInformation';
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../gateway/testGateway';
import { PlanJourneyLocation } from '../public/places/PlanJourneyLocation';
import { JourneyDateTime } from '../public/planning/JourneyDateTime';
import type { JourneyOptions } from '../public/planning/JourneyOptions';
import { planJourneys } from '../public/planning/planJourneys';

const now = DateTime.fromISO('2026-03-02T11:00:00');
const defaults = toTravelOptions({ isDeveloperMode: false, isTestMode: false });
let gateway: TestGateway;

beforeAll(async () => {
  gateway = await startTestGateway({ clock: { now: () => now } });
  await startTestApp({ gateway });
});
afterAll(() => gateway.close());

const find = async (query: string) => new PlanJourneyLocation((await getLocations({ query }))[0]!);

/** Between several pairs of places, so that each option has something to change. */
async function plan(options: Partial<JourneyOptions>): Promise<Journey[]> {
  const pairs = [
    ['Stadion Zuiderkruis', 'Dierenpark Hertenkamp'],
    ['Zwembad De Fuut', 'Museum De Ververij'],
    ['Lindenpark', 'Elzenmeer'],
  ] as const;
  const pages = pairs.map(async ([from, to]) =>
    planJourneys({
      requestType: 'Departure',
      locationFrom: await find(from),
      locationTo: await find(to),
      dateTime: new JourneyDateTime(now),
      journeyOptions: { ...defaults, ...options },
    }),
  );
  return (await Promise.all(pages)).flatMap(({ journeys }) => journeys);
}

const isWalk = (leg: JourneyLeg) => leg.modalityModel.transportType === 'Walk';
const ridesOf = ({ legs }: Journey) => legs.filter((leg) => !isWalk(leg));

function minutesToChange(journey: Journey): number[] {
  const rides = ridesOf(journey);
  return rides.slice(1).map((ride, index) => {
    const arrival = DateTime.fromISO(rides[index]!.arrivalDatetime!);
    return DateTime.fromISO(ride.departureDatetime!).diff(arrival).as('minutes');
  });
}

test.each<[Partial<JourneyOptions>, (journey: Journey) => boolean]>([
  [
    { excludedTransportTypes: ['Metro'] },
    ({ legs }) => legs.every((leg) => leg.modalityModel.transportType !== 'Metro'),
  ],
  [{ extraTransferTimeInMinutes: 10 }, (journey) => minutesToChange(journey).every((minutes) => minutes >= 10)],
  [{ accessibleJourney: true }, (journey) => journey.wheelchairAccessibility === 'Accessible'],
])('with %j all journeys are as asked, and without it not', async (options, isAsAsked) => {
  expect((await plan({})).every(isAsAsked)).toBe(false);
  const journeys = await plan(options);
  expect(journeys.length).toBeGreaterThan(0);
  expect(journeys.filter((journey) => !isAsAsked(journey))).toEqual([]);
});

test('every journey passes the via', async () => {
  const journeys = await plan({ via: await find('Zoutwaag') });
  const vias = journeys.map(({ legs }) => legs.find((leg) => leg.departure.isVia)?.departure.displayName);
  expect(new Set(vias)).toEqual(new Set(['Zoutwaag']));
});

test('a slow walker gets more time for the walk to the stop', async () => {
  const collection = { ...defaults.maxTravelTimeAndSpeedCollection, Walk: { maxTravelTime: 20, speed: 2 } };
  const [usual] = await plan({});
  const [slow] = await plan({ maxTravelTimeAndSpeedCollection: collection });
  expect(slow!.legs[0]!.durationInMinutes).toBeGreaterThan(usual!.legs[0]!.durationInMinutes!);
});
