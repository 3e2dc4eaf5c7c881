export const travelInformationErrorTypes = [
  'IdenticalFromAndTo',
  'IdenticalFromAndVia',
  'IdenticalViaAndTo',
  'InvalidDatetime',
  'NetworkError',
  'NoJourneysFound',
  'NoJourneysFoundVelunoOnly',
  'NoJourneysPossible',
  'NoLinesFound',
  'NoLocationsFound',
  'NoRentalLocationsAtArrival',
  'NoRentalLocationsAtDeparture',
  'NoStopsFound',
  'NoStopsNearArrival',
  'NoStopsNearDeparture',
  'NotFound',
  'NoVisitsFound',
  'ReturnNotAllowed',
  'Unknown',
  'WithinWalkingDistance',
] as const;

export type TravelInformationErrorType = (typeof travelInformationErrorTypes)[number];

/** How every function of this client fails. */
export interface TravelInformationError {
  errorType: TravelInformationErrorType;
  message: string;
  /** Name of the status, for instance "NotFound". */
  httpStatusCode: string;
  stackTrace: string | null;
}

export class TravelInformationFailure extends Error implements TravelInformationError {
  readonly stackTrace = null;

  constructor(
    readonly errorType: TravelInformationErrorType,
    message: string,
    readonly httpStatusCode = '',
    options?: ErrorOptions,
  ) {
    super(message, options);
    this.name = 'TravelInformationError';
  }
}

export function isFailureOfType(error: unknown, errorType: TravelInformationErrorType): boolean {
  return (error as Partial<TravelInformationError> | null | undefined)?.errorType === errorType;
}
