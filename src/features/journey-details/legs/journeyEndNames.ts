import type { JourneyLeg, LegEndpoint } from '@/app/travel-information/journey';
import { i18n } from '@/localisation/v2/i18n';

// A named place goes before what the traveller planned with; a bare coordinate has no name of its own.

export function getJourneyDepartureName(legs: JourneyLeg[], plannedName?: string): string {
  return nameOf(legs[0]?.departure) ?? plannedName ?? i18n.planner.journey.departureLocation;
}

export function getJourneyArrivalName(legs: JourneyLeg[], plannedName?: string): string {
  return nameOf(legs.at(-1)?.arrival) ?? plannedName ?? i18n.planner.journey.arrivalLocation;
}

function nameOf(end: LegEndpoint | undefined): string | undefined {
  return end && end.locationType !== 'LatLong' && end.displayName ? end.displayName : undefined;
}
