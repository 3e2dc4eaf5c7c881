// The answer of the nearby-facilities service, as far as the app reads it. Providers leave out what they please.

export interface NearByFacilitiesDto {
  facilities?: FacilityDto[];
  success?: boolean;
}

export interface FacilityDto {
  facilityId?: string;
  typeOfFacility?: string;
  openingHourSummary?: string;
  provider?: ProviderDto;
  address?: AddressDto;
  serviceHours?: ServiceHourDto[];
  assetTypes?: AssetTypeDto[];
}

interface ProviderDto {
  brand?: string;
  url?: string;
  conditionsUrl?: string;
}

interface AddressDto {
  street?: string;
  houseNumber?: string;
  place?: string;
  zipCode?: string;
  coordinates?: CoordinatesDto;
}

export interface CoordinatesDto {
  latitude?: number;
  longitude?: number;
}

export interface ServiceHourDto {
  dayOfWeek?: string;
  startTime?: string;
  endTime?: string;
  /** Days between the start and the end. */
  endTimeOffset?: number;
}

export interface AssetTypeDto {
  assetModality?: AssetModalityDto;
  numberOfAssetsAvailable?: number;
  bookingInfo?: BookingInfoDto;
  assets?: AssetDto[];
}

interface AssetModalityDto {
  modality?: string;
}

interface BookingInfoDto {
  fares?: FareDto[];
}

/** What the time from `unitFrom` to `unitTo` adds to the price. */
export interface FareDto {
  timeUnit?: string;
  unitFrom?: number;
  unitTo?: number;
  amount?: number;
  currency?: string;
}

export interface AssetDto {
  assetId?: string;
  name?: string;
  brand?: string;
  modality?: string;
  modalityClass?: string;
  assetStatus?: string;
  stateOfCharge?: number;
  maxSpeed?: number;
  coordinates?: CoordinatesDto;
}
