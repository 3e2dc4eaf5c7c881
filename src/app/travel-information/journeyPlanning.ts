import type { Journey } from './journey';
import type { TransportType } from './transportType';

export type JourneyRequestType = 'Departure' | 'Arrival' | 'Earlier' | 'Later';

export interface GetJourneysRequest {
  requestType: JourneyRequestType;
  fromId: string;
  toId: string;
  viaId?: string | null;
  /** In UTC. */
  datetime: string;
  /** The `requestState` of the neighbouring page, for "Earlier" and "Later". */
  state?: string;
  showCrowdingIndicator?: boolean;
  fareType?: 'FareInfo';
  includeRoute?: boolean;
  lastMileOptionsLessWalking?: boolean;
  firstMileOptionsLessWalking?: boolean;
  /** Minutes added to each change. */
  interchangeTime?: number;
  planWithAccessibility?: boolean;
  isVelunoOnly?: boolean;
  excludedTravelTransportTypes?: TransportType[];
  /** Speeds in km/h, times in minutes. */
  lastMileOptionsUserSpeed?: number;
  lastMileOptionsUserMaxTravelTime?: number;
  firstMileOptionsUserSpeed?: number;
  firstMileOptionsUserMaxTravelTime?: number;
  firstMile?: TransportType;
  lastMile?: TransportType;
  /** Whether the shared vehicle asked for must be part of the journey. */
  isStrictTravel?: boolean;
  firstMileOptionsPickupLocation?: string;
}

export interface JourneysResponse {
  journeys: Journey[];
  /** Position of the journey that fits the requested moment best. */
  selectedJourneyIndex?: number;
  earlierJourneysPossible: boolean;
  laterJourneysPossible: boolean;
  requestState: string;
}

export interface GetPlannedJourneyRequest {
  journeyId: string;
}

export interface GetLastMileJourneyByIdRequest {
  journeyId: string;
  /** Id of a shared vehicle or of its rental location. */
  pickupLocation: string;
  includeVehicleDropOff: boolean;
}

export interface ValidDateRange {
  from?: string;
  until?: string;
}
