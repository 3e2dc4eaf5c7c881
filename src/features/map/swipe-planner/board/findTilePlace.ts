import { toMillis } from '@/app/time/toMillis';
import { withTimeout } from '@/app/time/waiting';
import type { Coordinate } from '@/app/travel-information/location';
import { getLocations } from '@/app/travel-information/travelInformation';
import type { GivenLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { getDutchName, getName, type TouchSwipePoi } from '../../public/pois/TouchSwipePoi';

/**
 * The place that a tile stands for. A tile has the id by which the planner knows its place, but shared vehicles are
 * looked for around the place itself. Where that can't be found out, the journey is planned all the same.
 */
export async function findTilePlace(poi: TouchSwipePoi): Promise<GivenLocation> {
  const coordinate = readCoordinate(poi.ov9292Location) ?? (await lookUp(poi).catch(() => undefined));
  return {
    type: 'Poi',
    id: poi.ov9292Location,
    displayName: getName(poi),
    coordinate: coordinate ?? { latitude: 0, longitude: 0 },
  };
}

/** A tile of the traveller's own stands for a spot on the map: "@52.37,4.9". */
function readCoordinate(id: string): Coordinate | undefined {
  const [, latitude, longitude] = /^@([-\d.]+),([-\d.]+)$/.exec(id) ?? [];
  return latitude && longitude ? { latitude: Number(latitude), longitude: Number(longitude) } : undefined;
}

async function lookUp(poi: TouchSwipePoi): Promise<Coordinate | undefined> {
  const found = await withTimeout(getLocations({ query: getDutchName(poi) }), toMillis({ seconds: 3 }));
  return found.find(({ id }) => id === poi.ov9292Location)?.coordinate;
}
