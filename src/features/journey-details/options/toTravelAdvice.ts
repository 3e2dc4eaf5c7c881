/*
 * Turns a journey and the two places it was planned between into an advice that can be stored.
 * Each end gets a place and a name, found separately: the place comes from the planner, the name
 * from the legs with the place's name handed along.
 */
import type { Journey, LegEndpoint } from '@/app/travel-information/journey';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { i18n } from '@/localisation/v2/i18n';
import { getJourneyArrivalName, getJourneyDepartureName } from '../legs/journeyEndNames';
import type { TravelAdvice } from '../public/advices/TravelAdvice';

export function toTravelAdvice(
  { journeyId, legs, departureDatetime, arrivalDatetime }: Journey,
  from?: PlanJourneyLocation,
  to?: PlanJourneyLocation,
): TravelAdvice | undefined {
  const departureLocation = from && keepPlace(from, legs[0]?.departure);
  const arrivalLocation = to && keepPlace(to, legs.at(-1)?.arrival);
  // All or nothing: without both times and both places there is no advice. A place that was not
  // passed in counts as missing, even if the leg has a coordinate.
  if (!departureDatetime || !arrivalDatetime || !departureLocation || !arrivalLocation) return undefined;
  return {
    journeyId,
    departureDateTime: departureDatetime,
    departureName: keepName(getJourneyDepartureName(legs, departureLocation.displayName)),
    departureLocation,
    arrivalDateTime: arrivalDatetime,
    arrivalName: keepName(getJourneyArrivalName(legs, arrivalLocation.displayName)),
    arrivalLocation,
  };
}

/** Where the position has been lost since the planning, the journey's own end stands in for it. */
function keepPlace(place: PlanJourneyLocation, end?: LegEndpoint): JourneyAdviceLocation | undefined {
  if (place.isKnown) return place.toJourneyAdviceLocation();
  // Keeps the planned name and borrows only the coordinate, so keepName can still recognise the
  // current location.
  return (
    end &&
    new PlanJourneyLocation({ displayName: place.displayName, coordinate: end.coordinate }).toJourneyAdviceLocation()
  );
}

/**
 * "Current location" would point elsewhere when the advice is read later, so it is swapped for a
 * text that tells it was the position when saving. Other names stay as they are.
 */
function keepName(name: string): string {
  return name === i18n.general.currentLocation ? i18n.planner.journey.options.currentLocationReplacement : name;
}
