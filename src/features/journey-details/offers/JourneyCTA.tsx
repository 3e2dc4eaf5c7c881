import { useAppSelector } from '@/app/store/useAppSelector';
import type { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { multiTicketingSelectors } from '@/features/shop/public/attractions/multiTicketingSelectors';
import { JourneyMultiTicketCTA } from './JourneyMultiTicketCTA';

/** At most one offer that goes with the journey. */
export function JourneyCTA({ locationTo }: { locationTo: PlanJourneyLocation }) {
  const venue = useAppSelector(multiTicketingSelectors.getProductByLocation(locationTo));
  return venue ? <JourneyMultiTicketCTA venue={venue} /> : null;
}
