/*
 * Splits each facility into no, one or several locations. A facility with differing modalities
 * becomes one location as a whole; otherwise each asset type yields one for itself or, outside a
 * station, one for each available vehicle. These paths all end in mapToMaasLocation, which throws
 * on required data that is absent, and unlessFaulty wraps the calls so that a fault costs one
 * vehicle, one asset type or one facility. Faults in fares are caught sooner and cost just the
 * ladder.
 */
import { type MaasTransport, maasTransportModes } from '@/features/planner/public/transport/modes';
import type { MaasMetaData } from '../providers/MaasProviderMetaData';
import { mapToModality } from '../providers/modalities';
import type { AssetDto, AssetTypeDto, FacilityDto } from './facilityDtos';
import { type FareDisplay, mapToFareDisplays } from './fareLadder';
import type { AvailableAssets, MaasAsset, MaasFacility, MaasLocation } from './MaasLocation';
import { mapToAsset, mapToFacility } from './mapFacility';

/** Turns facilities into points on the map. What can't be read is left out, and nothing else with it. */
export class MaasMapper {
  constructor(private readonly metaData: MaasMetaData) {}

  mapFacilityDtosToMaasLocations(facilities: readonly FacilityDto[]): MaasLocation[] {
    return facilities.flatMap((facility) => unlessFaulty(() => this.locationsOfFacility(facility)));
  }

  private locationsOfFacility(facility: FacilityDto): MaasLocation[] {
    const assetTypes = facility.assetTypes ?? [];
    if (assetTypes.length === 0) {
      console.warn(`Skipping facility with id ${facility.facilityId}: has no assetType(s)`);
      return [];
    }
    // A count that the provider left out is not 0, so such a facility goes on and is counted as
    // zero later.
    if (assetTypes.every((assetType) => assetType.numberOfAssetsAvailable === 0)) return [];
    // No asset type is passed on for a mixed facility, so its location has an empty fare ladder.
    if (assetTypes.length > 1 && !haveAllSameModality(assetTypes)) return [this.mapToMaasLocation(facility)];
    return assetTypes.flatMap((assetType) => this.locationsOfAssetType(facility, assetType));
  }

  private locationsOfAssetType(facility: FacilityDto, assetType: AssetTypeDto): MaasLocation[] {
    const isStation = facility.typeOfFacility === 'Rentalstation' || facility.typeOfFacility === 'Virtualstation';
    const vehicles = (assetType.assets ?? []).filter(({ assetStatus }) => assetStatus === 'Available');
    // Without an available vehicle the location stands at the facility's own coordinates, and is
    // dropped if there are none.
    if (isStation || vehicles.length === 0) return unlessFaulty(() => [this.mapToMaasLocation(facility, assetType)]);
    // Wrapped one by one, so that a vehicle without a position, say, doesn't take the rest of its
    // fleet along.
    return vehicles.flatMap((vehicle) => unlessFaulty(() => [this.mapToMaasLocation(facility, assetType, vehicle)]));
  }

  private mapToMaasLocation(dto: FacilityDto, assetType?: AssetTypeDto, vehicle?: AssetDto): MaasLocation {
    // Counts cover the whole facility, even when the location stands for a single vehicle.
    const counts = mapToAvailableAssets(dto.assetTypes ?? []);
    // The order follows maasTransportModes and not the provider's list. It matters, because the
    // marker takes its icon from the first one.
    const modalities = maasTransportModes.filter((modality) => counts[modality] > 0);
    const facility = mapToFacility(dto);
    const asset = vehicle && mapToAsset(vehicle);
    // mapToAsset throws when a vehicle has no coordinates, so the facility's are used just for
    // locations without a vehicle.
    const markerCoordinates = asset?.coordinates ?? facility.coordinates;
    if (!markerCoordinates) {
      throw new Error(
        `Could not map to maasLocation, both facility coordinates and asset coordinates are absent of ${facility.facilityId}`,
      );
    }
    const id = asset?.assetId ?? facility.facilityId;
    return {
      id,
      displayName: makeMaasLocationDisplayName(facility, asset),
      markerCoordinates,
      facility: { ...facility, metadata: this.getModalityMetaData(facility.brand, modalities) },
      numberOfAvailableAssets: counts,
      modalities,
      fareDisplays: fareLadderOf(id, assetType),
      asset,
      type: 'maasLocation',
    };
  }

  /**
   * The content describes one kind of vehicle, so a location with none or several gets none: with
   * bicycles and mopeds, `others` holds one and the result is undefined.
   */
  private getModalityMetaData(brand: string, [modality, ...others]: MaasTransport[]) {
    return modality && others.length === 0 ? this.metaData.get(brand)?.getModalityMetaData(modality) : undefined;
  }
}

function makeMaasLocationDisplayName({ brand, address }: MaasFacility, asset?: MaasAsset): string {
  if (asset?.name) return asset.name;
  return address.street ? [brand, address.street, address.houseNumber].join(' ') : brand;
}

/**
 * Asset types without a modality are ignored. If none has one, the set is empty and the answer is
 * false.
 */
function haveAllSameModality(assetTypes: readonly AssetTypeDto[]): boolean {
  return new Set(assetTypes.map(({ assetModality }) => assetModality?.modality).filter(Boolean)).size === 1;
}

/**
 * Adds up the asset types by modality: fleets of 2 and 3 mopeds make 5. One without a modality is
 * passed over, and an absent count adds nothing.
 */
function mapToAvailableAssets(assetTypes: readonly AssetTypeDto[]): AvailableAssets {
  const counts = { publicBicycle: 0, publicElectricBicycle: 0, publicMoped: 0 };
  for (const { assetModality, numberOfAssetsAvailable } of assetTypes) {
    if (assetModality?.modality) counts[mapToModality(assetModality.modality)] += numberOfAssetsAvailable ?? 0;
  }
  return counts;
}

/**
 * Has its own catch inside that of the location, so a fault in the fares ends here with an empty
 * ladder.
 */
function fareLadderOf(id: string, assetType?: AssetTypeDto): FareDisplay[] {
  try {
    return mapToFareDisplays(assetType?.bookingInfo?.fares ?? []);
  } catch (error) {
    console.warn(`Could not map fares of maasLocation ${id}: ${(error as Error).message}`);
    return [];
  }
}

/**
 * Takes a function and not a result, because the mapping has to run inside the `try`. The empty
 * list vanishes in the caller's flatMap.
 */
function unlessFaulty(map: () => MaasLocation[]): MaasLocation[] {
  try {
    return map();
  } catch (error) {
    console.error(error);
    return [];
  }
}
