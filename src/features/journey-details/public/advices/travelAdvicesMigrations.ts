/*
 * Brings stored advices up to date step by step, where each step takes the shape that the one
 * before it leaves. A step's key is the version that it leads to.
 */
import {
  migrateStaticLocationToJourneyAdviceLocation,
  type StaticLocation,
} from '@/features/planner/public/locations/storedLocations';

interface StoredAdvice<Place> {
  departureDateTime: string;
  departureLocation?: Place;
  arrivalLocation?: Place;
}

/**
 * Step 3 turns places that were plain strings into names and leaves no locations behind, so step 4
 * drops every advice that has gone through step 3.
 */
export const travelAdvicesMigrations = {
  1: (stored: object) => ({ ...stored, travelAdvices: [] }),
  2: forEachAdvice<string>((advice) => ({ ...advice, arrivalDateTime: advice.departureDateTime })),
  3: forEachAdvice<string>(({ departureLocation, arrivalLocation, ...advice }) => ({
    ...advice,
    departureName: departureLocation,
    arrivalName: arrivalLocation,
  })),
  4: forEachAdvice<StaticLocation>((advice) => {
    const [departureLocation, arrivalLocation] = [advice.departureLocation, advice.arrivalLocation].map(
      (location) => location && migrateStaticLocationToJourneyAdviceLocation(location),
    );
    // Both ends must have come through the conversion; with one missing the advice goes.
    return departureLocation && arrivalLocation && { ...advice, departureLocation, arrivalLocation };
  }),
};

/** An advice for which the migration gives nothing is dropped. */
function forEachAdvice<Place>(migrate: (advice: StoredAdvice<Place>) => object | undefined) {
  return (stored: { travelAdvices: StoredAdvice<Place>[] }) => ({
    ...stored,
    travelAdvices: stored.travelAdvices.flatMap((advice) => migrate(advice) ?? []),
  });
}
