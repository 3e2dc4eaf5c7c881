import type { StopType } from './stop';
import type { TransportType } from './transportType';

/** One departure of a trip from a stop. */
export interface Visit {
  stopCode: string;
  dataOwnerCode: string;
  operatorName: string;
  linePlanningNumber?: string;
  publishedLineNumber?: string;
  journeyNumber: string;
  transportType: TransportType;
  /** Train product, "Intercity" or "Sprinter". */
  productFormula?: string;
  destinationName: string;
  cancelled: boolean;
  departureGroup?: {
    aimedDateTime: string;
    expectedDateTime?: string;
    sideCode?: string;
  };
}

export interface GetVisitsRequest {
  stopCodes: string[];
  stopType: StopType;
  /** Minutes ahead. */
  previewInterval: number;
  passageType: 'Departure';
}
