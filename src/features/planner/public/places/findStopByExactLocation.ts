/*
 * Finds the stop at a coordinate by searching a circle with radius 0, and gives null when there is
 * none.
 */
import type { Coordinate } from '@/app/travel-information/location';
import type { Stop } from '@/app/travel-information/stop';
import { getStopsByCircle } from '@/app/travel-information/travelInformation';
import type { TravelInformationError } from '@/app/travel-information/travelInformationError';
import { isFailureOfType } from '@/app/travel-information/travelInformationError';

export async function findStopByExactLocation({ latitude, longitude }: Coordinate): Promise<Stop | null> {
  try {
    const [stop] = await getStopsByCircle({ latitude, longitude, radius: 0 });
    // If several stops are returned, the first one counts.
    return stop ?? null;
  } catch (error) {
    // The error can say `NotFound` in its type or in its HTTP status, and either one means that no
    // stop is there. Other failures are thrown again.
    if (isFailureOfType(error, 'NotFound') || hasStatusNotFound(error)) return null;
    throw error;
  }
}

function hasStatusNotFound(error: unknown): boolean {
  // Anything can be thrown, so the optional chaining lets null and undefined fail the test instead
  // of throwing anew.
  return (error as Partial<TravelInformationError> | null | undefined)?.httpStatusCode === 'NotFound';
}
