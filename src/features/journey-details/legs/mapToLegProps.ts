import { DateTime } from 'luxon';
import type { JourneyLeg, LegEndpoint, Occupancy } from '@/app/travel-information/journey';
import type { Coordinate } from '@/app/travel-information/location';
import { isPrivateTransportType } from '@/features/planner/public/transport/transportTypes';
import { getJourneyArrivalName, getJourneyDepartureName } from './journeyEndNames';
import { type LegDescription, toLegDescription } from './legDescription';
import { isBeforeVia, isUpcomingPublicLeg } from './ongoingLegs';

/** One leg as the list of legs draws it. */
export interface LegProps extends LegDescription {
  id: string;
  isOdd: boolean;
  isFirst: boolean;
  isLast: boolean;
  isCancelled: boolean;
  departure: LegEnd;
  arrival: LegEnd;
  crowdingIndicator: Occupancy;
  isBeforeVia: boolean;
  showNextOpportunity: boolean;
  disruptions?: JourneyLeg['disruptions'];
}

/** Has what a place to plan from needs, too. */
export interface LegEnd {
  id?: string;
  displayName: string;
  plannedTime?: DateTime;
  realTime?: DateTime;
  platform?: string;
  isPlatformChanged: boolean;
  coordinate: Coordinate;
  /** The neighbouring leg shows this place already. */
  isHidden: boolean;
}

interface PlannedNames {
  from?: string;
  to?: string;
}

export function mapToLegProps(
  leg: JourneyLeg,
  position: number,
  legs: JourneyLeg[],
  now: DateTime,
  plannedNames: PlannedNames = {},
): LegProps {
  const { departure, arrival } = leg;
  const isFirst = position === 0;
  const isLast = position === legs.length - 1;
  const isAction = leg.specialLegAction !== 'None';
  const isPrivate = isPrivateTransportType(leg.modalityModel.transportType);

  const departureName = isFirst ? getJourneyDepartureName(legs, plannedNames.from) : (departure.displayName ?? '?');
  const arrivalName = isLast ? getJourneyArrivalName(legs, plannedNames.to) : (arrival.displayName ?? '?');
  return {
    ...toLegDescription(leg),
    id: leg.id ?? String(position),
    isOdd: position % 2 === 1,
    isFirst,
    isLast,
    isCancelled: leg.isCancelled,
    departure: mapToLegEnd(departure, departureName, isAction || (isLast && isPrivate)),
    arrival: mapToLegEnd(arrival, arrivalName, isAction || (isFirst && isPrivate)),
    crowdingIndicator: leg.crowdingIndicator ?? 'Unknown',
    isBeforeVia: isBeforeVia(position, legs),
    showNextOpportunity: isUpcomingPublicLeg(position, legs, now),
    disruptions: leg.disruptions ?? undefined,
  };
}

function mapToLegEnd(end: LegEndpoint, displayName: string, isHidden: boolean): LegEnd {
  return {
    id: end.id ?? undefined,
    displayName,
    plannedTime: end.datetime ? DateTime.fromISO(end.datetime) : undefined,
    realTime: end.realDatetime ? DateTime.fromISO(end.realDatetime) : undefined,
    platform: end.platformChange ?? end.platform ?? undefined,
    isPlatformChanged: Boolean(end.platformChange),
    coordinate: end.coordinate,
    isHidden,
  };
}
