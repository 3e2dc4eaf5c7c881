import type { TransportType } from '@/app/travel-information/transportType';
import type { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';

declare module '@/app/navigation/RouteRecords' {
  interface RouteRecords {
    FirstLastMilePickerOptions: FirstLastMilePickerOptions;
    FirstLastMilePick: FirstLastMilePick;
  }
}

export type Mile = 'firstMile' | 'lastMile';

/** How a journey begins and ends. */
export interface FirstLastMiles {
  firstMile: TransportType;
  lastMile: TransportType;
  /** Where the vehicle of a shared first mile is picked up. */
  firstMileMaasLocationId?: string;
}

interface FirstLastMilePickerOptions extends FirstLastMiles {
  startingTab: Mile;
  locationFrom: PlanJourneyLocation;
}

export interface FirstLastMilePick extends FirstLastMiles {
  /** Never with a shared first mile. */
  setAsDefault: boolean;
}
