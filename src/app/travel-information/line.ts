import type { TransportType } from './transportType';

export type Direction = 'Inbound' | 'Outbound';

export interface TimeTableLine {
  dataOwnerCode: string;
  /** The number that travellers know. */
  linePublicName: string;
  /** The operator's own number, by which lines and trips are asked for. */
  linePlanningNumber: string;
  transportType: TransportType;
  operatorName: string;
  modalities: { transportType: TransportType }[];
  directionsInformation: { direction?: Direction; departure: string; destination: string }[];
}

export interface GroupedLines {
  transportType: TransportType;
  lines: TimeTableLine[];
}

export interface LineRoute {
  direction: Direction;
  stops: { clusterCode: string; name: string }[];
}

export interface GetLinesByOwnerRequest {
  dataOwnerCode: string;
}

export interface GetLineByNumberRequest {
  dataOwnerCode: string;
  linePlanningNumber: string;
}
