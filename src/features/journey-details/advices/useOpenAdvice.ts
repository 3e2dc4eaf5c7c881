import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { JourneyDateTime } from '@/features/planner/public/planning/JourneyDateTime';
import { plannedJourneyQuery } from '@/features/planner/public/planning/journeyQueries';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { isExpiredAdvice, type TravelAdvice } from '../public/advices/TravelAdvice';

/** Opens an advice as its journey runs now, or plans an old one again. One at a time. */
export function useOpenAdvice() {
  const planner = usePlanner();
  const navigator = useAppNavigator();
  const navigation = useNavigation();
  const queryClient = useQueryClient();
  const [loadingId, setLoadingId] = useState<string>();

  async function openFresh(journeyId: string) {
    setLoadingId(journeyId);
    const journey = await queryClient.fetchQuery(plannedJourneyQuery(journeyId)).catch(() => undefined);
    setLoadingId(undefined);
    // A traveller who has gone elsewhere meanwhile isn't pulled back.
    if (!journey || !navigation.isFocused()) return;
    planner.setSelectedJourney(journey);
    navigator.navigateToJourneyDetails();
  }

  function planAgain() {
    planner.setTime(JourneyDateTime.Now);
    navigator.navigateToPlanner();
  }

  function openAdvice(advice: TravelAdvice) {
    if (loadingId !== undefined) return;
    planner.setLocationFrom(toPlace(advice.departureLocation, advice.departureName));
    planner.setLocationTo(toPlace(advice.arrivalLocation, advice.arrivalName));
    if (isExpiredAdvice(advice)) planAgain();
    else void openFresh(advice.journeyId);
  }

  return { openAdvice, loadingId };
}

/** A bare coordinate goes by its name in the advice: what was the "Current location" then needn't be that now. */
function toPlace(location: JourneyAdviceLocation, savedName: string): PlanJourneyLocation {
  return new PlanJourneyLocation(location.id ? location : { ...location, displayName: savedName });
}
