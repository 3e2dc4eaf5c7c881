/*
 * Tests the locations service through a whole test app and a test gateway, from request to mapped
 * result. The first test checks that the ids it returns are usable in the planner, and the second
 * when provider content is requested and when it is remembered. All tests share one gateway, while
 * start makes a new app for each.
 */
import { DateTime } from 'luxon';
import { defaultLocationLatLong as centre } from '@/app/location/geoLocation';
import { toTravelOptions } from '@/app/settings/travelOptions';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { JourneyDateTime } from '@/features/planner/public/planning/JourneyDateTime';
import { planJourneys } from '@/features/planner/public/planning/planJourneys';
import { maasTransportModes } from '@/features/planner/public/transport/modes';
import { startTestApp } from '@/testing/startTestApp';
import { startTestGateway, type TestGateway } from '../../../../../gateway/testGateway';
import { map_MaasTransport_to_MaasTransportType } from '../providers/modalities';
import { MaasLocationsService } from './MaasLocationsService';

/**
 * Used both as the gateway's clock and as the departure time, so that the offer and the journeys
 * belong to the same moment.
 */
const noon = DateTime.fromISO('2026-03-02T12:00');

let gateway: TestGateway;

beforeAll(async () => {
  gateway = await startTestGateway({ clock: { now: () => noon } });
});
// Undoes the failures a test has ordered, as the gateway is shared and the next test would meet
// them too.
afterEach(() => gateway.mend());
afterAll(() => gateway.close());

async function start() {
  const { injector, store } = await startTestApp({ gateway });
  return { service: injector.resolve(MaasLocationsService), options: toTravelOptions(store.getState().settings) };
}

const place = (coordinate: typeof centre) => new PlanJourneyLocation({ displayName: '', coordinate });

test.each(maasTransportModes)('every %s that is offered can begin a journey', async (modality) => {
  const { service, options } = await start();
  const locations = await service.getNearbyMaasLocations(centre, [modality]);
  // Without this check an empty answer would pass, because the loop below would have nothing to
  // test.
  expect(locations.length).toBeGreaterThan(0);

  for (const { id } of locations) {
    const firstMile = map_MaasTransport_to_MaasTransportType(modality)!;
    const { journeys } = await planJourneys({
      requestType: 'Departure',
      locationFrom: place(centre),
      locationTo: place({ latitude: 52.408399, longitude: 4.941949 }),
      dateTime: new JourneyDateTime(noon),
      journeyOptions: { ...options, firstMile, firstMileMaasLocationId: id },
    });
    // The planner has to depart from this very location in one of the legs of its first journey,
    // and not merely from one of the same kind.
    expect(journeys[0]!.legs.map(({ departure }) => departure.id)).toContain(id);
  }
});

test("vehicles come with their provider's content, which is asked for again only after a failure", async () => {
  const { service } = await start();
  // Only the provider content fails here, and that is enough to make the whole call reject.
  gateway.order('/cms/maas-provider', { status: 500 });
  await expect(service.getNearbyMaasLocations(centre)).rejects.toThrow();

  gateway.mend();
  // The same service succeeds after its failure, so a failed request is not what it remembers.
  const [moped] = await service.getNearbyMaasLocations(centre, ['publicMoped']);
  expect(moped!.facility.metadata).toMatchObject({ minimumFare: 1.3, fares: expect.stringContaining('Starting fee') });
  expect(moped!.facility.metadata!.howItWorks[0]!.imageLink).toMatch(/^\/\//);

  // The content fails once more, yet the call gives locations, which shows that it came from
  // memory this time.
  gateway.order('/cms/maas-provider', { status: 500 });
  await expect(service.getNearbyMaasLocations(centre)).resolves.not.toEqual([]);
});
