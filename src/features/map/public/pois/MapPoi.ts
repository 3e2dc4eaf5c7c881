/*
 * Defines the service point of the map and makes it from a CMS entry, in which every field may be
 * absent. Only the location is required. Texts are trimmed, and a type that isn't known becomes
 * undefined, which keeps the point off the map.
 */
import type { CmsEntity } from '@/app/cms/cmsPage';
import type { Coordinate } from '@/app/travel-information/location';

/** In the order of the filter bar. */
export const mapPoiTypes = [
  'vendingMachineFull',
  'vendingMachineLight',
  'servicePoint',
  'serviceAndTickets',
  'AVM',
] as const;

/**
 * Follows the array above, but the compiler doesn't ask for a matching entry in `typeByCmsValue`:
 * a new type needs one there too.
 */
export type MapPoiType = (typeof mapPoiTypes)[number];

export interface MapPoiDto {
  name?: string;
  type?: string;
  location?: { lat: number; lon: number };
  address1?: string;
  address2?: string;
}

/** A service point. It has every member, also without a value: the map knows it by `address1`. */
export interface MapPoi {
  id: string;
  name: string | undefined;
  type: MapPoiType | undefined;
  location: Coordinate;
  address1: string | undefined;
  address2: string | undefined;
}

/**
 * The key type includes undefined, so an entry without a type can be looked up without a check.
 */
const typeByCmsValue = new Map<string | undefined, MapPoiType>([
  ['vending-machine-full', 'vendingMachineFull'],
  ['vending-machine-light', 'vendingMachineLight'],
  ['service-point', 'servicePoint'],
  ['service-and-tickets', 'serviceAndTickets'],
  ['AVM', 'AVM'],
]);

export function mapMapPoiDtoToDomain({ sys, fields }: CmsEntity<MapPoiDto>): MapPoi {
  // `getAllMapPois` maps all entries in one go, so a single one without a location fails the whole
  // call.
  if (!fields.location) throw new Error('Error mapping MapPoi: location property is absent');
  return {
    id: sys.id,
    name: fields.name?.trim(),
    type: typeByCmsValue.get(fields.type),
    location: { latitude: fields.location.lat, longitude: fields.location.lon },
    address1: fields.address1?.trim(),
    address2: fields.address2?.trim(),
  };
}
