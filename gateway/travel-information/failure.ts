import {
  type TravelInformationErrorType,
  TravelInformationFailure,
} from '@/app/travel-information/travelInformationError';

/** The list, or a failure when there is nothing in it. */
export function someOf<T>(list: T[], errorType: TravelInformationErrorType, message: string): T[] {
  if (list.length === 0) throw new TravelInformationFailure(errorType, message);
  return list;
}
