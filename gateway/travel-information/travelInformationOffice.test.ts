import { DateTime } from 'luxon';
import { JWTGenerator } from '@/app/gateway/JWTGenerator';
import type { GetJourneysRequest } from '@/app/travel-information/journeyPlanning';
import {
  getFerryStops,
  getJourneyByNumber,
  getJourneys,
  getLastMileJourneyById,
  getLinesByOwner,
  getLocations,
  getPlannedJourney,
  getStopsByCircle,
  getStopsByCodes,
  getStopsByQuery,
  getVehiclePosition,
  getVisits,
} from '@/app/travel-information/travelInformation';
import { configureVelunoSharedServices } from '@/app/travel-information/travelInformationClient';
import { distanceInMetres } from '../city/geography/plane';
import { theCity } from '../city/theCity';
import { startTestGateway, type TestGateway } from '../testGateway';

const rushHour = DateTime.fromISO('2026-03-03T17:10:20');
const city = theCity();
const [centre, suburb] = [city.stops.find(({ modes }) => modes.length > 2)!, city.stops.at(-1)!];

let now = rushHour;
let gateway: TestGateway;

beforeAll(openGateway);
afterAll(() => gateway.close());
beforeEach(() => {
  now = rushHour;
});

async function openGateway() {
  gateway = await startTestGateway({ clock: { now: () => now } });
  const headers = { Authorization: `Bearer ${new JWTGenerator().generate()}` };
  configureVelunoSharedServices({ baseURL: `${gateway.url}/api`, headers, timeoutMillis: 15_000 });
}

function from(fromId: string, toId: string, more: Partial<GetJourneysRequest> = {}): GetJourneysRequest {
  return { requestType: 'Departure', fromId, toId, datetime: now.toUTC().toISO()!, ...more };
}

test('a visit, its trip and its vehicle tell the same times', async () => {
  const visits = await getVisits({
    stopCodes: [centre.code],
    stopType: 'Cluster',
    previewInterval: 60,
    passageType: 'Departure',
  });
  let onTheWay = 0;
  for (const visit of visits.filter(({ transportType }) => transportType !== 'Train')) {
    const { aimedDateTime, expectedDateTime, sideCode } = visit.departureGroup!;
    const { dataOwnerCode, journeyNumber } = visit;
    const trip = { dataOwnerCode, journeyNumber, linePlanningNumber: visit.linePlanningNumber! };
    const { journeys } = await getJourneyByNumber({ ...trip, datetime: aimedDateTime });
    const call = journeys[0]!.calls.find(({ stop }) => stop.clusterCode === centre.code)!;

    expect(call).toMatchObject({
      plannedDepartureDatetime: aimedDateTime,
      actualDepartureDatetime: expectedDateTime ?? null,
      callStatus: visit.cancelled ? 'Cancelled' : 'Planned',
    });
    expect(city.quayByCode.get(call.stop.quayCode!)!.platform).toBe(sideCode);

    const { lastPosition, futurePosition } = await getVehiclePosition({ ...trip, operatingDate: aimedDateTime });
    expect(journeys[0]!.vehicle?.coordinate).toEqual(lastPosition?.coordinate);
    if (!lastPosition || !expectedDateTime) continue;
    onTheWay++;
    // Half a minute before it leaves, a vehicle is near the stop.
    now = DateTime.fromISO(expectedDateTime).minus({ seconds: 30 });
    const arriving = await getVehiclePosition({ ...trip, operatingDate: aimedDateTime });
    expect(distanceInMetres(arriving.lastPosition!.coordinate!, call.stop.coordinate)).toBeLessThan(700);
    now = rushHour;
    expect(Date.parse(futurePosition!.time!)).toBeGreaterThan(now.toMillis());
  }
  expect(onTheWay).toBeGreaterThan(10);
});

test('a stop has one coordinate in every answer', async () => {
  const [byCode] = await getStopsByCodes({ stopCodes: [suburb.code, 'nowhere'] });
  const { coordinate } = byCode!;
  expect(await getStopsByCircle({ ...coordinate, radius: 0 })).toEqual([byCode]);
  expect(await getStopsByQuery({ searchString: suburb.code })).toEqual([byCode]);
  expect(await getLocations({ query: suburb.code, locationTypes: ['Stop', 'Station'] })).toEqual([
    expect.objectContaining({ id: suburb.code, coordinate }),
  ]);
  const { journeys } = await getJourneys(from(centre.code, suburb.code));
  const arrivals = journeys.map(({ legs }) => legs.at(-1)!);
  expect(arrivals.map(({ arrival }) => arrival.coordinate)).toEqual(arrivals.map(() => coordinate));
  expect(arrivals.map(({ calls }) => calls.at(-1)!.location.coordinate)).toEqual(arrivals.map(() => coordinate));
});

test('the pages of a search follow each other without a gap or a repetition', async () => {
  const first = await getJourneys(from(centre.code, suburb.code));
  const next = (requestType: 'Earlier' | 'Later', state: string) =>
    getJourneys(from(centre.code, suburb.code, { requestType, state }));
  const later = await next('Later', first.requestState);
  const backAgain = await next('Earlier', later.requestState);

  const best = first.journeys[first.selectedJourneyIndex!]!;
  expect(Date.parse(best.departureDatetime)).toBeGreaterThanOrEqual(now.startOf('minute').toMillis());
  const ids = [...first.journeys, ...later.journeys].map(({ journeyId }) => journeyId);
  expect(new Set(ids).size).toBe(ids.length);
  expect(ids).toEqual(expect.arrayContaining(backAgain.journeys.map(({ journeyId }) => journeyId)));
  expect(backAgain.journeys.at(-1)!.journeyId).toBe(first.journeys.at(-1)!.journeyId);
});

