/*
 * Asks for the selected journey again with another pickup place and swaps the answer in. The
 * running request keeps the journeyId of the render that started it, while the planner's updater
 * gives the selection of the moment, so the two can be compared.
 */
import { useMutation } from '@tanstack/react-query';
import { getLastMileJourneyById } from '@/app/travel-information/travelInformation';
import { TravelInformationFailure } from '@/app/travel-information/travelInformationError';
import { usePlanner } from '@/features/planner/public/planning/PlannerContext';

export type PickupReplanning = ReturnType<typeof useReplanJourneyWithPickup>;

/** Puts in the selected journey's place one whose shared vehicle is picked up where the traveller wants. */
export function useReplanJourneyWithPickup() {
  const { selectedJourney, setSelectedJourney } = usePlanner();
  const journeyId = selectedJourney?.journeyId;

  const { mutate, isPending, error, reset } = useMutation({
    gcTime: 0,
    async mutationFn(pickupLocation: string) {
      const replanned = await replan(journeyId, pickupLocation);
      // The traveller may have opened another journey meanwhile.
      setSelectedJourney((selected) =>
        selected?.journeyId === journeyId ? { ...replanned, isLastMileReplanned: true } : selected,
      );
    },
  });
  // The reset puts the mutation back to idle, which clears replanError.
  return { replanJourneyWithPickup: mutate, isReplanning: isPending, replanError: error, closeErrorModal: reset };
}

/**
 * A missing id, an empty pickup place and an answer without journeys end in the same failure, so
 * the caller gets either a journey or an error.
 */
async function replan(journeyId: string | undefined, pickupLocation: string) {
  if (journeyId && pickupLocation) {
    const { journeys } = await getLastMileJourneyById({ journeyId, pickupLocation, includeVehicleDropOff: false });
    if (journeys[0]) return journeys[0];
  }
  throw new TravelInformationFailure('NoJourneysFound', 'No journeys found');
}
