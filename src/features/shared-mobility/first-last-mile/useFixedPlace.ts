import { useEffect, useState } from 'react';
import { useLocation } from '@/app/location/LocationProvider';
import type { GivenLocation, PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';

/** The place as it was first known, so that a traveller who walks doesn't start a new search at every step. */
export function useFixedPlace(location: PlanJourneyLocation): GivenLocation | undefined {
  const { status } = useLocation().geoLocation;
  const [place, setPlace] = useState(() => readPlace(location));
  useEffect(() => {
    if (!place && status === 'acquired') setPlace(readPlace(location));
  }, [place, status, location]);
  return place;
}

function readPlace(location: PlanJourneyLocation): GivenLocation | undefined {
  return location.isKnown ? location.toMinimalJourneyAdviceLocation() : undefined;
}
