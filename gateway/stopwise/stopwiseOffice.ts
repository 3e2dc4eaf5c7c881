import type { QuayDto } from '@/features/departures/public/stopwise/quays/QuayDto';
import type { Quay } from '../city/network/stop';
import { theCity } from '../city/theCity';
import type { Office } from '../office';

const corners = ['topLeftLat', 'topLeftLong', 'bottomRightLat', 'bottomRightLong'] as const;

const areaSchema = {
  type: 'object',
  required: corners,
  properties: Object.fromEntries(corners.map((corner) => [corner, { type: 'number' }])),
};

/** The quays of the city, with what its surveyors measured. */
export const stopwiseOffice: Office = (routes) => {
  routes.get<{ Querystring: Record<(typeof corners)[number], number> }>(
    '/stopwise/Quays/GeoArea',
    { schema: { querystring: areaSchema } },
    ({ query: area }) =>
      [...theCity().quayByCode.values()]
        .filter(({ coordinate: { latitude } }) => latitude <= area.topLeftLat && latitude >= area.bottomRightLat)
        .filter(({ coordinate: { longitude } }) => longitude >= area.topLeftLong && longitude <= area.bottomRightLong)
        .map(writeQuay),
  );

  // A wildcard, because the quays of a trip are longer than a parameter may be. Unknown ones are left out.
  routes.get<{ Params: { '*': string } }>('/stopwise/Quays/Ids/*', ({ params }) =>
    params['*']
      .split(',')
      .flatMap((id) => theCity().quayByCode.get(id) ?? [])
      .map(writeQuay),
  );

  routes.get<{ Params: { id: string } }>('/stopwise/Quays/:id', ({ params: { id } }, reply) => {
    const quay = theCity().quayByCode.get(id);
    return quay ? writeQuay(quay) : reply.status(404).send({ message: `No such quay: ${id}` });
  });
};

function writeQuay({ code, stop, type, mode, coordinate, street, location, platform, bearing, survey }: Quay): QuayDto {
  return {
    id: code,
    name: stop.name,
    type,
    stopPlaceId: stop.code,
    transportMode: mode.toLowerCase(),
    ...coordinate,
    town: stop.place,
    street: street ?? null,
    location: location ?? null,
    stopSideCode: platform ?? null,
    bearing,
    ...survey,
  };
}
