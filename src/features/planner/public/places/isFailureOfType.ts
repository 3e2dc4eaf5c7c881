/*
 * Compares the `errorType` of a caught value with the given one; null, undefined or a value
 * without the field gives false.
 */
import type {
  TravelInformationError,
  TravelInformationErrorType,
} from '@/app/travel-information/travelInformationError';

export function isFailureOfType(error: unknown, errorType: TravelInformationErrorType): boolean {
  return (error as Partial<TravelInformationError> | null | undefined)?.errorType === errorType;
}
