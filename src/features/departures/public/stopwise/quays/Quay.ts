import type { Coordinate } from '@/app/travel-information/location';
import type { TransportType } from '@/app/travel-information/transportType';
import type { AccessibilityRating } from '../rating/AccessibilityRating';
import type { QuayAccessibility } from '../rating/QuayAccessibility';

export const quayTypes = ['regular', 'temporary', 'season', 'calamity', 'demandresponsive', 'unknown'] as const;

type QuayType = (typeof quayTypes)[number];

export const compassDirections = [
  'north',
  'northEast',
  'east',
  'southEast',
  'south',
  'southWest',
  'west',
  'northWest',
] as const;

export type CompassDirection = (typeof compassDirections)[number];

/** One platform of a stop. */
export interface Quay {
  id: string;
  name: string;
  type: QuayType;
  stopPlaceId: string;
  transportType: TransportType;
  coordinate: Coordinate;
  town?: string;
  street?: string;
  locationDescription?: string;
  stopSideCode?: string;
  /** In which vehicles leave. */
  compassDirection?: CompassDirection;
  accessibility: QuayAccessibility;
  /** For the profile with which the quay was fetched. A view that stays takes it from its query, or rates the quay anew. */
  accessibilityRating: AccessibilityRating;
}

declare module '@/app/navigation/RouteRecords' {
  interface RouteRecords {
    Quay: Quay;
  }
}
