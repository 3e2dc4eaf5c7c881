export interface Coordinate {
  latitude: number;
  longitude: number;
}

export type JourneyAdviceLocationType =
  'Stop' | 'Station' | 'Place' | 'Street' | 'Address' | 'Postcode' | 'Poi' | 'LatLong';

export type TransportLocationType =
  | 'BusStation'
  | 'BusStop'
  | 'FerryPort'
  | 'MetroBusStation'
  | 'MetroBusStop'
  | 'MetroStation'
  | 'MetroTramStation'
  | 'MetroTramStop'
  | 'TrainStation'
  | 'TramBusStation'
  | 'TramBusStop'
  | 'TramStation'
  | 'TramStop';

/** A place to travel from or to, as the location search gives it and as the app stores it. */
export interface JourneyAdviceLocation {
  id?: string;
  displayName: string;
  type?: JourneyAdviceLocationType;
  coordinate: Coordinate;
  placeName?: string;
  /** Names the modes that serve a stop or station, in Dutch. */
  typeDescription?: string;
  transportLocationType?: TransportLocationType;
  isVisuallyAccessible: string;
  isPhysicalDisabledAccessible: string;
}

export interface GetLocationsRequest {
  query: string;
  locationTypes?: JourneyAdviceLocationType[];
}

export interface GetNearbyLocationsRequest {
  /** "@", latitude, "," and longitude. */
  locationId: string;
  locationTypes: JourneyAdviceLocationType[];
}
