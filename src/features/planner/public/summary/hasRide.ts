import type { Journey } from '@/app/travel-information/journey';
import { isPublicTransportType } from '../transport/transportTypes';

/** Only a ride has a crowd. */
export function hasRide({ legs }: Journey): boolean {
  return legs.some(({ modalityModel }) => isPublicTransportType(modalityModel.transportType));
}
