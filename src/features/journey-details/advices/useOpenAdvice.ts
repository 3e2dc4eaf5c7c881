import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { getPlannedJourney } from '@/app/travel-information/travelInformation';
import { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { JourneyDateTime } from '@/features/planner/public/planning/JourneyDateTime';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';
import { isExpiredAdvice, type TravelAdvice } from '../public/advices/TravelAdvice';

/** Opens an advice as its journey runs now, or plans an old one again. One at a time. */
export function useOpenAdvice() {
  const planner = usePlanner();
  const navigator = useAppNavigator();
  const navigation = useNavigation();
  const [loadingId, setLoadingId] = useState<string>();

  async function openFresh(journeyId: string) {
    setLoadingId(journeyId);
    const response = await getPlannedJourney({ journeyId }).catch(() => undefined);
    setLoadingId(undefined);
    // A traveller who has gone elsewhere meanwhile isn't pulled back.
    if (!response || !navigation.isFocused()) return;
    planner.setSelectedJourney(response.journeys[0]);
    navigator.navigateToJourneyDetails();
  }

  function planAgain() {
    planner.setTime(JourneyDateTime.Now);
    navigator.navigateToPlanner();
  }

  function openAdvice(advice: TravelAdvice) {
    if (loadingId !== undefined) return;
    planner.setLocationFrom(new PlanJourneyLocation(advice.departureLocation));
    planner.setLocationTo(new PlanJourneyLocation(advice.arrivalLocation));
    if (isExpiredAdvice(advice)) planAgain();
    else void openFresh(advice.journeyId);
  }

  return { openAdvice, loadingId };
}
