import type { DateTime } from 'luxon';
import type { TransportDisruption } from './disruption';
import type { Occupancy } from './journey';
import type { Direction, GetLineByNumberRequest, TimeTableLine } from './line';
import type { Coordinate } from './location';
import type { TransportType } from './transportType';

/** A moment in a request; it travels as ISO text. */
export type Moment = string | Date | DateTime;

export interface TimeTableCall {
  stop: {
    stopId?: string;
    name: string;
    coordinate: Coordinate;
    clusterCode?: string;
    quayCode?: string;
  };
  plannedArrivalDatetime?: string | null;
  actualArrivalDatetime?: string | null;
  plannedDepartureDatetime?: string | null;
  actualDepartureDatetime?: string | null;
  crowdingIndicator?: Occupancy | null;
  callStatus: 'Planned' | 'Passed' | 'Cancelled';
}

/** One trip of a line on one operating day. */
export interface TimeTableJourney {
  journeyNumber: string;
  direction: Direction;
  startDatetime: string;
  status: 'Planned' | 'Driving' | 'Arrived' | 'Cancelled';
  modality: { transportType: TransportType };
  geography?: Coordinate[];
  vehicle?: { coordinate?: Coordinate };
  plannedDestination?: string;
  actualDestination?: string;
  calls: TimeTableCall[];
}

/** A trip of a line's day, without its calls. */
type LineJourney = Pick<TimeTableJourney, 'journeyNumber' | 'direction' | 'startDatetime' | 'status'>;

export interface GetJourneysByOwnerRequest extends GetLineByNumberRequest {
  datetime: Moment;
}

export interface JourneysByOwner {
  line?: TimeTableLine;
  disruptions: TransportDisruption[];
  /** By start time. */
  journeys: LineJourney[];
}

export interface GetJourneyByNumberRequest extends GetLineByNumberRequest {
  journeyNumber: string;
  datetime: Moment;
  operatingDate?: string;
}

export interface GetTimeTableJourneyInTimeColumnsRequest extends GetLineByNumberRequest {
  direction: Direction;
  startDateTime: string;
}

export interface TimeColumns {
  /** The stops of the line in this direction, each with the departures from the asked moment on. */
  stops: { clusterCode: string; name: string; departures: string[] }[];
}

export interface GetVehiclePositionRequest extends GetLineByNumberRequest {
  journeyNumber: string;
  operatingDate: string;
}

export interface VehiclePosition {
  lastPosition?: { coordinate?: Coordinate; time?: string };
  futurePosition?: { coordinate?: Coordinate; time?: string };
}
