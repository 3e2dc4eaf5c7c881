import type { Coordinate } from '../geography/plane';
import type { Accessibility } from '../network/stop';

/** Something to travel to, in the form in which the travel information lists locations. */
export interface Place {
  /** A stop's or station's id is its stop code. */
  id: string;
  displayName: string;
  type: 'Stop' | 'Station' | 'Place' | 'Street' | 'Address' | 'Postcode' | 'Poi' | 'LatLong';
  coordinate: Coordinate;
  placeName: string;
  /** On stops and stations: the Dutch names of the modes that serve it. */
  typeDescription?: string;
  transportLocationType?: TransportLocationType;
  isVisuallyAccessible: Accessibility;
  isPhysicalDisabledAccessible: Accessibility;
}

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
