import type { TransportType } from '@/app/travel-information/transportType';

/** The line whose next trip is shown. */
export interface LineRouteOptions {
  dataOwnerCode: string;
  transportType: TransportType;
  /** The number that travellers know the line by. */
  lineName: string;
  linePlanningNumber: string;
  operatorName?: string;
}

/** The trip that is shown, and the stop from which the traveller looks at it. */
export interface DepartureRouteOptions extends LineRouteOptions {
  journeyNumber: string;
  /** Planned departure at the traveller's stop, as ISO text. */
  operatingDate: string;
  stopClusterCode: string;
  selectedStopClusterCode: string;
  productFormula?: string;
}
