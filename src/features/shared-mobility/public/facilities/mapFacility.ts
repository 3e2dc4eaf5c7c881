/*
 * Maps a facility and a single vehicle from the provider's answer to the app's own types. Fields
 * that the app can't do without go through `required`, and fixed vocabularies through
 * requireSpelling; the optional ones are copied as they come. Nothing is caught here, so a fault
 * in one field, even in one service hour, fails the whole object and the caller decides what is
 * lost with it.
 */
import type { Coordinate } from '@/app/travel-information/location';
import { dayslots } from '@/app/travel-information/slots';
import { mapToBrand } from '../providers/brands';
import { mapToModality } from '../providers/modalities';
import { requireSpelling } from '../providers/spelling';
import type { AssetDto, CoordinatesDto, FacilityDto, ServiceHourDto } from './facilityDtos';
import {
  assetStatuses,
  type MaasAsset,
  type MaasFacility,
  modalityClasses,
  type ServiceHour,
  typesOfFacility,
} from './MaasLocation';

class RequiredMaasLocationKeyError extends Error {
  constructor(key: string) {
    super(`Could not map to MaasLocation, required key '${key}' is absent.`);
  }
}

/**
 * Coordinates may stay undefined, because a free-floating fleet can have no place of its own; the
 * caller then needs those of a vehicle.
 */
export function mapToFacility(dto: FacilityDto): MaasFacility {
  const facilityId = required(dto.facilityId, 'facilityId');
  const type = required(dto.typeOfFacility, 'typeOfFacility');
  const brand = required(dto.provider?.brand, 'brand');
  const { street, houseNumber, place, zipCode, coordinates } = dto.address ?? {};
  // An empty `url` counts as absent too and gives way to `conditionsUrl`.
  return {
    facilityId,
    brand: mapToBrand(brand),
    openingHourSummary: dto.openingHourSummary,
    type: requireSpelling(type, typesOfFacility, 'typeOfFacility'),
    coordinates: mapToCoordinate(coordinates),
    address: { street, houseNumber, place, zipCode },
    serviceHours: (dto.serviceHours ?? []).map(mapToServiceHour),
    url: dto.provider?.url || dto.provider?.conditionsUrl,
  };
}

/**
 * Unlike a facility, a vehicle must have a position, or this throws.
 */
export function mapToAsset(dto: AssetDto): MaasAsset {
  const assetId = required(dto.assetId, 'assetId');
  const coordinates = required(mapToCoordinate(dto.coordinates), 'coordinates');
  // Checked but not passed on: a vehicle without a brand fails, while the brand shown comes from
  // the facility.
  required(dto.brand, 'brand');
  const modality = required(dto.modality, 'modality');
  const modalityClass = required(dto.modalityClass, 'modalityClass');
  const status = required(dto.assetStatus, 'assetStatus');
  return {
    assetId,
    name: dto.name,
    modalityClass: requireSpelling(modalityClass, modalityClasses, 'modalityClass'),
    coordinates,
    status: requireSpelling(status, assetStatuses, 'assetStatus'),
    stateOfCharge: dto.stateOfCharge,
    maxSpeed: dto.maxSpeed,
    modality: mapToModality(modality),
  };
}

function mapToServiceHour({ dayOfWeek, startTime, endTime, endTimeOffset }: ServiceHourDto): ServiceHour {
  if (!dayOfWeek) throw new Error('dayOfWeek is absent');
  return { dayOfWeek: requireSpelling(dayOfWeek, dayslots, 'Dayslot'), startTime, endTime, endTimeOffset };
}

/** Providers write zero for a position that they don't know. */
function mapToCoordinate(dto: CoordinatesDto | undefined): Coordinate | undefined {
  // Both numbers have to be there and differ from zero, so a latitude without a longitude gives no
  // position at all.
  return dto?.latitude && dto.longitude ? { latitude: dto.latitude, longitude: dto.longitude } : undefined;
}

/**
 * Anything falsy fails, so an empty string is treated like an absent one. Don't use it for numbers
 * where 0 is a proper value.
 */
function required<Value>(value: Value | undefined, key: string): Value {
  if (!value) throw new RequiredMaasLocationKeyError(key);
  return value;
}
