/*
 * Finds the stop or station for a stop code by a text search, and gives null when there is none.
 */
import type { JourneyAdviceLocation } from '@/app/travel-information/location';
import { getLocations } from '@/app/travel-information/travelInformation';
import { isFailureOfType } from '@/app/travel-information/travelInformationError';

export async function findLocationByStopCode(stopCode: string): Promise<JourneyAdviceLocation | null> {
  try {
    const [location] = await getLocations({ query: stopCode, locationTypes: ['Stop', 'Station'] });
    // Only the first result counts: null also follows when the list is empty or starts with
    // another type.
    return location?.type === 'Stop' || location?.type === 'Station' ? location : null;
  } catch (error) {
    // Finding nothing arrives as an error and becomes null; other failures go on to the caller.
    if (isFailureOfType(error, 'NoLocationsFound')) return null;
    throw error;
  }
}
