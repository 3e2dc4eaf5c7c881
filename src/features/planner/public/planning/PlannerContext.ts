import { createContext, type SetStateAction, useContext } from 'react';
import type { Journey } from '@/app/travel-information/journey';
import type { PlanJourneyLocation } from '../places/PlanJourneyLocation';
import type { JourneyDateTime } from './JourneyDateTime';
import type { JourneyOptions, TimeOptions } from './JourneyOptions';

/** One planning in progress. Each tab that plans holds its own. */
export interface PlannerContextValue {
  locationFrom?: PlanJourneyLocation;
  locationTo?: PlanJourneyLocation;
  locationVia?: PlanJourneyLocation;
  timeOptions: TimeOptions;
  setLocationFrom(location?: PlanJourneyLocation): void;
  setLocationTo(location?: PlanJourneyLocation): void;
  setLocationVia(location?: PlanJourneyLocation): void;
  setTimeOptions(timeOptions: TimeOptions): void;
  /** Keeps the direction. */
  setTime(dateTime: JourneyDateTime): void;
  isValidJourney: boolean;
  journeyOptions: JourneyOptions;
  setJourneyOptions(options: JourneyOptions): void;
  swapToAndFrom(): void;
  /** As it was when the traveller chose it. */
  selectedJourney?: SelectedJourney;
  setSelectedJourney(journey: SetStateAction<SelectedJourney | undefined>): void;
  /** Freezes "now", so that all pages of one search share a moment. */
  fixTime(): void;
  /** A moment that nobody chose is the present again. Another origin or destination does the same. */
  renewTime(): void;
}

export interface SelectedJourney extends Journey {
  /** Whether the traveller has chosen where to pick up the shared vehicle of the last leg. */
  isLastMileReplanned?: boolean;
}

export const PlannerContext = createContext<PlannerContextValue | null>(null);

export function usePlanner(): PlannerContextValue {
  const planner = useContext(PlannerContext);
  if (!planner) throw new Error('A planner can only be used inside a PlannerProvider');
  return planner;
}
