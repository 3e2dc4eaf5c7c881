import { DateTime } from 'luxon';
import type { Journey } from '@/app/travel-information/journey';

/** The first journey that runs and leaves later than the moment. */
export function findNextJourney(journeys: Journey[], moment: DateTime): Journey | undefined {
  return journeys.find(
    (journey) => journey.departureDatetime && !journey.isCancelledJourney && departureOf(journey) > moment,
  );
}

export function departureOf({ departureRealDatetime, departureDatetime }: Journey): DateTime {
  return DateTime.fromISO(departureRealDatetime ?? departureDatetime);
}