test('a journey can be asked for again after a restart, and tells the news of its day', async () => {
  const { journeys } = await getJourneys(from(centre.code, suburb.code));
  await gateway.close();
  await openGateway();
  for (const journey of journeys) {
    expect(await getPlannedJourney({ journeyId: journey.journeyId })).toEqual({ journeys: [journey] });
  }
  now = rushHour.plus({ days: 20 });
  const [old] = (await getPlannedJourney({ journeyId: journeys[0]!.journeyId })).journeys;
  expect(old!.departureDatetime).toBe(journeys[0]!.departureDatetime);
});

test('the last mile of a journey begins where the traveller takes the shared vehicle', async () => {
  const bikes = { lastMile: 'PublicBicycle', isStrictTravel: true } as const;
  const { journeys } = await getJourneys(from(suburb.code, centre.code, bikes));
  const journey = journeys.at(-1)!;
  expect(journey.legs.slice(-2)).toMatchObject([{ specialLegAction: 'RentVehicle' }, { specialLegAction: 'None' }]);

  const taken = journey.legs.at(-1)!.departure.id!;
  const other = city.sharedVehicles.find(
    ({ id, kind, fleets }) => id !== taken && kind !== 'Freefloating' && fleets[0]?.modality === 'publicBicycle',
  )!;
  const request = { journeyId: journey.journeyId, includeVehicleDropOff: false };
  const [replanned] = (await getLastMileJourneyById({ ...request, pickupLocation: other.id })).journeys;
  expect(replanned!.legs.at(-1)!.departure.id).toBe(other.id);
  expect(await getPlannedJourney({ journeyId: replanned!.journeyId })).toEqual({ journeys: [replanned] });
  expect(await getLastMileJourneyById({ ...request, pickupLocation: 'gone' })).toEqual({ journeys: [] });
});

test('no journey leads by a pickup that no street leads to', async () => {
  const stop = city.stops.find(({ name }) => name === 'Hazendreef')!;
  const wishes = { lastMile: 'PublicBicycle', isStrictTravel: true } as const;
  const { journeys } = await getJourneys(from(stop.code, '@52.408399,4.941949', wishes));
  const request = { journeyId: journeys[0]!.journeyId, pickupLocation: 'SV1081', includeVehicleDropOff: false };
  expect(await getLastMileJourneyById(request)).toEqual({ journeys: [] });
});

const farAway = '@52.1,5.9';
const allLines = ['Bus', 'Tram', 'Metro', 'Ferry', 'Train'] as const;
const besideCentre = `@${centre.coordinate.latitude + 0.0005},${centre.coordinate.longitude}`;
const trainStation = city.stops.find(({ modes }) => modes.join() === 'Train')!;
const [, ferry] = city.stops.filter(({ modes }) => modes.includes('Ferry'));

test.each<[string, () => Promise<unknown>]>([
  ['IdenticalFromAndTo', () => getJourneys(from(centre.code, centre.code))],
  ['IdenticalFromAndVia', () => getJourneys(from(centre.code, suburb.code, { viaId: centre.code }))],
  ['IdenticalViaAndTo', () => getJourneys(from(centre.code, suburb.code, { viaId: suburb.code }))],
  ['InvalidDatetime', () => getJourneys(from(centre.code, suburb.code, { datetime: '2031-01-01T10:00:00Z' }))],
  ['NoLocationsFound', () => getLocations({ query: 'xyzzy' })],
  ['NoStopsFound', () => getStopsByQuery({ searchString: 'xyzzy' })],
  ['NoLinesFound', () => getLinesByOwner({ dataOwnerCode: 'NOBODY' })],
  ['NoStopsNearDeparture', () => getJourneys(from(farAway, centre.code))],
  ['NoStopsNearArrival', () => getJourneys(from(centre.code, farAway))],
  [
    'NoJourneysPossible',
    () => getJourneys(from(centre.code, suburb.code, { excludedTravelTransportTypes: [...allLines] })),
  ],
  [
    'NoRentalLocationsAtDeparture',
    () => getJourneys(from(farAway, centre.code, { firstMile: 'PublicMoped', isStrictTravel: true })),
  ],
  [
    'ReturnNotAllowed',
    () => getJourneys(from(centre.code, farAway, { lastMile: 'PublicMoped', isStrictTravel: true })),
  ],
  [
    'NoRentalLocationsAtArrival',
    () => getJourneys(from(centre.code, farAway, { lastMile: 'PublicBicycle', isStrictTravel: true })),
  ],
  ['WithinWalkingDistance', () => getJourneys(from(centre.code, besideCentre))],
  [
    'NoJourneysFound',
    () => getJourneys(from(centre.code, trainStation.code, { excludedTravelTransportTypes: ['Train'] })),
  ],
  ['NoJourneysFoundVelunoOnly', () => getJourneys(from(centre.code, trainStation.code, { isVelunoOnly: true }))],
  [
    'NoVisitsFound',
    () => getVisits({ stopCodes: ['nowhere'], stopType: 'Cluster', previewInterval: 60, passageType: 'Departure' }),
  ],
  ['NotFound', () => getPlannedJourney({ journeyId: 'no journey' })],
])('a plain question can fail with %s', async (errorType, ask) => {
  await expect(ask()).rejects.toMatchObject({ errorType, message: expect.any(String) });
});

test('a ferry stop can be found by the id of a leg that leaves it', async () => {
  const stops = await getStopsByQuery({ searchString: ferry!.code });
  expect((await getFerryStops()).filter(({ stopCode }) => stopCode === stops[0]!.stopCode)).toHaveLength(1);
});
