import type { Journey } from '@/app/travel-information/journey';
import { isMaasTransportType } from '@/features/planner/public/transport/transportTypes';

/** A journey that ends with a shared vehicle runs anew only once the traveller has chosen where to pick that up. */
export function isReplannableJourney({ legs, isLastMileReplanned }: Journey): boolean {
  return isLastMileReplanned === true || !isMaasTransportType(legs.at(-1)?.modalityModel.transportType);
}
