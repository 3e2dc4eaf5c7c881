/*
 * Turns the calls of a trip into the stops that the map and the sheet draw, and answers questions
 * about the list: whether the trip is cancelled, where the traveller's stop is and where the
 * vehicle is. The functions are pure, and the current time is passed in. Both index functions
 * return -1 for "none", which callers may compare with a row index without a further check.
 */
import type { DateTime } from 'luxon';
import { parseMoment } from '@/app/formatting/dateTexts';
import type { Occupancy } from '@/app/travel-information/journey';
import type { Coordinate } from '@/app/travel-information/location';
import type { TimeTableCall, TimeTableJourney } from '@/app/travel-information/trip';

/** One stop of the trip that is shown. */
export interface LineRouteStop {
  stopId?: string;
  name: string;
  coordinate: Coordinate;
  /**
   * The traveller's stop is found by this code, and a stop without one can never be the selected
   * stop.
   */
  clusterCode?: string;
  quayCode?: string;
  plannedArrivalTime?: DateTime;
  actualArrivalTime?: DateTime;
  plannedDepartureTime?: DateTime;
  actualDepartureTime?: DateTime;
  crowdingIndicator?: Occupancy;
  isCancelled: boolean;
}

/**
 * Nulls from the call become undefined, to fit the optional fields. Planned and actual times stay
 * apart, so that a delay can still be shown.
 */
export function mapToLineRouteStop({ stop, ...call }: TimeTableCall): LineRouteStop {
  return {
    stopId: stop.stopId ?? undefined,
    name: stop.name,
    coordinate: stop.coordinate,
    clusterCode: stop.clusterCode ?? undefined,
    quayCode: stop.quayCode ?? undefined,
    plannedArrivalTime: parseMoment(call.plannedArrivalDatetime),
    actualArrivalTime: parseMoment(call.actualArrivalDatetime),
    plannedDepartureTime: parseMoment(call.plannedDepartureDatetime),
    actualDepartureTime: parseMoment(call.actualDepartureDatetime),
    crowdingIndicator: call.crowdingIndicator ?? undefined,
    isCancelled: call.callStatus === 'Cancelled',
  };
}

export function isTripCancelled({ status, calls }: TimeTableJourney): boolean {
  // The length check is needed because every() is true for an empty list: without it, a planned
  // trip with no calls would count as cancelled.
  return status === 'Cancelled' || (calls.length > 0 && calls.every(({ callStatus }) => callStatus === 'Cancelled'));
}

/** The index of the traveller's stop, or -1. */
export function findSelectedIndex(stops: readonly LineRouteStop[], selectedStopClusterCode?: string): number {
  // Without a code the search is skipped; otherwise undefined would match the first stop that has
  // no cluster code.
  return selectedStopClusterCode ? stops.findIndex(({ clusterCode }) => clusterCode === selectedStopClusterCode) : -1;
}

/** The index of the stop that the vehicle has reached last, or -1. Until its second stop it counts as at the first. */
export function findVehicleIndex(stops: readonly LineRouteStop[], now: DateTime): number {
  // An actual time wins over the planned one, so a late vehicle is not moved on too early.
  const arrivals = stops.map((stop) => stop.actualArrivalTime ?? stop.plannedArrivalTime);
  if (arrivals.length < 2) return -1;
  // Searches from the end for a stop already reached whose next stop is not. With arrivals at
  // minutes 0, 5 and 10, minute 5 gives index 1 and minute 60 gives 2, as the last stop has no
  // next one. If the next arrival is unknown the stop is not chosen: 0, 5, unknown, 15 at minute 7
  // gives -1.
  return arrivals.findLastIndex((arrival, index) => {
    const next = arrivals[index + 1];
    const hasArrived = index === 0 || (arrival !== undefined && arrival <= now);
    const hasNotGoneOn = index === arrivals.length - 1 || (next !== undefined && now < next);
    return hasArrived && hasNotGoneOn;
  });
}
