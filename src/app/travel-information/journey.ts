import type { LegDisruption } from './disruption';
import type { FareInfo } from './fare';
import type { Coordinate } from './location';
import type { TransportType } from './transportType';

/** Crowding of a vehicle; "Unknown" means that nothing is known of it. */
export type Occupancy = 'Empty' | 'Calm' | 'Average' | 'Crowded' | 'Full' | 'Unknown';

/** "None" for a movement, otherwise something done at one place. */
export type SpecialLegAction = 'None' | 'RentVehicle' | 'ReturnVehicle' | 'ParkVehicle' | 'RetrieveVehicle';

interface ModalityModel {
  transportType: TransportType;
  /** Product name, for instance of a train. */
  name?: string | null;
}

export interface LegEndpoint {
  id?: string | null;
  displayName?: string | null;
  /** "LatLong" marks a bare coordinate without a name. */
  locationType: string;
  coordinate: Coordinate;
  datetime?: string | null;
  realDatetime?: string | null;
  platform?: string | null;
  platformChange?: string | null;
  isVia: boolean;
}

export interface LegCall {
  location: { id?: string | null; displayName: string; coordinate: Coordinate };
  platform?: string | null;
  departureDatetime?: string | null;
  arrivalDatetime?: string | null;
  departureRealDatetime?: string | null;
  arrivalRealDatetime?: string | null;
}

export interface LegRoute {
  geography: Coordinate[];
  area?: {
    minLatitude?: number | null;
    maxLatitude?: number | null;
    minLongitude?: number | null;
    maxLongitude?: number | null;
  } | null;
}

export interface JourneyLeg {
  id?: string | null;
  modalityModel: ModalityModel;
  departure: LegEndpoint;
  arrival: LegEndpoint;
  departureDatetime?: string | null;
  arrivalDatetime?: string | null;
  calls: LegCall[];
  route?: LegRoute | null;
  specialLegAction: SpecialLegAction;
  durationInMinutes?: number | null;
  numberOfStopovers?: number | null;
  operatorName?: string | null;
  destination?: string | null;
  linePublicName?: string | null;
  isCancelled: boolean;
  crowdingIndicator?: Occupancy | null;
  isWheelchairAccessible: string;
  disruptions?: LegDisruption[] | null;
}

export interface Journey {
  journeyId: string;
  legs: JourneyLeg[];
  departureDatetime: string;
  arrivalDatetime: string;
  departureRealDatetime?: string | null;
  /** With a capital T, unlike all its neighbours. */
  arrivalRealDateTime?: string | null;
  durationInMinutes: number | null;
  numberOfChanges: number | null;
  crowdingIndicator?: Occupancy | null;
  isCancelledJourney: boolean;
  isChangedJourney: boolean;
  wheelchairAccessibility: string;
  fareInfo: FareInfo | null;
  /** Set by the app on a journey whose last mile was planned again with a chosen pickup location. */
  isLastMileReplanned?: boolean;
}
