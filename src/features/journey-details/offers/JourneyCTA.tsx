/*
 * Picks the offer shown with a journey, in a fixed order: tickets for the attraction at the
 * destination come first, and a ferry in the journey is looked at only when there is no such
 * attraction.
 */
import { useAppSelector } from '@/app/store/useAppSelector';
import type { Journey, JourneyLeg } from '@/app/travel-information/journey';
import { IsVelunoLeg } from '@/app/travel-information/legDisruptions';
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
  // With several matching legs the first in travel order is taken. With none this is undefined,
  // which React draws as nothing.
  const [firstFerryLeg] = getVelunoFerryLegs(selectedJourney.legs);
  return firstFerryLeg && <JourneyFerryCTA firstFerryLeg={firstFerryLeg} />;
}

/**
 * Both conditions must hold: a ferry of another operator gets no offer.
 */
function getVelunoFerryLegs(legs: JourneyLeg[]): JourneyLeg[] {
  return legs.filter((leg) => leg.modalityModel.transportType === 'Ferry' && IsVelunoLeg(leg.operatorName));
}
