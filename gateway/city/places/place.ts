import type { JourneyAdviceLocation, JourneyAdviceLocationType } from '@/app/travel-information/location';

/** A location of the travel information that this city has. A stop's or station's id is its stop code. */
export interface Place extends JourneyAdviceLocation {
  id: string;
  type: JourneyAdviceLocationType;
  placeName: string;
}
