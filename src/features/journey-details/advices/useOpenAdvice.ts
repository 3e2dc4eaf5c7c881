import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { DateTime } from 'luxon';
import { useState } from 'react';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { isFailureOfType } from '@/app/travel-information/travelInformationError';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { JourneyDateTime } from '@/features/planner/public/planning/JourneyDateTime';
import { plannedJourneyQuery } from '@/features/planner/public/planning/journeyQueries';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { isExpiredAdvice, type TravelAdvice } from '../public/advices/TravelAdvice';

/** Opens an advice as its journey runs now, or plans one again that is over or no longer known. One at a time. */
export function useOpenAdvice() {
  const planner = usePlanner();
  const navigator = useAppNavigator();
  const navigation = useNavigation();
  const queryClient = useQueryClient();
  const [loadingId, setLoadingId] = useState<string>();
  const [failure, setFailure] = useState<unknown>();

  async function openFresh({ journeyId, departureDateTime }: TravelAdvice) {
    setLoadingId(journeyId);
    const [journey, error] = await queryClient.fetchQuery(plannedJourneyQuery(journeyId)).then(
      (fresh) => [fresh] as const,
      (thrown: unknown) => [undefined, thrown] as const,
    );
    setLoadingId(undefined);
    // A traveller who has gone elsewhere meanwhile isn't pulled back.
    if (!navigation.isFocused()) return;
    if (journey) {
      planner.setSelectedJourney(journey);
      navigator.navigateToJourneyDetails();
    } else if (isFailureOfType(error, 'NotFound')) {
      planAgain(new JourneyDateTime(DateTime.fromISO(departureDateTime), true));
    } else setFailure(error);
  }

  function planAgain(moment: JourneyDateTime) {
    planner.setTimeOptions({ dateTime: moment, direction: 'Departure' });
    navigator.navigateToPlanner();
  }

  function openAdvice(advice: TravelAdvice) {
    if (loadingId !== undefined) return;
    planner.setLocationFrom(toPlace(advice.departureLocation, advice.departureName));
    planner.setLocationTo(toPlace(advice.arrivalLocation, advice.arrivalName));
    if (isExpiredAdvice(advice)) planAgain(JourneyDateTime.Now);
    else void openFresh(advice);
  }

  return { openAdvice, loadingId, failure, forgetFailure: () => setFailure(undefined) };
}

/** A bare coordinate goes by its name in the advice: what was the "Current location" then needn't be that now. */
function toPlace(location: JourneyAdviceLocation, savedName: string): PlanJourneyLocation {
  return new PlanJourneyLocation(location.id ? location : { ...location, displayName: savedName });
}
