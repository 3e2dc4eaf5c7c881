import { DateTime } from 'luxon';
import type { JourneyAdviceLocation } from '@/app/travel-information/location';

/** A journey that the traveller has saved, with what is needed to plan it again. */
export interface TravelAdvice {
  journeyId: string;
  /** As planned, in ISO 8601. */
  departureDateTime: string;
  departureName: string;
  departureLocation: JourneyAdviceLocation;
  arrivalDateTime: string;
  arrivalName: string;
  arrivalLocation: JourneyAdviceLocation;
}

export type TravelAdvicesTab = 'future' | 'past';

/** A quarter of an hour after the arrival, for a journey may run late. */
export function expiryOf({ arrivalDateTime }: TravelAdvice): DateTime {
  return DateTime.fromISO(arrivalDateTime).plus({ minutes: 15 });
}

export function isExpiredAdvice(advice: TravelAdvice, now: DateTime = DateTime.now()): boolean {
  return expiryOf(advice) <= now;
}
