import { useAppSelector } from '@/app/store/useAppSelector';
import type { Journey, JourneyLeg } from '@/app/travel-information/journey';
import type { PlanJourneyLocation } from '@/features/planner/public/places/PlanJourneyLocation';
import { multiTicketingSelectors } from '@/features/shop/public/attractions/multiTicketingSelectors';
import { JourneyFerryCTA } from './JourneyFerryCTA';
import { JourneyMultiTicketCTA } from './JourneyMultiTicketCTA';

interface Props {
  selectedJourney: Journey;
  locationTo: PlanJourneyLocation;
}

/** At most one offer that goes with the journey. */
export function JourneyCTA({ selectedJourney, locationTo }: Props) {
  const venue = useAppSelector(multiTicketingSelectors.getProductByLocation(locationTo));
  if (venue) return <JourneyMultiTicketCTA venue={venue} />;
  const firstFerryLeg = selectedJourney.legs.find(isVelunoFerryLeg);
  return firstFerryLeg && <JourneyFerryCTA firstFerryLeg={firstFerryLeg} />;
}

function isVelunoFerryLeg({ modalityModel, operatorName }: JourneyLeg): boolean {
  return modalityModel.transportType === 'Ferry' && operatorName === 'VELUNO';
}
