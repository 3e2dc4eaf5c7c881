import type { Coordinate } from '@/app/travel-information/location';
import type { Dayslot } from '@/app/travel-information/slots';
import type { MaasTransport } from '@/features/planner/public/transport/modes';
import type { MaasModalityMetaData } from '../providers/MaasProviderMetaData';
import type { FareDisplay } from './fareLadder';

declare module '@/app/navigation/RouteRecords' {
  interface RouteRecords {
    MaasLocation: MaasLocation;
  }
}

export const typesOfFacility = ['Rentalstation', 'Freefloating', 'Virtualstation'] as const;
export const assetStatuses = ['Available', 'Reserved', 'Disabled'] as const;
export const modalityClasses = ['Charging', 'Parking', 'Rental'] as const;

type TypeOfFacility = (typeof typesOfFacility)[number];
type AssetStatus = (typeof assetStatuses)[number];
type ModalityClass = (typeof modalityClasses)[number];
export type AvailableAssets = Record<MaasTransport, number>;

/** A point where shared vehicles stand: a station, or one vehicle of a free-floating fleet. */
export interface MaasLocation {
  /** The vehicle's, else the facility's; a station with two fleets of one kind gives two locations with one id. */
  id: string;
  displayName: string;
  markerCoordinates: Coordinate;
  facility: MaasFacility;
  /** Of the whole facility. */
  numberOfAvailableAssets?: AvailableAssets;
  /** The kinds of which any are available. */
  modalities?: MaasTransport[];
  fareDisplays: FareDisplay[];
  asset?: MaasAsset;
  type: 'maasLocation';
}

export interface MaasFacility {
  facilityId: string;
  /** One of `brands`, or whatever an unknown provider calls itself. */
  brand: string;
  openingHourSummary?: string;
  type: TypeOfFacility;
  coordinates?: Coordinate;
  address: MaasAddress;
  serviceHours: ServiceHour[];
  url?: string;
  /** Only where one kind of vehicle is available. */
  metadata?: MaasModalityMetaData;
}

export interface MaasAddress {
  street?: string;
  houseNumber?: string;
  place?: string;
  zipCode?: string;
}

export interface MaasAsset {
  assetId: string;
  name?: string;
  modalityClass: ModalityClass;
  coordinates: Coordinate;
  status: AssetStatus;
  /** Percent. */
  stateOfCharge?: number;
  /** Kilometres an hour. */
  maxSpeed?: number;
  modality: MaasTransport;
}

export interface ServiceHour {
  dayOfWeek: Dayslot;
  startTime?: string;
  endTime?: string;
  endTimeOffset?: number;
}
