import type { NearByFacilitiesDto } from '@/features/shared-mobility/public/facilities/facilityDtos';
import { type Coordinate, distanceInMetres } from '../city/geography/plane';
import type { SharedModality, SharedVehicleLocation } from '../city/network/sharedVehicles';
import { theCity } from '../city/theCity';
import type { Office } from '../office';
import { listOf, moment, oneOf, record, shortText } from '../schema';
import { writeFacility } from './writeFacility';

interface Query {
  LocationValue: string;
  IncludeAssets: 'true' | 'false';
  Modalities?: SharedModality[];
}

const querystring = record(
  {
    LocationValue: { type: 'string', pattern: '^@-?\\d{1,2}(\\.\\d+)?,-?\\d{1,3}(\\.\\d+)?$' },
    IncludeAssets: oneOf('true', 'false'),
    IncludeServiceArea: oneOf('true', 'false'),
    DateTime: moment,
  },
  {
    ModalityClasses: listOf(shortText),
    Modalities: listOf(oneOf('publicBicycle', 'publicElectricBicycle', 'publicMoped')),
  },
);

const metresInSight = 1500;
const metresOnFoot = 1200;

export const nearbyFacilitiesOffice: Office = (routes) => {
  routes.get<{ Querystring: Query }>(
    '/locations/v3/nearby-facilities',
    { schema: { querystring } },
    async ({ query, headers }): Promise<NearByFacilitiesDto> => {
      const language = headers['accept-language'] === 'EN' ? 'en' : 'nl';
      const facilities = findNearby(query).map((location) =>
        writeFacility(location, language, query.IncludeAssets === 'true'),
      );
      return { facilities, success: true };
    },
  );
};

/** Whoever names a kind of vehicle is about to plan with it, and isn't offered one on the other side of the river. */
function findNearby({ LocationValue, Modalities }: Query): SharedVehicleLocation[] {
  const [latitude, longitude] = LocationValue.slice(1).split(',').map(Number) as [number, number];
  const centre = { latitude, longitude };
  const { sharedVehicles, walkingMap } = theCity();
  const isNear = ({ coordinate }: { coordinate: Coordinate }) =>
    distanceInMetres(centre, coordinate) <= metresInSight &&
    (!Modalities || walkingMap.between(centre, coordinate, metresOnFoot) <= metresOnFoot);

  return sharedVehicles.flatMap((location) => {
    const fleets = location.fleets.filter(({ modality }) => Modalities?.includes(modality) ?? true);
    if (location.kind !== 'Freefloating') return fleets.length > 0 && isNear(location) ? [{ ...location, fleets }] : [];
    const near = fleets.map((fleet) => ({ ...fleet, vehicles: fleet.vehicles.filter(isNear) }));
    return near.some(({ vehicles }) => vehicles.length > 0) ? [{ ...location, fleets: near }] : [];
  });
}
