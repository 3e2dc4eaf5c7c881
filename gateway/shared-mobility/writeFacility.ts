import type { AssetTypeDto, FacilityDto } from '@/features/shared-mobility/public/facilities/facilityDtos';
import type { SharedFleet, SharedVehicleLocation } from '../city/network/sharedVehicles';
import { providers } from './providers';

export function writeFacility(
  location: SharedVehicleLocation,
  language: 'nl' | 'en',
  withAssets: boolean,
): FacilityDto {
  const { id, kind, brand, coordinate, street, houseNumber, place, zipCode, fleets } = location;
  const { openingHourSummary, serviceHours } = providers[brand]!;
  return {
    facilityId: id,
    typeOfFacility: kind,
    openingHourSummary: openingHourSummary[language],
    provider: { brand },
    // A free-floating fleet stands nowhere in particular.
    address: kind === 'Freefloating' ? { place } : { street, houseNumber, place, zipCode, coordinates: coordinate },
    serviceHours,
    assetTypes: fleets.map((fleet) => writeAssetType(fleet, brand, withAssets)),
  };
}

function writeAssetType({ modality, vehicles }: SharedFleet, brand: string, withAssets: boolean): AssetTypeDto {
  return {
    assetModality: { modality },
    numberOfAssetsAvailable: vehicles.filter(({ status }) => status === 'Available').length,
    bookingInfo: { fares: providers[brand]!.fares[modality] },
    assets: (withAssets ? vehicles : []).map(({ id, name, status, coordinate, stateOfCharge, maxSpeed }) => ({
      assetId: id,
      name,
      brand,
      modality,
      modalityClass: 'Rental',
      assetStatus: status,
      stateOfCharge,
      maxSpeed,
      coordinates: coordinate,
    })),
  };
}
