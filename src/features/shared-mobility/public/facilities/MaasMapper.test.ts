/*
 * Checks the mapping from facility DTOs to map locations through the mapper's one public method.
 * Small builders give a valid facility, fleet or moped, and a test spreads its own fault or
 * variation over that. The mapper logs what it leaves out, so the console is silenced before each
 * test and restored after it.
 */
import type { AssetDto, AssetTypeDto, FacilityDto, FareDto } from './facilityDtos';
import { MaasMapper } from './MaasMapper';

const coordinates = { latitude: 52.1, longitude: 4.9 };

/**
 * `more` is spread last, so a test can overwrite any default, even with undefined, as the case
 * without fleets does.
 */
function facility(facilityId: string, assetTypes: AssetTypeDto[], more: FacilityDto = {}): FacilityDto {
  const address = { coordinates };
  return { facilityId, typeOfFacility: 'Rentalstation', provider: { brand: 'check' }, address, assetTypes, ...more };
}

function fleet(modality: string, numberOfAssetsAvailable?: number, more: AssetTypeDto = {}): AssetTypeDto {
  return { assetModality: { modality }, numberOfAssetsAvailable, ...more };
}

function moped(assetId: string, more: AssetDto = {}): AssetDto {
  const kind = { brand: 'Check', modality: 'publicMoped', modalityClass: 'Rental' };
  return { assetId, ...kind, assetStatus: 'Available', coordinates, ...more };
}

/**
 * The empty map holds no provider content, so the facilities here get no metadata.
 */
const map = (...facilities: FacilityDto[]) => new MaasMapper(new Map()).mapFacilityDtosToMaasLocations(facilities);
const bicycles = [fleet('publicBicycle', 5)];

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

test('a station is one location whatever it holds, and each free vehicle of a fleet is one', () => {
  // Just m1 and m4 can become locations: m2 isn't available, and m3 has no position, which makes
  // its own mapping throw.
  const assets = [moped('m1'), moped('m2', { assetStatus: 'Reserved' }), moped('m3', { coordinates: {} }), moped('m4')];
  const locations = map(
    facility('mixed', [fleet('PublicMoped', 2, { assets }), ...bicycles]),
    facility('fleet', [fleet('publicMoped', 3, { assets })], { typeOfFacility: 'freefloating', address: {} }),
  );
  // The lengths of the arrays must match too, so an extra location for m2 or m3 would fail here.
  expect(locations).toMatchObject([
    { id: 'mixed', displayName: 'Check', numberOfAvailableAssets: { publicBicycle: 5, publicMoped: 2 } },
    { id: 'm1', modalities: ['publicMoped'], facility: { type: 'Freefloating' } },
    { id: 'm4' },
  ]);
});

test.each<[string, FacilityDto]>([
  ['is empty', facility('x', [fleet('publicBicycle', 0)])],
  ['has no fleets', facility('x', [], { assetTypes: undefined })],
  ['rents cars too', facility('x', [...bicycles, fleet('publicCar', 1)])],
  ['has no brand', facility('x', bicycles, { provider: {} })],
  ['stands nowhere', facility('x', bicycles, { address: { coordinates: { latitude: 0, longitude: 0 } } })],
  ['opens on an unknown day', facility('x', bicycles, { serviceHours: [{ dayOfWeek: 'Mon' }] })],
])('a facility that %s is left out, and no other', (_, faulty) => {
  // The faulty facility stands between two good ones, which shows that mapping goes on after it
  // and keeps the order.
  expect(map(facility('a', bicycles), faulty, facility('b', bicycles)).map(({ id }) => id)).toEqual(['a', 'b']);
});

test('fares add up step by step; a faulty one costs the ladder, but not the location', () => {
  // Reading `[0]!` would throw if the location were gone, so an empty ladder below also proves
  // that the location is still there.
  const ladderOf = (...fares: FareDto[]) =>
    map(facility('a', [fleet('publicBicycle', 1, { bookingInfo: { fares } })]))[0]!.fareDisplays;
  const first = { timeUnit: 'Minutes', unitFrom: 0, unitTo: 30, amount: 0, currency: 'eur' };
  const second = { ...first, unitFrom: 30, unitTo: 60, amount: 1.5 };

  // The later fare is passed first to show the sorting. Each step adds 30 minutes, and 0 + 1.5
  // makes the second total.
  expect(ladderOf(second, first)).toEqual([
    { durationInMinutes: 30, fare: 0, currency: 'EUR' },
    { durationInMinutes: 60, fare: 1.5, currency: 'EUR' },
  ]);
  expect(ladderOf(first, { ...second, currency: 'USD' })).toEqual([]);
  expect(ladderOf(first, { ...second, amount: undefined })).toEqual([]);
});
