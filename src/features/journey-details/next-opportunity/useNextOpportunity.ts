/*
 * Plans again from the departure of a leg to the final destination and turns the first later
 * journey into a text and a press handler. The places and the via are worked out once and used
 * twice: for the query here, and for filling the planner on a press. Without a leg time, an answer
 * or a later journey the hook returns undefined.
 */
import { formatTime } from '@/app/formatting/dateTexts';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { askEvery } from '@/app/queries/askAgain';
import { toTravelOptions } from '@/app/settings/travelOptions';
import { useAppSelector } from '@/app/store/useAppSelector';
import { toMillis } from '@/app/time/toMillis';
import type { LegCall } from '@/app/travel-information/journey';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { JourneyDateTime } from '@/features/planner/public/planning/JourneyDateTime';
import type { JourneyOptions } from '@/features/planner/public/planning/JourneyOptions';
import { usePlanJourneysQuery } from '@/features/planner/public/planning/journeyQueries';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { isMaasTransportType } from '@/features/planner/public/transport/transportTypes';
import { formatString } from '@/localisation/v2/formatString';
import { i18n } from '@/localisation/v2/i18n';
import { getJourneyDepartureName } from '../legs/journeyEndNames';
import type { LegProps } from '../legs/mapToLegProps';
import { departureOf, findNextJourney } from './findNextJourney';

const twoMinutes = toMillis({ minutes: 2 });

/** The first way on for a traveller who misses this leg; nothing until that is known. */
export function useNextOpportunity({ departure, isBeforeVia }: LegProps, finalDestination: LegCall['location']) {
  const planner = usePlanner();
  const navigator = useAppNavigator();
  const optionsUnderWay = useOptionsUnderWay();
  const origin = toPlace(departure);
  const destination = toPlace(finalDestination);
  // A via counts only for a leg that comes before it; past that point it would send the traveller
  // back.
  const via = isBeforeVia ? planner.locationVia : undefined;
  // The real time goes first: a leg planned at 08:09 that leaves at 08:14 is missed only from
  // 08:14.
  const legMoment = departure.realTime ?? departure.plannedTime;

  // Now merely fills the field when the leg has no time, because the query is then disabled. An
  // answer turns stale after two minutes, and is dropped when nothing has used it for as long.
  const { data, isError } = usePlanJourneysQuery({
    requestType: 'Departure',
    locationFrom: origin,
    locationTo: destination,
    dateTime: legMoment ? new JourneyDateTime(legMoment) : JourneyDateTime.Now,
    journeyOptions: { ...optionsUnderWay, via },
    queryOptions: {
      enabled: legMoment !== undefined,
      staleTime: twoMinutes,
      gcTime: twoMinutes,
      refetchInterval: askEvery(twoMinutes),
    },
  });
  // A failed refetch keeps the earlier data, so the error is checked too, or an outdated departure
  // would stay on show. The plan may also contain the leg's own departure, which findNextJourney
  // skips.
  const next = legMoment && data && !isError ? findNextJourney(data.journeys, legMoment) : undefined;
  if (!next) return undefined;

  return {
    nextOpportunityText: formatString(i18n.planner.journey.nextOpportunity.text, {
      departureName: getJourneyDepartureName(next.legs, departure.displayName),
      departureTime: formatTime(departureOf(next)),
    }),
    // The planner is filled before the navigation, with the departure time of the journey found
    // rather than that of the missed leg.
    onNextOpportunityPress() {
      planner.setLocationFrom(origin);
      planner.setLocationTo(destination);
      planner.setLocationVia(via);
      planner.setTimeOptions({ dateTime: new JourneyDateTime(departureOf(next), true), direction: 'Departure' });
      navigator.navigateToPlanner();
    },
  };
}

/** A shared vehicle that was chosen near the origin is of no use at a stop further on. */
function useOptionsUnderWay(): JourneyOptions {
  const { journeyOptions } = usePlanner();
  const firstMile = useAppSelector((state) => toTravelOptions(state.settings).firstMile);
  if (!isMaasTransportType(journeyOptions.firstMile)) return journeyOptions;
  // The location id belongs to the vehicle that is replaced, so it is cleared together with it.
  // The first mile from the settings takes its place.
  return { ...journeyOptions, firstMile, firstMileMaasLocationId: undefined };
}

/**
 * A null id becomes undefined here, while the name and coordinate pass unchanged.
 */
function toPlace({ id, displayName, coordinate }: LegCall['location']): PlanJourneyLocation {
  return new PlanJourneyLocation({ id: id ?? undefined, displayName, coordinate });
}
