import type { GetJourneysRequest } from '@/app/travel-information/journeyPlanning';
import {
  type TravelInformationErrorType,
  TravelInformationFailure,
} from '@/app/travel-information/travelInformationError';
import type { City } from '../city';
import { distanceInMetres } from '../geography/plane';
import type { Route } from '../network/line';
import type { Place } from '../places/place';
import { metresIn, minutesFor } from './mile';
import { isShared, type Pickups } from './Pickups';
import type { Limits } from './Raptor';
import type { MileWishes } from './ReachFinder';
import type { Stretch } from './stretches';
import { firstMileWishes, lastMileWishes, limitsOf } from './wishes';

/** What a traveller asks, besides the moment. */
export interface Question {
  from: Place;
  to: Place;
  via?: Place;
  firstMile: MileWishes;
  lastMile: MileWishes;
  limits: Limits;
  /** Minutes on foot all the way, where the traveller is ready to walk that far. */
  walk?: number;
}

/** Metres within which two places are the same, and within which nobody needs a journey. */
const samePlace = 10;
const aroundTheCorner = 150;
/** Metres from the nearest shared vehicle beyond which none may be left behind. */
const serviceArea = 1500;

export function readQuestion(request: GetJourneysRequest, city: City, routes: Route[], pickups: Pickups): Question {
  const { fromId, toId, viaId, firstMileOptionsPickupLocation: pickupId } = request;
  const [from, to, via] = [findPlace(city, fromId), findPlace(city, toId), viaId ? findPlace(city, viaId) : undefined];
  if (isSame(from, to) && !via) fail('IdenticalFromAndTo', 'Departure and arrival are the same place');
  if (via && isSame(from, via)) fail('IdenticalFromAndVia', 'Departure and via are the same place');
  if (via && isSame(via, to)) fail('IdenticalViaAndTo', 'Via and arrival are the same place');
  if (!via && distanceInMetres(from.coordinate, to.coordinate) < aroundTheCorner) {
    fail('WithinWalkingDistance', 'The arrival is around the corner');
  }

  const limits = limitsOf(request, city, routes);
  if (!limits.closedRoutes.includes(0)) fail('NoJourneysPossible', 'No means of transport is left to travel with');

  const firstMile = firstMileWishes(request);
  const pickup = pickupId ? pickups.find(pickupId, firstMile.mode) : undefined;
  if (pickupId && !pickup) fail('NoRentalLocationsAtDeparture', 'The chosen vehicle is no longer there');
  const lastMile = lastMileWishes(request);
  const walk = via ? undefined : walkBetween(from, to, firstMile, lastMile, city);
  return { from, to, via, firstMile: { ...firstMile, pickup }, lastMile, limits, walk };
}

function walkBetween(
  from: Place,
  to: Place,
  firstMile: MileWishes,
  lastMile: MileWishes,
  { walkingMap }: City,
): number | undefined {
  if (firstMile.mode !== 'Walk' || lastMile.mode !== 'Walk') return undefined;
  const { speed, maxMinutes } = firstMile;
  const minutes = minutesFor(walkingMap.between(from.coordinate, to.coordinate, metresIn(maxMinutes, speed)), speed);
  return minutes <= maxMinutes ? minutes : undefined;
}

/** Fails when no journey can begin or end near the places. */
export function checkReach(question: Question, stretches: readonly Stretch[], pickups: Pickups) {
  const { firstMile, lastMile, to, walk } = question;
  if (walk !== undefined) return;
  const [first, last] = [stretches[0]!, stretches.at(-1)!];
  if (first.direct === undefined && first.from.stops.length === 0) {
    if (isShared(firstMile.mode)) fail('NoRentalLocationsAtDeparture', 'No shared vehicle near the departure');
    fail('NoStopsNearDeparture', 'No stop near the departure');
  }
  if (isShared(lastMile.mode) && !pickups.nearest(to.coordinate, lastMile.mode, serviceArea)) {
    if (lastMile.mode === 'PublicBicycle') fail('NoRentalLocationsAtArrival', 'No rental station near the arrival');
    fail('ReturnNotAllowed', 'Shared vehicles may not be left at the arrival');
  }
  if (last.direct === undefined && last.to.stops.length === 0) {
    if (isShared(lastMile.mode)) fail('NoRentalLocationsAtArrival', 'No shared vehicle at the stops near the arrival');
    fail('NoStopsNearArrival', 'No stop near the arrival');
  }
}

function findPlace(city: City, id: string): Place {
  return city.places.find(id) ?? fail('NoLocationsFound', `No place has the id ${id}`);
}

function isSame(a: Place, b: Place): boolean {
  return a.id === b.id || distanceInMetres(a.coordinate, b.coordinate) < samePlace;
}

function fail(errorType: TravelInformationErrorType, message: string): never {
  throw new TravelInformationFailure(errorType, message);
}
