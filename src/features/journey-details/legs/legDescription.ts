import type { JourneyLeg, SpecialLegAction } from '@/app/travel-information/journey';
import type { TransportType } from '@/app/travel-information/transportType';

/** What a leg is told from. */
export interface LegDescription {
  transportType: TransportType;
  /** The product name of a train. */
  transportTypeDescription?: string;
  specialAction: SpecialLegAction;
  operatorName?: string;
  lineName?: string;
  destination?: string;
  durationInMinutes?: number;
  numberOfStopovers?: number;
}

export function toLegDescription(leg: JourneyLeg): LegDescription {
  return {
    transportType: leg.modalityModel.transportType,
    transportTypeDescription: leg.modalityModel.name ?? undefined,
    specialAction: leg.specialLegAction,
    operatorName: leg.operatorName ?? undefined,
    lineName: leg.linePublicName ?? undefined,
    destination: leg.destination ?? undefined,
    durationInMinutes: leg.durationInMinutes ?? undefined,
    numberOfStopovers: leg.numberOfStopovers ?? undefined,
  };
}
