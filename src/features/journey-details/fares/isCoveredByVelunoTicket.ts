import type { JourneyLeg } from '@/app/travel-information/journey';
import { IsVelunoLeg } from '@/app/travel-information/legDisruptions';
import { acceptsVelunoTicket, isPublicTransportType } from '@/features/planner/public/transport/transportTypes';

/** All public transport is the operator's own, and not only its ferries, which take no ticket. */
export function isCoveredByVelunoTicket(legs: Pick<JourneyLeg, 'modalityModel' | 'operatorName'>[]): boolean {
  const rides = legs.filter(({ modalityModel }) => isPublicTransportType(modalityModel?.transportType));
  return (
    rides.some(({ modalityModel }) => acceptsVelunoTicket(modalityModel?.transportType)) &&
    rides.every(({ operatorName }) => IsVelunoLeg(operatorName))
  );
}
