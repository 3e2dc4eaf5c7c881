import type { TravelOptions } from '@/app/settings/travelOptions';
import type { PlanJourneyLocation } from '../places/PlanJourneyLocation';
import type { JourneyDateTime } from './JourneyDateTime';

/** The stored travel options as one planning uses them. */
export interface JourneyOptions extends TravelOptions {
  /** Belongs to this planning alone and is never stored. */
  via?: PlanJourneyLocation;
}

export interface TimeOptions {
  dateTime: JourneyDateTime;
  direction: 'Departure' | 'Arrival';
}
