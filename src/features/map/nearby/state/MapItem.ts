/*
 * Joins the three kinds of item on the map in one union. They share no tag, so the guards tell
 * them apart by a property, and the id and the coordinate are read through those guards.
 */
import type { Coordinate } from '@/app/travel-information/location';
import type { Stop } from '@/app/travel-information/stop';
import type { MaasLocation } from '@/features/shared-mobility/public/facilities/MaasLocation';
import type { MapPoi } from '../../public/pois/MapPoi';

export type MapItem = Stop | MapPoi | MaasLocation;

export function isStop(item: MapItem): item is Stop {
  return 'stopCode' in item;
}

export function isMaasLocation(item: MapItem): item is MaasLocation {
  return 'facility' in item;
}

/**
 * The test is for the presence of `address1`, so a point where it is undefined passes too.
 */
export function isServicePoint(item: MapItem): item is MapPoi {
  return !isStop(item) && !isMaasLocation(item) && 'address1' in item;
}

export function idOf(item: MapItem): string {
  return isStop(item) ? item.stopCode : item.id;
}

export function coordinateOf(item: MapItem): Coordinate {
  if (isStop(item)) return item.coordinate;
  return isMaasLocation(item) ? item.markerCoordinates : item.location;
}
