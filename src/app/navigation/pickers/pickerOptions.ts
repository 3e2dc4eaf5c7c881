import type { Coordinate } from '@/app/travel-information/location';
import type { TransportType } from '@/app/travel-information/transportType';

export interface LocationPickerOptions {
  includeFavorites: boolean;
  initialSearchText?: string;
}

export interface TravelLocationPickerOptions {
  type: 'from' | 'via' | 'to';
  enableBanner: boolean;
  initialSearchText?: string;
}

export interface MaasPickupLocationPickerOptions {
  /** Where the traveller wants to pick up a vehicle. */
  location: { displayName: string; coordinate: Coordinate };
  transportType: TransportType;
}
