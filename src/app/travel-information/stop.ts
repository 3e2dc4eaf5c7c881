import type { TimeTableLine } from './line';
import type { Coordinate } from './location';
import type { TransportType } from './transportType';

/** All platforms of a stop under one code; also meant where no type is given. */
export type StopType = 'Cluster';

/** A stop with all its platforms. */
export interface Stop {
  /** Cluster code: the one that departures, trips and the location search know too. */
  stopCode: string;
  stopName: string;
  place: string;
  coordinate: Coordinate;
  stopCategories: TransportType[];
  /** "Accessible", "Unknown" or another text for not accessible. */
  isWheelchairAccessible: string;
  isVisuallyAccessible: string;
  /** Only when physical stops were asked for. */
  quays?: { stopCode: string }[];
  /** Only when details were asked for. */
  lines?: TimeTableLine[];
}

export interface GetStopsByCodesRequest {
  stopCodes: string[];
  includeDetails?: boolean;
  includePhysicalStops?: boolean;
}

export interface GetStopsByCircleRequest {
  latitude: number;
  longitude: number;
  /** In metres; 0 finds the stop at exactly that point. */
  radius: number;
  stopType?: StopType;
}

export interface GetStopsByRectangleRequest {
  minLatitude: number;
  minLongitude: number;
  maxLatitude: number;
  maxLongitude: number;
  stopType?: StopType;
}

export interface GetStopsByQueryRequest {
  searchString: string;
  includeDetails?: boolean;
}
