/*
 * Plans a route from now on and keeps at most three coming journeys current as time passes. The
 * answer is cut to begin at the selected journey, a clock reading finds the latest departure that
 * has passed, and journeys up to that moment drop out. A new value of that reading makes an effect
 * plan the route again.
 */
import { useEffect, useEffectEvent } from 'react';
import { toMillis } from '@/app/time/toMillis';
import type { Journey } from '@/app/travel-information/journey';
import type { JourneysResponse } from '@/app/travel-information/journeyPlanning';
import { useClockReading } from '@/design-system/hooks/useClockReading';
import { useIsScreenInFront } from '@/design-system/hooks/useIsScreenInFront';
import type { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { JourneyDateTime } from '@/features/planner/public/planning/JourneyDateTime';
import type { JourneyOptions } from '@/features/planner/public/planning/JourneyOptions';
import { usePlanJourneysQuery } from '@/features/planner/public/planning/journeyQueries';

interface Route {
  locationFrom: PlanJourneyLocation;
  locationTo: PlanJourneyLocation;
  journeyOptions: JourneyOptions;
}

const journeysShown = 3;

/** The next few journeys of a route. One that leaves makes room for the next, and has the route planned again. */
export function useComingJourneys(route: Route) {
  const { data, error, isPending, isFetching, refetch } = usePlanJourneysQuery({
    ...route,
    requestType: 'Departure',
    dateTime: JourneyDateTime.Now,
    queryOptions: { enabled: useIsScreenInFront(), staleTime: toMillis({ minute: 1 }) },
  });
  const found = fromPreferred(data);
  // Zero while nothing has left. With departures at 08:00, 08:10 and 08:20 it becomes 08:00 just
  // after eight and stays so until 08:10 has passed, so the effect below doesn't run on each tick.
  const lastDeparture = useClockReading(
    (now) => Math.max(0, ...found.map(departureMillis).filter((departure) => departure < now)),
    1000,
  );
  // Filtering comes before slicing, so a fourth journey already in the answer moves up at once,
  // without waiting for the new plan.
  const journeys = found.filter((journey) => departureMillis(journey) > lastDeparture).slice(0, journeysShown);

  // As an effect event this stays out of the dependencies. With cancelRefetch false, a fetch
  // already under way is left to finish instead of being restarted.
  const planAgain = useEffectEvent(() => void refetch({ cancelRefetch: false }));
  useEffect(() => {
    if (lastDeparture > 0) planAgain();
  }, [lastDeparture]);

  const hasNothingToShow = !error && journeys.length === 0;
  return { journeys, error, isFetching, isLoading: hasNothingToShow && (isPending || isFetching), planAgain: refetch };
}

/**
 * Skips what comes before the selected journey: index 2 in a page of six leaves the last four. A
 * missing or negative index becomes 0, because slice would count a negative one from the end.
 */
function fromPreferred(page: JourneysResponse | undefined): Journey[] {
  return page?.journeys.slice(Math.max(page.selectedJourneyIndex ?? 0, 0)) ?? [];
}

/**
 * The real departure goes before the planned one, so a delayed journey stays listed until it has
 * really left.
 */
function departureMillis({ departureRealDatetime, departureDatetime }: Journey): number {
  return Date.parse(departureRealDatetime || departureDatetime);
}
